/*
 * Keeps the duration and default choice of a prepared timer, but lets no time run and makes no
 * choice itself.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentChoiceTimer(IFacade facade) : Mediator(IChoiceTimer.MediatorName, facade), IChoiceTimer
{
    private (float Duration, int DefaultChoice)? _prepared;

    public bool IsTimerPrepared => _prepared != null;

    /// <summary>
    /// Zero while no timer is prepared, as is the default choice below.
    /// </summary>
    public float GetTimerDuration() => _prepared?.Duration ?? 0;

    public int GetDefaultChoiceIndex() => _prepared?.DefaultChoice ?? 0;

    public void PrepareTimer(float duration, int defaultChoiceIndex) => _prepared = (duration, defaultChoiceIndex);

    public void InterruptTimer() => _prepared = null;
}
