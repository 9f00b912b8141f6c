namespace Storylamp.Game.Story;

/// <summary>
/// The time to take a choice; the mediator "ChoiceTimerMediator". The screen starts a prepared timer when the choices are
/// shown; when the time is up, the default choice comes as "ChoiceSelected".
/// </summary>
public interface IChoiceTimer
{
    const string MediatorName = "ChoiceTimerMediator";

    bool IsTimerPrepared { get; }

    float GetTimerDuration();

    int GetDefaultChoiceIndex();

    /// <param name="duration">In seconds.</param>
    /// <param name="defaultChoiceIndex">From 1; any that there is not means the first.</param>
    void PrepareTimer(float duration, int defaultChoiceIndex);

    /// <summary>Stops a timer, running or prepared.</summary>
    void InterruptTimer();
}
