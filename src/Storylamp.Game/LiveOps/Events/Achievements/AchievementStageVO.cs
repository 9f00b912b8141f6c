/*
 * Carries a stage number together with a name, which starts empty.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class AchievementStageVO
{
    public string name = "";
    public int stage;
}
