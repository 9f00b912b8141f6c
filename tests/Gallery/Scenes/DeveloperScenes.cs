using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class DeveloperScenes
{
    public static async Task LaunchParameters(IFacade facade)
    {
        facade.RegisterProxy(new RemoteConfigProxy(facade, new ServerRemoteConfigService(facade)));
        facade.RegisterMediator(new RemoteConfigControllerMediator(facade));
        facade.host.Preferences.Set("developer_override_banner_enabled", 1);
        var screen = (LaunchParametersScreenMediator)await facade.LoadAndRegisterWindowIfNotPresent<LaunchParametersScreen>(
            "UILaunchParametersScreen", LaunchParametersScreenMediator.Name, facade.host.Canvas.uiRoot, isActive: true);
        screen.SetLaunchParameters(LaunchParametersScreenConfig.GetConfig());
    }
}
