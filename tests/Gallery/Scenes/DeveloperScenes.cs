using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Startup;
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

    /// <summary>The lobby as a developer sees it, on another day.</summary>
    public static async Task Lobby(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        if (!facade.HasProxy(CurrentGameStateProxy.Name))
            facade.RegisterProxy(new CurrentGameStateProxy(facade));
        await new DeveloperTools(facade, new DeveloperStart { Later = new TimeSpan(21, 2, 30, 0) }).Start();
        facade.SendNotification(UIFpsCounterMediator.SetFpsVisible, true);
        facade.SendNotification(TickerCommand.OneSecondHasPassed);
        await facade.host.Loop.RealSeconds(1);
    }

    public static async Task Window(IFacade facade)
    {
        await Lobby(facade);
        facade.GetDebugSettingsWindowMediator().Open();
        await facade.host.Loop.NextFrame();
        string[] open = ["Time", "Wallet"];
        foreach (var panel in facade.host.Canvas.GetVisualDescendants().OfType<CollapsableDebugPanel>())
        {
            if (open.Contains(panel.title))
                panel.Toggle();
        }
        await facade.host.Loop.RealSeconds(1);
        facade.host.Canvas.GetVisualDescendants().OfType<DebugSettingsWindow>().Single()
            .GetVisualDescendants().OfType<ScrollViewer>().First().ScrollToEnd();
    }
}
