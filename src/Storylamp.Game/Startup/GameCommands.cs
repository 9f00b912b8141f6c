/*
 * Makes a list of commands and hands it out without registering any of them.
 * GameParts.RegisterCommands walks the list and gives each command to its own collection, which
 * registers it and takes it away again in RemoveAll. After that a command runs when the
 * notification is sent that it names, as FollowClockCommand does with executeOnNotification. All
 * of them work through the one facade, and a few also receive a service of the platform. The list
 * is not complete: UpdateCrashReporterCustomKeysCommand is added by GameParts.RegisterPlayer.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>The commands that live as long as the game. Their order does not count.</summary>
internal static class GameCommands
{
    /// <summary>
    /// The list is filled before the method returns, not while the caller walks it. While one
    /// command is being made, none of the others here is registered yet, so a constructor must not
    /// look for another; that can wait until Execute. Notifications, Attribution and Ads are
    /// likewise read from the platform at this moment and handed over as they are then. Each call
    /// makes new objects, and only the caller can take them away again. The groups serve the reader
    /// alone: a new command needs just a line under the heading that suits it.
    /// </summary>
    public static IEnumerable<ICommand> Make(IFacade facade, PlatformServices platform) =>
    [
        // The start and the end
        new StartupCommand(facade),
        new OnSplashLoadingProgressChangedCommand(facade),
        new MigrateToServerTimeCommand(facade),
        new InitializeServicesCommand(facade),
        new OnQeltServicesInitializedCommand(facade),
        new RefreshWelcomeBackGiftProxyOnQeltLoggedInIfNeed(facade),
        new FollowReminderCommand(facade),
        new OnApplicationFocusChangedCommand(facade),
        new UpdateGameCommand(facade),
        new CloseApplicationCommand(facade),

        // Time
        new TickerCommand(facade),
        new RegisterOneSecondPassedCallbackCommand(facade),
        new LaunchKeysRestorationProcessCommand(facade),
        new CheckIfKeysRestoredCommand(facade),
        new SendLocalNotificationCommand(facade, platform.Notifications),

        // The lobby
        new InitializeAndLoadLobbyCommand(facade),
        new LoadBookCoversCommand(facade),
        new OnLobbyLoadingCompletedCommand(facade),
        new LoadFirstChosenLandingBookCommand(facade),
        new LobbyShownAfterLaunchOrChapterCommand(facade),
        new ShowLobbyStartupMessagesCommand(facade),
        new CheckSettingsCommand(facade),
        new OnErrorLoadingLobbyCommand(facade),
        new UnloadLobbyCommand(facade),
        new UpdateQuickContinueBookCommand(facade),
        new ShowLobbyBooksGroupCommand(facade),
        new OnLobbyBookPressedCommand(facade),
        new OpenBookPreviewCommand(facade),
        new OnBackAreaPressedCommand(facade),
        new ShowOrHideBackButtonBasedOnWindowStackCommand(facade),

        // A chapter
        new TryPlayingBookCommand(facade),
        new UnlockAndPlayChapterCommand(facade),
        new LoadChapterContentsCommand(facade),
        new OnErrorLoadingBookCommand(facade),
        new UnloadStoryCommand(facade),
        new ResetBookCommand(facade),
        new ResetChapterCommand(facade),
        new OnMilestoneReachedCommand(facade, platform.Attribution),

        // Loading anew
        new ReloadLobbyCommand(facade),
        new ReloadCurrentChapterCommand(facade),
        new ChangeLanguageAndReloadLobbyCommand(facade),
        new DeleteLocalizedBundlesFromCacheCommand(facade),
        new ClearBundlesCacheCommand(facade),
        new ClearBundlesCacheAndReloadLobbyCommand(facade),

        // Buying
        new InitializePaymentCommand(facade),
        new SavePaymentGroupBeforeTransactionCommand(facade),
        new PurchaseSuccessfulCommand(facade),
        new PurchaseFailedCommand(facade),
        new PurchaseCancelledCommand(facade),
        new RestorePurchasesCommand(facade),
        new OnSubscriptionActivatedCommand(facade),

        // Offers and presents
        new NotEnoughResourceCommand(facade),
        new ShowInstantOfferCommand(facade),
        new CreateSaleBookPriceCouponIconCommand(facade),
        new OpenNovelFestivalInfoCommand(facade),
        new OpenDailyRewardWindowCommand(facade),
        new ClaimDailyRewardCommand(facade),
        new ShowRewardAnimationCommand(facade),

        // Advertisements
        new AdMediationRewardedAdCommand(facade),
        new ShowInterstitialAdCommand(facade),
        new InitializeAdBannerCommand(platform.Ads, facade),

        // The player's progress and data
        new SynchronizeGameStateCommand(facade),
        new ResetUserProgressGDPRCommand(facade),
    ];
}
