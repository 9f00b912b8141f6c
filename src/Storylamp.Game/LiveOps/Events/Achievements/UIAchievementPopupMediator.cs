/*
 * Queues achievements that have moved on and plays their notices singly in the popup window.
 * Notifications lead to Enqueue, and TryToShow takes the next from the queue once no notice is
 * playing, no reward is flying and the story does not block it. Show plays it and then tries the
 * next, while a claim during the notice holds the queue until the reward animation reports its
 * end. Whatever lifts one of these holds must call TryToShow, or the queue stands still.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Tells the player in a chapter that something has counted, one thing after another, while the story waits for the player. It
/// is no window that "back" would close, since it goes by itself.
/// </summary>
public sealed class UIAchievementPopupMediator : UIWindowMediator
{
    public const string Name = "UIAchievementPopupMediator";

    /// <summary>Sent with the achievement's name.</summary>
    public const string OnAchievementPopupShown = "OnAchievementPopupShown";

    private static readonly string[] StoryBlockedKeysAvailableToPopup = [ChoicesCmdDataVO.CmdName, DialogueLineCmdData.CmdName];

    private readonly UIAchievementPopupWindow _window;
    private readonly Queue<IAchievement> _achievementPopupsQueue = [];
    private IAchievement? _currentAchievement;
    private bool _isRewardFlying;
    private bool _isPopupShowingBlocked;

    public UIAchievementPopupMediator(UIAchievementPopupWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        On<string>(AchievementsProxy.OnAchievementStageChanged, Enqueue);
        On<string>(AchievementsProxy.OnAchievementCompleted, Enqueue);
        On(AchievementsMediator.OnAchievementRewardAnimationFinished, () =>
        {
            _isRewardFlying = false;
            TryToShow();
        });
        On(OpenUserClosetCommand.ClosetButtonPressed, () => _isPopupShowingBlocked = true);
        On(LookClosetWindowMediator.OnLookClosetClosed, () => SetBlocked(false));
        On<string>(SomethingIsBlockingFurtherProgressProxy.OnStoryBlockedKeyChanged, key =>
        {
            // An empty key leaves the block as it was. Any other key sets it anew: the two listed
            // ones let notices through, the rest hold them back.
            if (key.Length > 0)
                SetBlocked(!StoryBlockedKeysAvailableToPopup.Contains(key, StringComparer.OrdinalIgnoreCase));
        });
        On(EndChapterCommand.UnloadStoryAndGoToLobby, LeaveChapter);
    }

    private bool CanShowPopup => _currentAchievement == null && !_isRewardFlying && !_isPopupShowingBlocked;

    public override void Close(Action? onComplete = null)
    {
        // Cleared before the motion is stopped, because Play's task ends with it and Show must
        // then find that the notice is no longer its own.
        _currentAchievement = null;
        _window.Abort();
        _window.IsVisible = false;
        onComplete?.Invoke();
    }

    public override void OnRemove() => _window.Destroy();

    private void Enqueue(string name)
    {
        var achievements = facade.GetAchievementsProxy();
        // A name refused here is dropped, not kept for later.
        if (!achievements.ShouldShowPopupForAchievement(name))
            return;
        // A notice tells how far it is when it is shown: one that still waits would say the same twice.
        if (achievements.GetAchievement(name) is var achievement && !_achievementPopupsQueue.Contains(achievement))
            _achievementPopupsQueue.Enqueue(achievement);
        TryToShow();
    }

    private void SetBlocked(bool isBlocked)
    {
        _isPopupShowingBlocked = isBlocked;
        TryToShow();
    }

    private void TryToShow()
    {
        // The order matters: nothing leaves the queue unless it can be shown now.
        if (CanShowPopup && _achievementPopupsQueue.TryDequeue(out var next))
            facade.host.Loop.Start(() => Show(next));
    }

    private async Task Show(IAchievement achievement)
    {
        // Set before the wait, so that CanShowPopup stays false while this notice plays.
        _currentAchievement = achievement;
        _window.PutOnTop();
        // Without a story view the notice stays at the height it has.
        var motion = _window.Play(achievement, place => facade.FindUIStoryMediator()?.FindRoom(place) ?? place.Y, () => Claim(achievement));
        SendNotification(OnAchievementPopupShown, achievement.name);
        await motion;
        // Close ran while this one played, so the window may already belong to another notice and
        // must not be closed here.
        if (_currentAchievement != achievement)
            return;
        Close();
        TryToShow();
    }

    private void Claim(IAchievement achievement)
    {
        // Collected elsewhere in the meantime, nothing would fly and tell that it has arrived.
        if (achievement.isClaimed)
            return;
        // Raised before the claim: raised afterwards, it would stay up if the animation's end were
        // told during the call.
        _isRewardFlying = true;
        var holder = _window.rewardUIHolder;
        facade.FindRewardAnimation(RewardType.Diamonds)?.SetStartPositions(holder.diamondImage, holder.rewardText);
        achievement.Claim();
    }

    private void LeaveChapter()
    {
        _achievementPopupsQueue.Clear();
        // A flight or block left from this chapter would otherwise hold back the notices of the
        // next.
        _isRewardFlying = _isPopupShowingBlocked = false;
        Close();
        (facade.FindRewardAnimation(RewardType.Diamonds) as UIWindowMediator)?.Close();
    }
}
