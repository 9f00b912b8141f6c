/*
 * Builds the game once the launch task is done, and takes it down when the desktop lifetime exits.
 * The host from the launch carries the facade, the notifications and the loop; the controller is
 * made from these and handed to the window, whose constructor starts it. On exit, End stops the
 * loop before it destroys the game, closes the sound and disposes the built-in server, if there is
 * one.
 */
using Avalonia.Controls.ApplicationLifetimes;
using Storylamp.Backend;
using Storylamp.Game.Core;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp;

internal sealed class App(Task<Launch> launch, OnlyGame only) : StorylampApp
{
    /// <summary>
    /// The longest that closing waits for the built-in server; after that Wait returns false, and
    /// the program ends without an error.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    public override void OnFrameworkInitializationCompleted()
    {
        var (host, server, ownServer, developer) = launch.GetAwaiter().GetResult();
        var facade = Facade.GetInstance(host);
        var tray = OperatingSystem.IsLinux() ? new LinuxNotificationTray(host) : null;
        var game = new MainController(
            facade,
            SimulatedPlatform.Create(host, isForPlayers: developer == null) with
            {
                Notifications = new NotificationCentre(host, tray),
            },
            new VelvetineNetworkConfiguration(server) { isBuiltIn = ownServer != null },
            developer: developer);
        // Has to come before the window is made: its constructor starts the game, and these
        // observers must already listen for the first notifications.
        FreeMemory.ReturnAfterUse(facade);
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            var window = new MainWindow(facade, game);
            desktop.MainWindow = window;
            host.Loop.Start(() => only.AnswerCalls(window.ComeToFront));
            if (tray != null)
                tray.Clicked += _ => window.ComeToFront();
            desktop.Exit += (_, _) => End(game, host, ownServer);
        }
        base.OnFrameworkInitializationCompleted();
    }

    /// <summary>Takes everything down in its order; what fails meanwhile stands in the log.</summary>
    private static void End(MainController game, GameHost host, BackendServer? ownServer)
    {
        host.Loop.End();
        try
        {
            game.Destroy();
            host.CloseSound();
            // On another thread: the server's end may not wait for this one, which waits for it.
            Task.Run(async () => await (ownServer?.DisposeAsync() ?? default)).Wait(Patience);
        }
        catch (Exception exception)
        {
            host.ReportFailure(exception);
        }
    }
}
