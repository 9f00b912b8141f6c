/*
 * Loads the lobby from bundles to finished rows. Run watches for a successor or an unloading and
 * sorts failures from cancellations, while Load holds the order of steps. Icons, catalogue and
 * windows load side by side; then come the book records, the synchronization, the features' steps
 * before the rows, the layout, the steps after the rows, and Complete. Each stage relies on
 * proxies registered by earlier ones. Cancellation is cooperative: the shared token is checked
 * after timed steps and before results are published, so new awaits need such a check too.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>
/// One loading of the lobby. It ends silently as soon as another one begins or the lobby is unloaded, so that whatever
/// comes late never reaches a lobby that is not its own.
/// </summary>
internal sealed class LobbyLoading(IFacade facade)
{
    public const string OnProgressSynchronized = "OnProgressSynchronized";

    private const string GroupIcons = "v2/lobby_group_icons.sd";
    private const string MessageIcons = "personalized_message_icons";

    /// <summary>
    /// Once cancelled it stays so, which is why a LobbyLoading serves for one run and each loading
    /// needs a new instance.
    /// </summary>
    private readonly CancellationTokenSource _outdated = new();
    private readonly LobbyBooksLoader _books = new(facade);

    private LoadingProgressTrackerProxy Progress => facade.GetLoadingProgressTrackerProxy();

    private RuntimeAssetManagementHelperProxy Bundles => facade.GetRuntimeAssetManagementHelperProxy();

    public async Task Run()
    {
        // Listens for as long as Run lasts and is disposed with it. Either notification outdates
        // this loading.
        using var successor = new NotificationObserver(facade, ApplicationEvents.InitializeAndLoadLobby, UnloadLobbyCommand.UnloadLobby);
        successor.onNotificationReceived += _ => _outdated.Cancel();
        try
        {
            // Once the loading is outdated, whatever exception comes out of here is dropped, not
            // just a cancellation, since a step may fail because the lobby under it has gone.
            // Otherwise the failure is logged and sent as ErrorLoadingLobby.
            await Load();
        }
        catch (Exception) when (_outdated.IsCancellationRequested)
        {
        }
        catch (Exception exception)
        {
            facade.host.Crash.LogException(exception);
            Ovrix.LogError("Error loading lobby: " + exception);
            facade.SendNotification(ApplicationEvents.ErrorLoadingLobby, exception);
        }
    }

    private async Task Load()
    {
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        Progress.StartLoadingTracking(0.8f, GroupIcons);
        Progress.StartLoadingTracking(0.85f, CatalogueBundles(language)[0]);
        // The content is on its way while the windows are made.
        Bundle? lists = null;
        // WhenAll returns after all three have succeeded, so the catalogue's bundle is set and the
        // lobby window is loaded when the next step begins.
        await Task.WhenAll(
            Timed("lobby_group_icons_loading", LoadGroupIcons),
            Timed("load_lobby_bundle_and_initialize_book_list", async () => lists = await LoadCatalogue(language)),
            Timed("initialize_lobby", new LobbyWindows(facade).Load));
        await Timed("load_books_to_lobby_routine", () =>
        {
            using var reader = new AssetBundleReader(lists!);
            _books.LoadBooks(lists!);
            // Before the step ends and analytics counts the books that were begun.
            _books.UpdateBooksProgress();
            return Task.CompletedTask;
        });

        Progress.StartLoadingTracking(1, [.. SynchronizeGameProgressProxy.LoadingIds, MessageIcons]);
        await Synchronize();
        // The features' steps and the layout wait here until subscriptions are refreshed; the
        // token ends the wait if the loading is outdated meanwhile.
        await facade.host.Loop.Until(() => facade.GetSubscriptionsMediator().subscriptionsRefreshed, _outdated.Token);
        await facade.GetLobbyLoadingStepsProxy().RunBeforeRows();
        // The synchronisation may have brought other places to read on.
        _books.UpdateBooksProgress();
        // Started but not awaited yet, so that the rows are built while messages and icons load.
        // The steps after the rows wait for both.
        var messages = Timed("load_personalized_messages_and_icons", () => Task.WhenAll(
            LoadMessageIcons(), facade.GetBroadcastsProxy().LoadPersonalizedMessages()));
        BuildLayout();
        await messages;
        await facade.GetLobbyLoadingStepsProxy().RunAfterRows();
        // The features' steps don't check the token, so this keeps an outdated loading from
        // announcing a finished lobby.
        _outdated.Token.ThrowIfCancellationRequested();
        Complete();
    }

    /// <summary>
    /// The order is the preference: for "en" it is "lobby_book_lists/v2/en" first, then
    /// "lobby_book_lists/en". LoadCatalogue and the progress tracking both rely on the v2 name
    /// being at index 0.
    /// </summary>
    private static string[] CatalogueBundles(string language) => ["lobby_book_lists/v2/" + language, "lobby_book_lists/" + language];

    private async Task LoadGroupIcons() =>
        facade.GetLobbyGroupIconsProxy().SetIconsBundleLoaded(await Bundles.LoadAndReturnBundle(GroupIcons));

    private async Task<Bundle> LoadCatalogue(string language)
    {
        var bundles = await Bundles.LoadAndReturnBundles(containsOptional: true, CatalogueBundles(language));
        // A bundle that could not be had is a null entry, so this takes the v2 bundle if it is
        // there and the other one if not; with neither, the loading fails.
        var lists = bundles.Find(bundle => bundle != null) ?? throw new BundleNotFoundException(CatalogueBundles(language)[0]);
        var catalogue = CatalogueReader.MergeBookListManifestsFromLobbyBundle(lists, language);
        // The weekly group is computed just for the v2 bundle; a catalogue from the other bundle
        // keeps the groups it came with. It follows the merging, so that exclusive books and
        // novels are counted as well.
        if (lists == bundles[0])
            CatalogueReader.PatchWeeklyUpdateGroup(catalogue);
        catalogue.LocalizeTags(facade);
        // Checked before registering, because an outdated loading would otherwise put its
        // catalogue in the place of its successor's.
        _outdated.Token.ThrowIfCancellationRequested();
        facade.RegisterProxy(new BooksListProxy(facade));
        facade.GetBooksListProxy().SetBooksList(catalogue);
        return lists;
    }

    private async Task Synchronize()
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        // The first_launch value is asked for after the synchronization, as Timed calls the
        // function when the step is over; it therefore tells the state that the synchronization
        // left.
        await Timed("synchronization", facade.GetSynchronizeGameProgressProxy().SynchronizeIfNeeded, () => ("first_launch", player.IsFirstLaunch()));
        player.RefreshIsFirstSession(afterSynchronization: true);
        facade.SendNotification(OnProgressSynchronized);
        if (!player.IsFirstLaunch())
            FirstLaunchLoadingProgressProxy.EndTracking(facade);
        // Defaults come after the synchronization, when it is known whether this is still a first
        // launch, and before the request below that synchronizes the game state.
        player.SetDefaultValuesIfFirstLaunch();
        facade.GetPlayerMonetaryDataProxy().SetDefaultValuesIfFirstLaunch();
        if (player.IsFirstLaunch())
            facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        Progress.FinishLoading();
    }

    private void BuildLayout()
    {
        var books = facade.GetLoadedLobbyBooksProxy();
        // Registered anew before the rows are refreshed, so that they are not built from the book
        // list of an earlier loading.
        facade.RegisterProxy(new LobbyBookListProxy(facade));
        facade.GetLobbyGroupIconsProxy().UpdateGroupIcons(facade.GetBooksListProxy().booksList);
        facade.GetLobbyWindowMediator().RefreshRows(LiveOps.Events.SoftStartProxy.GetGenreKey(facade.GetSoftStartProxy().GetSelectedGenre()));
        foreach (var book in books.books)
            book.nextBookData = books.GetDataForBookIdOrNull(book.bookManifest.nextBookInSeries);
        // Follows the loop that links each record to that of the next book in its series, or to
        // null where there is none.
        facade.GetCurrencyTrackingProxy().InitializeReceivingSources();
    }

    private void Complete()
    {
        // Runs without an await, so nothing can outdate the loading between its check and these
        // notifications unless a receiver does so itself.
        facade.SendNotification(KeysRestorationProxy.KeysRestorationProxyDataChanged);
        facade.GetTopMenuPanelMediator().CheckMonetaryData();
        facade.SendNotification(UpdateQuickContinueBookCommand.Name);
        facade.SendNotification(CheckIfKeysRestoredCommand.CheckIfKeysRestored);
        facade.SendNotification(ApplicationEvents.RegisterOneSecondPassedCallback);
        facade.SendNotification(LoadBookCoversCommand.Name);
        // Comes last: the lobby may be left for a chapter before this returns.
        facade.GetCurrentSplashLoadingProgressProxy().SetLobbyBookArtsLoaded(true);
    }

    private async Task LoadMessageIcons()
    {
        // A failure ends here, so missing icons don't fail the loading; a failure of the messages
        // themselves is not caught and does.
        try
        {
            await Bundles.EnsureLatestVersion(MessageIcons);
        }
        catch (Exception)
        {
            // Messages do without icons.
        }
    }

    /// <summary>Awaits a step and tells analytics how long it took. A loading that is outdated by then goes no further.</summary>
    /// <param name="describe">Tells how the step ended.</param>
    private async Task Timed(string name, Func<Task> step, Func<(string, object)>? describe = null)
    {
        var markers = facade.GetTimeMarkersProxy();
        var key = markers.StartMarkerAndReturnKey(name);
        await step();
        _outdated.Token.ThrowIfCancellationRequested();
        // Reached when the step has succeeded and the loading is still current, so analytics gets
        // no duration for failed or outdated steps.
        markers.FinishMarker(key, describe == null ? [] : [describe()]);
    }
}
