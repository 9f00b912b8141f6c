/*
 * Sends the notification that clears the bundle cache, then consumes the broadcast by its id. It
 * returns true without waiting for anything, so the start goes on to load its content.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Startup;

/// <summary>Empties the store of downloaded content, once for each such broadcast.</summary>
public sealed class ClearBundlesCacheBroadcastHandler(IFacade facade) : IBroadcastHandler
{
    private const string BroadcastType = "clear_bundles_cache";

    public string broadcastType => BroadcastType;

    public Task<bool> HandleBroadcastAsync(BackendDtoClientSideBroadcast broadcast)
    {
        facade.SendNotification(ClearBundlesCacheCommand.ClearBundlesCache);
        facade.GetBroadcastsProxy().ConsumeBroadcast(broadcast.id);
        return Task.FromResult(true);
    }
}
