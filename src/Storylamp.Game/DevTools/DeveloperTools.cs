using Storylamp.Game.Analytics;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>All that only developers have.</summary>
internal sealed class DeveloperTools(IFacade facade, DeveloperStart start)
{
    /// <summary>Runs before anything of the game asks for the day or for an operator's value.</summary>
    public async Task Start()
    {
        facade.GetEnvironmentProxy().data = false;
        if (start.Later is { } later)
            facade.GetTimeServerProxy().debugTimeOffset = later;
        if (start.ShowsLaunchScreen)
            await ShowLaunchScreen();
        var remoteConfig = facade.GetRemoteConfigControllerMediator();
        foreach (var (key, value) in start.Values)
            remoteConfig.SetOverride(key, LaunchParametersScreenConfig.GetValue(key, value));
    }

    private async Task ShowLaunchScreen()
    {
        var screen = (LaunchParametersScreenMediator)await facade.LoadAndRegisterWindowIfNotPresent<LaunchParametersScreen>(
            "UILaunchParametersScreen", LaunchParametersScreenMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        screen.SetLaunchParameters(LaunchParametersScreenConfig.GetConfig());
        await screen.ShowUIAsync();
    }
}
