using Avalonia.Headless.XUnit;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Startup;

public class ReloadTests
{
    [AvaloniaFact]
    public void A_reload_makes_nothing_twice()
    {
        using var game = new TestGame().LaunchAgain();
        game.Listen(
            QeltController.LoggedIn, InitializeServicesCommand.OnServicesInitialized,
            OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        game.RunUntil(() => game.Heard.Count == 3);
        var windows = game.Host.Canvas.Children.Count;
        game.Heard.Clear();

        game.Facade.SendNotification(ReloadLobbyCommand.ReloadLobby);
        game.RunUntil(() => game.Heard.Count > 0);
        game.RunFor(1);
        Assert.Equal([OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted], game.Heard.Distinct());
        Assert.Equal(windows, game.Host.Canvas.Children.Count);
    }
}
