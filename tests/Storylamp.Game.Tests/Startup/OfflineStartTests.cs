using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Tests.Startup;

/// <summary>Only a first launch needs the server: whoever has played here plays on without.</summary>
public sealed class OfflineStartTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>A line that is cut, and one on which nobody ever answers.</summary>
    [AvaloniaTheory]
    [InlineData("\"offline\": true")]
    [InlineData("\"delaySeconds\": 10000")]
    public void The_game_starts_without_its_server_and_goes_on_with_it_once_that_answers(string fault)
    {
        using (var before = new TestGame(_data).LaunchAgain().ReachLobby())
            before.Play();

        using (var game = new TestGame(_data))
        {
            game.Listen(OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
            game.LaunchAgain(settings: $$"""{ "faults": [ { "method": "*", {{fault}} } ] }""");
            game.RunUntil(() => game.Heard.Count > 0, withinSeconds: 6);
            game.EarnDiamonds(5);
            game.RunFor(60, frameSeconds: 0.1);
            Assert.False(game.Facade.GetConfigServerDataProxy().isInitialized);
            game.Server.Faults.Clear();
            game.RunUntil(() => game.Facade.GetConfigServerDataProxy().isInitialized, withinSeconds: 90);
            game.RunFor(15);
        }
        Directory.Delete(Path.Combine(_data, "player"), recursive: true);

        using var again = new TestGame(_data).LaunchAgain().ReachLobby();
        Assert.Equal((145, 2), (again.Diamonds(), again.ChapterToRead()));
    }
}
