using Storylamp.Game.Analytics;

namespace Storylamp.Game.DevTools;

/// <summary>All that only developers have.</summary>
internal sealed class DeveloperTools(IFacade facade, DeveloperStart start)
{
    /// <summary>Runs before anything of the game asks for the day or for an operator's value.</summary>
    public Task Start()
    {
        facade.GetEnvironmentProxy().data = false;
        if (start.Later is { } later)
            facade.GetTimeServerProxy().debugTimeOffset = later;
        var remoteConfig = facade.GetRemoteConfigControllerMediator();
        foreach (var (key, value) in start.Values)
            remoteConfig.SetOverride(key, LaunchParametersScreenConfig.GetValue(key, value));
        return Task.CompletedTask;
    }
}
