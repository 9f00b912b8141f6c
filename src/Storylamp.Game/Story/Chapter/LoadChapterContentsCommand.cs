/*
 * Opens a chapter when LoadBookContents is sent. Execute turns the request away while a chapter's
 * manifest is registered, and otherwise starts LoadAndReport on the game loop, which times the
 * work and hands an exception on to OnErrorLoadingBookCommand. Load registers the chapter's
 * proxies, puts up the loading screen, and reads the bundles while the windows are built. Finish
 * then uncovers the story and announces it. UnloadStoryCommand undoes the registrations, also
 * after a load that stopped halfway.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>Makes a running chapter of a manifest, behind the loading screen.</summary>
public sealed class LoadChapterContentsCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string LoadBookContents = "LoadBookContents";
    public const string OnChapterLoadingCompleted = "OnChapterLoadingCompleted";
    public const string AnalyticsLoadedChapter = "AnalyticsLoadedChapter";

    public override string executeOnNotification => LoadBookContents;

    public override void Execute(INotification notification)
    {
        var chapter = (ChapterManifest)notification.body!;
        // Load registers this proxy before its first await, and a failed load leaves it in place.
        // Another try is therefore turned away here until UnloadStoryCommand has removed it.
        if (facade.FindCurrentChapterManifestProxy()?.manifest is { } current)
        {
            // A second tap on "play" asks for the same one.
            if (current != chapter)
                Ovrix.LogWarning($"Another chapter is open or on its way; chapter {chapter.chapterNumber} of {chapter.GetFullId()} is not loaded");
            return;
        }
        facade.host.Loop.Start(() => LoadAndReport(chapter));
    }

    private async Task LoadAndReport(ChapterManifest chapter)
    {
        var markers = facade.GetTimeMarkersProxy();
        // The key ties the start to its end: FinishDownloadingMarker after a successful load,
        // CancelMarker in the catch block.
        var marker = markers.StartMarkerAndReturnKey("chapter_loading", ("chapter_id", chapter.GetFullId()));
        try
        {
            // Load is passed as a delegate so that it runs under the limit. The bytes and seconds
            // are what ChapterContents.Download returned, not a measure of this whole await.
            var (bytes, seconds) = await facade.GetNetworkClientWrapper().Patience.LimitWhile(() => Load(chapter));
            if (facade.GetSoftStartProxy().IsAvailable())
                SendNotification(SoftStartEvents.Progress, SoftStartAnalyticsEvent.BookLoaded);
            SendNotification(AnalyticsLoadedChapter, chapter);
            markers.FinishDownloadingMarker(marker, bytes, seconds);
        }
        catch (Exception exception)
        {
            facade.host.Crash.LogException(exception);
            Ovrix.LogError("Error loading chapter: " + exception);
            markers.CancelMarker(marker);
            SendNotification(OnErrorLoadingBookCommand.OnErrorLoadingBook, exception);
        }
    }

    private async Task<(ulong DownloadedBytes, float Seconds)> Load(ChapterManifest chapter)
    {
        // What is registered here is taken away by name in UnloadStoryCommand, so a proxy added to
        // this list needs its removal there. The manifest has to be in place before the windows
        // and the notifications below, which belong to an open chapter.
        facade.RegisterProxy(new LoadedStoryBundlesProxy(facade));
        facade.RegisterProxy(new DelayedContinueProxy(facade));
        facade.RegisterProxy(new CurrentChapterManifestProxy(chapter, facade));
        facade.RegisterProxy(new LastChoiceClickedIndexProxy(facade));
        facade.RegisterProxy(new PriceConverterProxy(facade));
        CancelCoversOfOtherBooks(chapter);
        ShowLoadingScreen(chapter);
        SendNotification(UnloadLobbyCommand.UnloadLobby);
        SendNotification(InitializeAdBannerCommand.Name);

        // The windows are built while the bundles are read.
        var contents = new ChapterContents(chapter, facade);
        // Started but not awaited yet, so that reading and building overlap. The await further
        // down collects the result, and Register may run only after it.
        var download = contents.Download();
        await StoryWindows.Load(facade, chapter.chapterNumber);
        // The loading screen was shown before the windows existed, so it is raised again now that
        // they are built.
        facade.GetChapterLoadingScreenMediator().ShowAtTop();
        var cost = await download;
        await contents.Register();
        await Finish(chapter);
        return cost;
    }

    /// <summary>The lobby can load them later; now the chapter is in a hurry.</summary>
    private void CancelCoversOfOtherBooks(ChapterManifest chapter)
    {
        var books = facade.GetLoadedLobbyBooksProxy();
        books.TryGetExclusivePopupAfterChapter(chapter, out var offered);
        // Without an offered book the second entry is null and matches no book that has an id.
        // With chapter book "a" and offered book "b", the loop below cancels the covers of "c" but
        // leaves those of "a" and "b".
        string?[] kept = [chapter.bookId, offered?.bookManifest.bookId];
        var bundles = facade.GetRuntimeAssetManagementHelperProxy();
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        foreach (var book in books.books.Select(book => book.bookManifest).Where(book => !kept.Contains(book.bookId)))
        {
            bundles.CancelBundleLoading(BookCovers.GetLobbyCoversBundleName(book, language));
            bundles.CancelBundleLoading(BookCovers.GetLoadingAndPreviewCoversBundleName(book));
        }
    }

    /// <summary>The chapter's own are seen again at its end, and in the lobby after it.</summary>
    private void PackCoversOfOtherBooks(ChapterManifest chapter)
    {
        foreach (var book in facade.GetLoadedLobbyBooksProxy().books.Where(book => book.GetFullId() != chapter.GetFullId()))
            book.covers?.PackLargePictures();
    }

    private void ShowLoadingScreen(ChapterManifest chapter)
    {
        // An exception from here ends in the catch block of LoadAndReport, as this runs inside
        // Load; the player then sees the loading error.
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId()) is not { } book)
            throw new InvalidOperationException($"The book {chapter.GetFullId()} is not in the lobby");
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Loading);
        facade.GetChapterLoadingScreenMediator().ShowForBook(book);
        var topMenu = facade.GetTopMenuPanelMediator();
        topMenu.SetPanelActive(false, withTween: false);
        topMenu.SetKeysActive(false);
        topMenu.SetTicketsActive(false);
        SendNotification(ActivePromotionsPanelMediator.SetVisibility, false, bool.TrueString);
    }

    private async Task Finish(ChapterManifest chapter)
    {
        // From here on the chapter has a controller, which UnloadStoryCommand must tear down. A
        // load that fails earlier has none.
        facade.RegisterMediator(new ChapterControllerMediator(new ChapterController(facade), facade));
        facade.GetStoryScreen().SetActive(true);
        facade.GetLoadingProgressTrackerProxy().FinishLoading();
        // The story screen is already active but still covered during this frame. Hiding the
        // loading screen without the wait would uncover it in the same frame in which it is
        // switched on.
        await facade.host.Loop.NextFrame();
        facade.GetChapterLoadingScreenMediator().SetActive(false);
        PackCoversOfOtherBooks(chapter);
        SendNotification(OnChapterLoadingCompleted);
        // The state turns from Loading to Chapter between the two notifications, so
        // InitializeLoadedBook is sent with the chapter already current. Keep this order.
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Chapter);
        SendNotification(InitializeLoadedChapterCommand.InitializeLoadedBook);
        FirstLaunchLoadingProgressProxy.EndTracking(facade);
    }
}
