using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Copies the bundles that came with the program into the cache, so that the first start needs no download.</summary>
internal sealed class ShippedBundlesCopy(GameHost host, ShippedBundles shipped, BundleCache cache)
{
    private CancellationTokenSource? _running;

    /// <summary>Copies what the cache has no version of. A bundle that cannot be copied is downloaded when it is needed.</summary>
    public async Task Run()
    {
        var hashes = shipped.ReadHashes();
        if (hashes.Count == 0)
        {
            Ovrix.LogWarning("embeddedHashMap is null or empty");
            return;
        }
        var stop = _running = new CancellationTokenSource();
        await host.Loop.Outside(() => Parallel.ForEachAsync(hashes, stop.Token, (bundle, _) =>
        {
            if (cache.Versions(bundle.Key).Count == 0)
                cache.Store(bundle.Key, bundle.Value, shipped.Read(bundle.Key));
            return ValueTask.CompletedTask;
        }));
    }

    public void Abort() => _running?.Cancel();
}
