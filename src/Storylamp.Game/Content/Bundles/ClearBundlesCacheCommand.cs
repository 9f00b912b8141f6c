/*
 * Empties the bundle cache when its notification arrives and logs an error if the cache reports
 * failure; the proxy's table of loaded bundles is not touched.
 */
namespace Storylamp.Game.Content;

/// <summary>Removes all downloaded content from this device.</summary>
public sealed class ClearBundlesCacheCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ClearBundlesCache = "ClearBundlesCache";

    public override string executeOnNotification => ClearBundlesCache;

    public override void Execute(INotification notification)
    {
        if (!facade.GetRuntimeAssetManagementHelperProxy().Cache.Clear())
            Ovrix.LogError("Failed to clear bundles Cache");
    }
}
