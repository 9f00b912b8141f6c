/*
 * Shows the screens made for developers: the launch parameters, the lobby with its tools, and the
 * debug window with chosen panels open. Window and Events both go through Open, which builds on
 * Lobby and then unfolds panels by title. LaunchParameters stands alone and registers the remote
 * config it needs without loading a lobby.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Operator;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class DeveloperScenes
{
    public static async Task LaunchParameters(IFacade facade)
    {
        facade.RegisterProxy(new RemoteConfigProxy(facade, new ServerRemoteConfigService(facade)));
        facade.RegisterMediator(new RemoteConfigControllerMediator(facade));
        // The override is stored before the screen receives its config, so one value already
        // differs when the parameters are shown.
        facade.host.Preferences.Set("DEV_firebase_override_v2_banner_enabled", 1);
        var screen = (LaunchParametersScreenMediator)await facade.LoadAndRegisterWindowIfNotPresent<LaunchParametersScreen>(
            "UILaunchParametersScreen", LaunchParametersScreenMediator.Name, facade.host.Canvas.uiRoot, isActive: true);
        screen.SetLaunchParameters(LaunchParametersScreenConfig.GetConfig());
    }

    /// <summary>The lobby as a developer sees it, on another day.</summary>
    public static async Task Lobby(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        // The proxy may already have been registered on the way here, so it is added only when
        // absent.
        if (!facade.HasProxy(CurrentGameStateProxy.Name))
            facade.RegisterProxy(new CurrentGameStateProxy(facade));
        // The tools start with a time 21 days and two and a half hours ahead.
        await new DeveloperTools(facade, new DeveloperStart { Later = new TimeSpan(21, 2, 30, 0) }).Start();
        facade.SendNotification(UIFpsCounterMediator.SetFpsVisible, true);
        // Sends a tick by hand, so what is refreshed each second needn't wait for the next one.
        facade.SendNotification(TickerCommand.OneSecondHasPassed);
        await facade.host.Loop.RealSeconds(1);
    }

    public static async Task Window(IFacade facade)
    {
        await Open(facade, "Time", "Wallet");
        facade.host.Canvas.GetVisualDescendants().OfType<DebugSettingsWindow>().Single()
            .GetVisualDescendants().OfType<ScrollViewer>().First().ScrollToEnd();
    }

    /// <summary>What analytics was told.</summary>
    public static async Task Events(IFacade facade)
    {
        var log = facade.host.Events;
        // The entries are logged before the window opens. The last has an empty parameter list, to
        // show an event without details.
        log.Add("analytics", "chapter_loaded", [new("book_Name", "ml1"), new("chapter_Number", "1"), new("app_opened_from_push", "False")]);
        log.Add("analytics", "diamonds_spent", [new("spent_On_Type", "choice"), new("spent_On_Id", "c_dance"), new("cost", "15")]);
        log.Add("attribution", "chapter_finished_1", []);
        await Open(facade, "Events");
    }

    /// <summary>
    /// Opens the debug window and unfolds the panels whose titles are given; a title that matches
    /// no panel is passed over.
    /// </summary>
    private static async Task Open(IFacade facade, params string[] open)
    {
        await Lobby(facade);
        facade.GetDebugSettingsWindowMediator().Open();
        // The panels are searched for in the visual tree, so the window gets a frame to build
        // them.
        await facade.host.Loop.NextFrame();
        foreach (var panel in facade.host.Canvas.GetVisualDescendants().OfType<CollapsableDebugPanel>())
        {
            if (open.Contains(panel.title))
                panel.Toggle();
        }
        await facade.host.Loop.RealSeconds(1);
    }
}
