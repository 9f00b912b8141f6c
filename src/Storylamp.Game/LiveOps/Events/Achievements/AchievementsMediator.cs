/*
 * Connects the achievements to the notifications they count, and follows up each claim. A claim
 * arrives after the wallet was paid; the amount is looked up again from the achievement, the
 * animation starts, and the game state is synchronised without waiting for it to end. Both ways of
 * showing the animation finish in Finish, which brings the ad banner back.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Lets the achievements hear what the player does, and shows what they pay.</summary>
public sealed class AchievementsMediator : Mediator
{
    public const string Name = "AchievementsMediator";

    /// <summary>Sent when the diamonds of an achievement have arrived.</summary>
    public const string OnAchievementRewardAnimationFinished = "OnAchievementRewardAnimationFinished";

    public AchievementsMediator(IFacade facade)
        : base(Name, facade)
    {
        // What counts is saved together with it, or a kill could leave it uncounted.
        foreach (var achievement in facade.GetAchievementsProxy().GetAchievements())
        {
            foreach (var interest in achievement.notificationInterests)
                facade.HearAtOnce(interest, achievement.HandleNotification);
        }
        On(AchievementsProxy.OnAchievementClaimed, notification =>
        {
            ShowRewardAnimation(GetPaidAmount((string)notification.body!, notification.type));
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        });
    }

    /// <summary>
    /// The notification carries only the name and the claim type, so the type decides between the
    /// daily reward's video amount and the ordinary one.
    /// </summary>
    private int GetPaidAmount(string name, string? claimType) => facade.GetAchievementsProxy().GetAchievement(name) switch
    {
        DailyRewardAchievement daily when claimType == DailyRewardAchievement.ClaimTypeAds => daily.adDiamondsReward,
        var achievement => achievement.diamondsReward,
    };

    private void ShowRewardAnimation(int amount)
    {
        var state = facade.GetCurrentGameStateProxy();
        // Elsewhere nothing is shown: the banner stays as it is, and
        // OnAchievementRewardAnimationFinished is not sent.
        if (!state.IsLobby() && !state.IsChapter())
            return;
        SendNotification(AdBannerProxy.HideAdBanner);
        var endOfChapter = facade.FindUIEndChapterScreenMediator();
        if (endOfChapter == null || !facade.GetCurrentClosableWindowStackProxy().ContainsWindow(endOfChapter))
        {
            // The wallet already contains the reward, so the start is counted back: 120 diamonds
            // after a reward of 20 run from 100 to 120.
            var diamonds = facade.GetPlayerMonetaryDataProxy().totalDiamonds;
            facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(diamonds - amount, diamonds, Finish);
            return;
        }
        // The end-of-chapter window has its own starting number, so the animation counts up from
        // that and not from the wallet. Its diamonds stay switched off until the callback runs.
        endOfChapter.SetDiamondsActive(false);
        facade.FindRewardAnimation(RewardType.Diamonds)!.Show(endOfChapter.oldDiamonds, endOfChapter.oldDiamonds + amount, () =>
        {
            endOfChapter.SetDiamondsActive(true);
            endOfChapter.RefreshOldDiamonds();
            Finish();
        });
    }

    private void Finish()
    {
        SendNotification(AdBannerProxy.ShowAdBanner);
        SendNotification(OnAchievementRewardAnimationFinished);
    }
}
