/*
 * Execute starts LoadCovers on the game loop, which cancels the previous run's downloads and waits
 * for that run to release the semaphore. It then clears the cached covers if the language has
 * changed, applies those still cached, and queues the other bundles with their books. Open is
 * called back with a bundle's name, finds its book in the queue and applies the covers in a frame
 * reserved for it. The queue, the language and the marker key are shared between runs, which is
 * why they must not overlap.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Books;

/// <summary>
/// Brings the covers of all books into the lobby, one bundle in a frame. Those that were shown before are there at once;
/// a new run takes the place of one that is still going on.
/// </summary>
public sealed class LoadBookCoversCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "LoadBookCovers";

    private readonly Dictionary<string, LobbyBookDataVO> _booksForBundles = [];
    private readonly SimpleSemaphore _semaphore = new();
    private readonly LobbyCovers _covers = new(facade);
    private string? _currentLanguage;
    private string _markerKey = "";
    /// <summary>
    /// The latest frame given to a bundle; it may still lie ahead.
    /// </summary>
    private long _lastInstantiationFrame;

    public override string executeOnNotification => Name;

    private RuntimeAssetManagementHelperProxy Bundles => facade.GetRuntimeAssetManagementHelperProxy();

    private TimeMarkersProxy Markers => facade.GetTimeMarkersProxy();

    public override void Execute(INotification notification) => facade.host.Loop.Start(LoadCovers);

    private async Task LoadCovers()
    {
        // Done before waiting, so that the run holding the semaphore can end early.
        Bundles.CancelBundlesLoading([.. _booksForBundles.Keys]);
        Markers.CancelMarker(_markerKey);
        _markerKey = "";
        await _semaphore.WaitAsync();
        try
        {
            _markerKey = Markers.StartMarkerAndReturnKey("covers_loading");
            FollowLanguage();
            CollectBundles();
            var (bytes, seconds) = await Bundles.EnsureLatestVersions([.. _booksForBundles.Keys], Open, containsOptionals: true);
            Markers.FinishDownloadingMarker(_markerKey, bytes, seconds);
            // If loading throws, the key stays set and the next run cancels that marker.
            _markerKey = "";
        }
        catch (Exception exception)
        {
            Ovrix.LogError(exception, RuntimeAssetManagementHelperProxy.LogChannel);
            facade.host.Crash.LogException(exception);
        }
        finally
        {
            _semaphore.Release();
        }
    }

    private void FollowLanguage()
    {
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        if (language == _currentLanguage)
            return;
        _currentLanguage = language;
        // Must happen before CollectBundles, or covers of the old language would be applied from
        // the cache.
        _covers.Clear();
    }

    private void CollectBundles()
    {
        _booksForBundles.Clear();
        foreach (var book in facade.GetLoadedLobbyBooksProxy().books)
        {
            Add(BookCovers.GetLobbyCoversBundleName(book.bookManifest, _currentLanguage!), book);
            Add(BookCovers.GetLoadingAndPreviewCoversBundleName(book.bookManifest), book);
        }
    }

    private void Add(string bundleName, LobbyBookDataVO book)
    {
        // Only bundles that the cache cannot serve are queued for loading.
        if (!_covers.ApplyCachedCovers(bundleName, book))
            _booksForBundles.Add(bundleName, book);
    }

    /// <summary>Waits for a frame of its own, then shows the bundle's covers.</summary>
    private async Task Open(string bundleName)
    {
        if (!_booksForBundles.TryGetValue(bundleName, out var book))
        {
            Ovrix.LogError(
                $"There are no values for {bundleName} bundle in dictionaries.", RuntimeAssetManagementHelperProxy.LogChannel);
            return;
        }
        var loop = facade.host.Loop;
        // Reserves the frame before waiting, so calls within one frame line up. With 100 as both
        // the last and the current frame, the first call gets 101 and waits one frame, the next
        // gets 102 and waits two; if the last was 90, it gets 100 and waits none.
        _lastInstantiationFrame = Math.Max(_lastInstantiationFrame + 1, loop.FrameCount);
        await loop.Frames((int)(_lastInstantiationFrame - loop.FrameCount));
        _covers.ApplyCoversBundleToBook(bundleName, book);
    }
}
