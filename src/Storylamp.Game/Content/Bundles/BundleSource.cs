using Storylamp.Engine.Bundles;
using Storylamp.Game.Server;

namespace Storylamp.Game.Content;

/// <summary>Finds the published version of a bundle on this device or on the server.</summary>
/// <param name="shipped">What came with the program needs no download.</param>
/// <param name="isLocal">Whether that is all there is; else the server is asked.</param>
internal sealed class BundleSource(IFacade facade, BundleCache cache, ShippedBundles shipped, bool isLocal)
{
    public async Task<BackendDtoServer2ClientBundles> GetPublished(IReadOnlyList<string> names)
    {
        var query = new BackendDtoClientBundlesInfo(names);
        if (!isLocal)
            return await new GetChangedPublishedBundlesRequest(query).SendAsync(facade) ?? new BackendDtoServer2ClientBundles();
        return Describe(names, shipped.FindHash);
    }

    /// <summary>What this device had last, as if that were published: all that there is while nobody can be asked.</summary>
    public Task<BackendDtoServer2ClientBundles> GetStored(IReadOnlyList<string> names) => facade.host.Loop.Outside(
        () => Task.FromResult(Describe(names, FindStored)));

    /// <summary>The same for one bundle, opened; null when this device has none.</summary>
    public Task<Bundle?> GetStored(string name) => Open(name, () => FindStored(name) is { } hash ? OpenFile(name, hash) : null);

    /// <summary>
    /// The opened bundle, and how many bytes came over the network for it. Null when the download was given up. A version that
    /// no server delivers is left for later, if this device has another one.
    /// </summary>
    public async Task<(Bundle? Bundle, ulong DownloadedBytes)> Get(BackendDtoServer2ClientBundle version)
    {
        var (name, hash) = (version.id, version.bundle.hash ?? "");
        if (await Open(name, () => OpenFile(name, hash)) is { } stored)
            return (stored, 0);
        byte[]? file;
        try
        {
            file = await Download(version);
        }
        catch (Exception exception) when (exception is WebRequestException or NetworkException)
        {
            if (await GetStored(name) is not { } former)
                throw;
            facade.GetNetworkClientWrapper().Troubles.Tell($"The last known version of {name} is used: {exception.Message}");
            return (former, 0);
        }
        return file == null ? default : (await Open(name, () => Store(file)), (ulong)file.Length);

        Stream Store(byte[] content)
        {
            try
            {
                cache.Store(name, hash, content);
                if (cache.Open(name, hash) is { } stored)
                    return stored;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                // It can be read all the same; the next start will want it again.
                Ovrix.LogWarning($"The bundle {name} cannot be stored: {exception.Message}");
            }
            return new MemoryStream(content, writable: false);
        }
    }

    private string? FindStored(string name) => cache.Versions(name).FirstOrDefault() ?? shipped.FindHash(name);

    private Stream? OpenFile(string name, string hash) => cache.Open(name, hash) ?? shipped.Open(name, hash);

    private Task<Bundle?> Open(string name, Func<Stream?> openFile) => facade.host.Loop.Outside(
        () => Task.FromResult(openFile() is { } file ? Bundle.Open(name, file) : null));

    private static BackendDtoServer2ClientBundles Describe(IReadOnlyList<string> names, Func<string, string?> findHash) => new()
    {
        bundleList =
        [
            .. names.Select(name => (Name: name, Hash: findHash(name))).Select(version => new BackendDtoServer2ClientBundle
            {
                bundle = new BackendDtoClientBundleInfo { bundleId = version.Name, hash = version.Hash },
                urlSuffix = version.Hash == null ? null : version.Name,
            }),
        ],
    };

    private async Task<byte[]?> Download(BackendDtoServer2ClientBundle version)
    {
        var servers = await facade.GetConfigServerDataProxy().GetServerData();
        var path = $"/{version.bundle.platform}/{version.urlSuffix}";
        return await facade.GetNetworkClientWrapper().bundleClient.GetAssetBundleAsync(
            version.id, servers.bundleCloudRoot + path, servers.bundleCloudRootAlt + path,
            file => BundleFile.Hash(file) == version.bundle.hash);
    }
}
