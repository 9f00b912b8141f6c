/*
 * Carries the diamonds-spent totals from just before and after one spending to listeners of
 * DiamondsSpentChanged.
 */
namespace Storylamp.Game.Sync;

public sealed class DiamondsSpentChangedVO
{
    public int diamondsSpentBefore;
    public int diamondsSpentAfter;
}
