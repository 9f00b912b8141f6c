using Storylamp.Engine.Bundles;
using Storylamp.Game.Core;
using Storylamp.Game.Server;

namespace Storylamp.Game.Content;

/// <summary>
/// The way to every bundle: asks the server which version is published, takes it from the cache or downloads it, and
/// keeps it as long as it stays loaded.
/// </summary>
public class RuntimeAssetManagementHelperProxy : Proxy
{
    public const string Name = "RuntimeAssetManagementHelperProxy";
    public const string LogChannel = "Bundles";

    private const int BatchSize = 30;

    private readonly Dictionary<string, Bundle> _loaded = [];
    private readonly BundleSource _source;

    /// <param name="shippedFolder">The bundles that came with the program; those beside it if none is given.</param>
    public RuntimeAssetManagementHelperProxy(IFacade facade, string environment, string? shippedFolder = null)
        : base(Name, facade)
    {
        var shipped = new ShippedBundles(shippedFolder ?? ShippedBundles.DefaultFolder);
        Cache = new BundleCache(facade.host.BundleCacheFolder);
        _source = new BundleSource(facade, Cache, shipped, isLocal: environment == AssetBundleEnvironment.Local);
        if (facade.FindLoadingProgressTrackerProxy() is { } progress)
            facade.GetNetworkClientWrapper().bundleClient.SetDownloadProgressCallback(progress.SetLoadingProgress);
        else
            Ovrix.LogError("Cannot set download progress callback to web client because LoadingProgressTrackerProxy proxy is not registered",
                LogChannel);
    }

    /// <summary>The bundles that this device has downloaded.</summary>
    public BundleCache Cache { get; }

    /// <summary>Brings a bundle up to date and gives it; null when its download was given up.</summary>
    /// <exception cref="BundleNotFoundException">The bundle is not published.</exception>
    public async Task<Bundle?> LoadAndReturnBundle(string name)
    {
        await EnsureLatestVersion(name);
        return GetAssetBundleOrNull(name);
    }

    /// <summary>The same for several; the result has one place for each name.</summary>
    /// <param name="containsOptional">Whether a bundle may be missing; its place is then null.</param>
    public async Task<List<Bundle?>> LoadAndReturnBundles(bool containsOptional, params string[] names)
    {
        await EnsureLatestVersions(names, containsOptionals: containsOptional);
        return [.. names.Select(name => IsLoaded(name) ? _loaded[name] : null)];
    }

    /// <inheritdoc cref="EnsureLatestVersions"/>
    public Task<(ulong DownloadedBytes, float Seconds)> EnsureLatestVersion(string name) => EnsureLatestVersions([name]);

    /// <summary>
    /// Loads the published versions of bundles, all in one go, and tells what it cost. One that is still loaded stays. While no
    /// server answers, the last known versions do, if this device has all of them.
    /// </summary>
    /// <param name="asyncCallbackBetweenFiles">Awaited after each bundle, with its name.</param>
    /// <exception cref="BundleNotFoundException">A bundle is not published, and none may be missing.</exception>
    public virtual async Task<(ulong DownloadedBytes, float Seconds)> EnsureLatestVersions(
        IReadOnlyList<string> names, Func<string, Task>? asyncCallbackBetweenFiles = null, bool containsOptionals = false)
    {
        var published = await AskOrRecall(names, isEnough: stored => containsOptionals || stored.bundleList.All(bundle => bundle.isPublished));
        var start = facade.host.Loop.RealtimeSinceStartup;
        var downloadedBytes = 0ul;
        var batch = new List<Task>();
        foreach (var version in published.bundleList)
        {
            if (!version.isPublished)
            {
                if (containsOptionals)
                    continue;
                Ovrix.LogError($"Bundle {version.id} does not exist on server", LogChannel);
                throw new BundleNotFoundException(version.id);
            }
            if (batch.Count == BatchSize)
            {
                await AllOrFirstFailure(batch);
                batch.Clear();
            }
            batch.Add(Load(version));
        }
        await AllOrFirstFailure(batch);
        return (downloadedBytes, (float)(facade.host.Loop.RealtimeSinceStartup - start));

        async Task Load(BackendDtoServer2ClientBundle version)
        {
            if (!IsLoaded(version.id))
            {
                var (bundle, bytes) = await _source.Get(version);
                downloadedBytes += bytes;
                if (bundle == null)
                    return;
                _loaded[version.id] = bundle;
            }
            if (asyncCallbackBetweenFiles != null)
                await asyncCallbackBetweenFiles(version.id);
        }
    }

    /// <summary>Which versions of these bundles are published; while no server answers, which this device has.</summary>
    public Task<BackendDtoServer2ClientBundles> GetBundlesData(IReadOnlyList<string> names) => AskOrRecall(names, isEnough: _ => true);

    /// <summary>A bundle that was loaded before and still is.</summary>
    public virtual Bundle? GetAssetBundleOrNull(string name)
    {
        if (IsLoaded(name))
            return _loaded[name];
        Ovrix.LogWarning(_loaded.ContainsKey(name)
            ? $"Trying to load {name} which was unloaded (this is probably OK if you're checking for whether it's loaded or not'"
            : $"Loading {name} which wasn't loaded yet.", LogChannel);
        return null;
    }

    /// <summary>The version that this device has, without a question to the server; null when it has none.</summary>
    public async Task<Bundle?> LoadLastCachedVersionOrNull(string name)
    {
        if (IsLoaded(name))
            return _loaded[name];
        try
        {
            var cached = await _source.GetStored(name);
            if (cached != null)
                _loaded[name] = cached;
            return cached;
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Cannot load assetbundle from cache {name}: {exception.Message}\n{exception.StackTrace}");
            return null;
        }
    }

    public void CancelBundleLoading(string name) => facade.GetNetworkClientWrapper().bundleClient.CancelBundleRequest(name);

    public void CancelBundlesLoading(IEnumerable<string> names)
    {
        foreach (var name in names)
            CancelBundleLoading(name);
    }

    private async Task<BackendDtoServer2ClientBundles> AskOrRecall(
        IReadOnlyList<string> names, Predicate<BackendDtoServer2ClientBundles> isEnough)
    {
        try
        {
            return await _source.GetPublished(names);
        }
        catch (Exception exception) when (NetworkException.IsNoAnswer(exception))
        {
            var stored = await _source.GetStored(names);
            if (!isEnough(stored))
                throw;
            facade.GetNetworkClientWrapper().Troubles.Tell($"The last known content is used: {exception.Message}");
            return stored;
        }
    }

    /// <summary>Ends with the first failure at once; the others run on.</summary>
    private static async Task AllOrFirstFailure(IEnumerable<Task> downloads)
    {
        for (var open = downloads.ToList(); open.Count > 0;)
        {
            var ended = await Task.WhenAny(open);
            open.Remove(ended);
            await ended;
        }
    }

    private bool IsLoaded(string name) => _loaded.GetValueOrDefault(name) is { IsLoaded: true };
}
