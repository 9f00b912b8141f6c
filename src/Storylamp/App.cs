using Avalonia.Controls.ApplicationLifetimes;
using Storylamp.Game.Core;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp;

internal sealed class App(IFacade facade, Uri server) : StorylampApp
{
    public override void OnFrameworkInitializationCompleted()
    {
        var game = new MainController(
            facade, SimulatedPlatform.Create(facade.host), new VelvetineNetworkConfiguration(server));
        if (ApplicationLifetime is IClassicDesktopStyleApplicationLifetime desktop)
            desktop.MainWindow = new MainWindow(facade, game);
        base.OnFrameworkInitializationCompleted();
    }
}
