/*
 * Closes the chapter's screen at the end of the story: it stops the sound, disables the closet
 * button, gives the first-time reward and hides the character. The end screen comes last, through
 * callbacks: after the character has gone and, if it is time to ask, after the rating panel.
 * Registering StoryEndedProxy marks the chapter as ended, so a second run throws before it touches
 * anything.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>Ends the chapter on the screen, and pays the player for having read it the first time.</summary>
public sealed class FadeToBlackAtTheEndOfTheStoryCommand(IFacade facade) : SimpleCommand(facade)
{
    private const int Reward = 2;

    public override string executeOnNotification => ParseNextCmdAndContinueCommand.StoryEnded;

    public override void Execute(INotification notification)
    {
        if (facade.HasProxy(StoryEndedProxy.Name))
        {
            throw new IllegalStateException(
                $"Cannot execute command {nameof(FadeToBlackAtTheEndOfTheStoryCommand)} because it was already executed");
        }
        facade.RegisterProxy(new StoryEndedProxy(facade));
        facade.RemoveProxyIfExists(AdBannerProxy.Name);
        facade.GetClosetButtonPanel().SetClosetButtonInteractable(false);
        facade.GetInterstitialAdsProxy().LoadInterstitialIfNeeded();
        facade.GetMusicPlayer().StopAndClear(fadeOut: true);
        facade.GetCallsPlayer().StopAndClear(fadeOut: false);
        var chapter = facade.GetCurrentChapterManifestProxy().manifest;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        // Read before the reward, since both the tracking and the end screen need the balance from
        // before it.
        var before = wallet.totalDiamonds;
        facade.ChangeTogether(() =>
        {
            // AddRewardedChapter answers false for a chapter that was rewarded already; the wallet
            // then stays as it is, and the end screen gets two equal totals.
            if (!facade.GetPremiumContentSaveDataProxy().AddRewardedChapter(chapter.chapterNumber))
                return;
            wallet.AddDiamondsWithSubscriptionBonus(Reward, "end_chapter", AddCurrencyObjectId.EndChapter);
            // Tracks what the wallet really gained, not the constant: if a bonus turns the 2 into
            // 3, a balance going from 10 to 13 is noted as 3.
            facade.GetCurrencyTrackingProxy().NoteOnce(
                "diamonds", $"{chapter.GetFullId()} end {chapter.chapterNumber}", wallet.totalDiamonds - before);
        });
        var rating = FindRating(chapter.chapterNumber);
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            if (rating == null)
                ShowEnd();
            else
                rating.Show(ShowEnd);
        }, isForGood: true);

        void ShowEnd() => facade.GetEndChapterScreen().Show(chapter, before, wallet.totalDiamonds);
    }

    /// <summary>The question how the player likes the game, if this is its moment. It is asked once, whatever comes of it.</summary>
    private UIRateUsPanelMediator? FindRating(int chapterNumber)
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        // The panel is looked up before the question is marked as seen, so a missing panel does
        // not use up the only occasion.
        if (!player.ShouldShowRateUsWindowAfterChapter(chapterNumber) || facade.FindUIRateUsPanelMediator() is not { } rating)
            return null;
        player.SetSeenRateUsWindow();
        return rating;
    }
}
