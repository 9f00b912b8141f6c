using Storylamp.Game.Operator;

namespace Storylamp.Game.Startup;

/// <summary>Carries out what the operators order at a start of the game. Either step says whether the start may go on.</summary>
public sealed class TechnicalBroadcastHandlerProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "TechnicalBroadcastHandlerProxy";

    private readonly IBroadcastHandler[] PreloadingHandlers = [new ClearBundlesCacheBroadcastHandler(facade)];
    private readonly IBroadcastHandler[] PostloadingHandlers = [new ForceGameUpdateBroadcastHandler(facade)];

    /// <summary>Before any content is loaded.</summary>
    public Task<bool> HandlePreloadingBroadcasts() => Handle(PreloadingHandlers);

    /// <summary>When the windows are there.</summary>
    public Task<bool> HandlePostloadingBroadcasts() => Handle(PostloadingHandlers);

    private async Task<bool> Handle(IBroadcastHandler[] handlers)
    {
        foreach (var handler in handlers)
        {
            foreach (var broadcast in facade.GetBroadcastsProxy().GetNewBroadcasts(handler.broadcastType))
            {
                if (!await handler.HandleBroadcastAsync(broadcast))
                    return false;
            }
        }
        return true;
    }
}
