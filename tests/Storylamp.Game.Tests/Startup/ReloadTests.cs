/*
 * Sends ReloadLobby to a running game and checks what must not happen a second time. One test
 * compares the notifications and the number of views on the canvas, the other a message that
 * belongs to the device and not to the player's progress.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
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
        // Forgets the first start, so that what is heard from here on comes from the reload.
        game.Heard.Clear();

        game.Facade.SendNotification(ReloadLobbyCommand.ReloadLobby);
        game.RunUntil(() => game.Heard.Count > 0);
        game.RunFor(1);
        // The lobby may report more than once, but login and services must not be heard again.
        Assert.Equal([OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted], game.Heard.Distinct());
        Assert.Equal(windows, game.Host.Canvas.Children.Count);
    }

    [AvaloniaFact]
    public void That_the_game_speaks_the_players_language_is_told_once_on_a_device_whatever_progress_comes_from_another()
    {
        using var game = new TestGame().StartInLobby();
        game.Publish("available_languages", "available_languages", new AvailableLanguagesManifest { languages = ["en", "de"] });
        ((LocalizationVO)game.Facade.GetLocalizationProxy().data!).systemLanguage = "de";
        Assert.True(IsToldAfterReload());
        // Stands for progress from another device, where the window was never seen. The message
        // must stay away all the same.
        game.Facade.GetPlayerPlaythroughProgressProxy().playerData.hasSeenLanguageWindow = false;
        game.Facade.GetPlayerPlaythroughProgressProxy().Save();
        Assert.False(IsToldAfterReload());

        bool IsToldAfterReload()
        {
            game.Facade.SendNotification(ReloadLobbyCommand.ReloadLobby);
            game.RunFor(1);
            game.RunToLobby();
            var isTold = game.Screen.Texts.Any(text => text.Contains("speaks your language"));
            // An open message would still be found by the next call.
            game.Facade.GetCommonMessagePanelMediator().Close();
            return isTold;
        }
    }
}
