using Avalonia.Controls.ApplicationLifetimes;
using Storylamp.Game.Core;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp;

internal sealed class App(Task<Launch> launch, OnlyGame only) : StorylampApp
{
    public override void OnFrameworkInitializationCompleted()
    {
        var (host, server, ownServer, developer) = launch.GetAwaiter().GetResult();
        var facade = Facade.GetInstance(host);
        var game = new MainController(
            facade,
            SimulatedPlatform.Create(host),
            new VelvetineNetworkConfiguration(server) { isBuiltIn = ownServer != null },
            developer: developer);
        LinuxMemory.ReturnAfterLoading(facade);
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
        {
            var window = new MainWindow(facade, game);
            desktop.MainWindow = window;
            host.Loop.Start(() => only.AnswerCalls(window.ComeToFront));
        }
        base.OnFrameworkInitializationCompleted();
    }
}
