/*
 * Holds the duration and the default answer of a timed choice from PrepareTimer until StartTimer,
 * and leaves drawing and counting to the BaseChoiceTimer in the story view. When that countdown
 * ends, ChooseDefault sends the same ChoiceSelected notification as a taken answer does. The view
 * is looked up anew at each use, so the timer can be prepared while there is none.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>Counts the time for a choice and takes the default one when it is up.</summary>
public sealed class ChoiceTimerMediator(IFacade facade) : Mediator(Name, facade), IChoiceTimer
{
    public const string Name = IChoiceTimer.MediatorName;

    private double _duration;
    private int _defaultChoiceIndex;
    private bool _isTimerActive;

    public bool IsTimerPrepared { get; private set; }

    private BaseChoiceTimer? view => facade.FindUIStoryMediator()?.uiStory.ChoiceTimer;

    public float GetTimerDuration() => (float)_duration;

    public int GetDefaultChoiceIndex() => _defaultChoiceIndex;

    public void PrepareTimer(float duration, int defaultChoiceIndex)
    {
        (_duration, _defaultChoiceIndex, IsTimerPrepared) = (duration, defaultChoiceIndex, true);
        view?.PrepareAnimation();
    }

    public void StartTimer()
    {
        // Without a view IsTimerPrepared stays true, so a later call can still start the timer.
        if (view is not { } timer)
            return;
        (IsTimerPrepared, _isTimerActive) = (false, true);
        timer.Show();
        timer.StartAnimation(_duration, ChooseDefault);
    }

    public void InterruptTimer()
    {
        if (_isTimerActive)
            view?.InterruptAnimation();
        IsTimerPrepared = _isTimerActive = false;
    }

    private void ChooseDefault()
    {
        _isTimerActive = false;
        var state = facade.GetInkStoryStateProxy().state;
        if (state.currentState != InkStoryStateVO.State.Choice || state.currentStateData is not ChoicesCmdDataVO { choices: { Count: > 0 } choices })
            return;
        // Time buys nothing: a priced answer is only ever the player's own choice.
        var free = choices.FindAll(choice => choice.cost == 0 || choice.alreadyBought);
        if (free.Count == 0)
            return;
        // The default counts one higher than choiceIndex: a default of 2 matches choiceIndex 1. If
        // that answer is priced, has no id or is missing, FindIndex gives -1 and Max turns it into
        // the first free one.
        var index = free.FindIndex(choice => choice.choiceIndex + 1 == _defaultChoiceIndex && !string.IsNullOrEmpty(choice.id));
        SendNotification(StoryChoicePanel.ChoiceSelected, free[Math.Max(index, 0)]);
    }
}
