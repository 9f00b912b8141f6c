/*
 * Follows a launch through to the lobby, once for a new player who must first accept the terms and
 * once for a returning one. The first test checks the order of the launch notifications, the
 * second which windows have been built by then.
 */
using Avalonia.Headless.XUnit;
using Avalonia.LogicalTree;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Startup;

public class StartTests
{
    [AvaloniaFact]
    public void The_first_start_asks_for_the_agreement_and_leads_to_the_lobby()
    {
        using var game = new TestGame();
        game.Listen("SendLaunchEvents", "InitializeServices", "InitializeAndLoadLobby", "QELT_LoggedIn", "OnLobbyLoadingCompleted");
        game.Launch();
        game.RunUntil(() => game.Host.Buttons.GetButtonById("agreement/ok") != null);
        // Gives the focus time to reach the button, which is what gets it announced.
        game.RunFor(1);
        // Who hears the screen has the keyboard on the button already.
        Assert.Contains("you accept our terms", game.Screen.Announced);
        game.Screen.Tap("agreement/ok");
        game.RunUntil(() => game.Heard.Contains("OnLobbyLoadingCompleted"));
        // Compares the whole sequence, so a step that is repeated, missing or out of order fails.
        Assert.Equal(
            ["SendLaunchEvents", "InitializeServices", "InitializeAndLoadLobby", "QELT_LoggedIn", "OnLobbyLoadingCompleted"], game.Heard);
    }

    [AvaloniaFact]
    public void The_lobby_waits_for_no_window_that_only_the_player_opens()
    {
        using var game = new TestGame().LaunchAgain(settings: WholeGame.ShippedSettings).ReachLobby();
        // Searches the views on the canvas whether they are visible or not: a hidden window would
        // also have cost time in the start.
        Assert.DoesNotContain(game.Host.Canvas.GetLogicalDescendants(), view =>
            view is SettingsWindow or UIAchievementsWindow or UIShopWindow or PlayBookPreviewWindow or InstantPurchaseOfferPanel);
    }
}
