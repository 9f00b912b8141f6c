using Avalonia.Headless.XUnit;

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
        game.RunFor(1);
        game.Screen.Tap("agreement/ok");
        game.RunUntil(() => game.Heard.Contains("OnLobbyLoadingCompleted"));
        Assert.Equal(
            ["SendLaunchEvents", "InitializeServices", "InitializeAndLoadLobby", "QELT_LoggedIn", "OnLobbyLoadingCompleted"], game.Heard);
    }
}
