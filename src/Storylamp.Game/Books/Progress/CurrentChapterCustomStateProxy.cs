/*
 * Holds in memory what the stage shows in the current chapter, and changes it through small
 * setters. Those for background, music and forced continuing send CurrentDataUpdated once the new
 * value is in place; those for the choice timer change the record silently. Nothing here touches
 * the disk: BookProgressUtility reads and writes this kind of record.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.Books;

public sealed class CurrentChapterCustomStateProxy : Proxy
{
    public const string Name = "CurrentChapterCustomStateProxy";
    public const string CurrentDataUpdated = "CurrentChapterCustomDataUpdated";

    public CurrentChapterCustomStateProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new CurrentChapterCustomStateVO();
    }

    public CurrentChapterCustomStateVO customData => (CurrentChapterCustomStateVO)data!;

    /// <summary>Nobody is in a new place yet.</summary>
    public void SetBackground(string background)
    {
        (customData.currentBackground, customData.company) = (background, []);
        // Sent after both fields are set, so a listener finds the new background together with an
        // empty company.
        SendNotification(CurrentDataUpdated);
    }

    public void SetMusicTrack(string track)
    {
        customData.currentMusicTrack = track;
        SendNotification(CurrentDataUpdated);
    }

    public void SetForceContinue(bool shouldForceContinue)
    {
        customData.shouldForceContinue = shouldForceContinue;
        SendNotification(CurrentDataUpdated);
    }

    public void SetChoiceTimer(float duration, int defaultChoiceIndex) => SetChoiceTimer(true, duration, defaultChoiceIndex);

    /// <summary>
    /// Choices count from 1, so the default index 0 names none of them.
    /// </summary>
    public void ResetChoiceTimer() => SetChoiceTimer(false, 0, 0);

    private void SetChoiceTimer(bool isActive, float duration, int defaultChoiceIndex)
    {
        customData.isChoiceTimerActive = isActive;
        customData.choiceTimerDuration = duration;
        customData.choiceTimerDefaultIndex = defaultChoiceIndex;
    }
}
