using Avalonia;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Story;

namespace Storylamp.Play.Tests;

public sealed class RandomPlayTests : IDisposable
{
    // A small window is drawn quickly; what stands on the stage is the same.
    private static readonly Size SmallWindow = new(135, 240);

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;
    private readonly WalletWatch _wallet = new();
    private int _finishedChapters;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [AvaloniaTheory]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    [InlineData(3, 15)]
    public void Whatever_a_player_does_the_game_goes_on_and_the_wallet_adds_up(int seed, int minutes)
    {
        var player = new RandomPlayer(seed);
        var end = minutes * 60.0;
        try
        {
            // Chance may keep a player from every end of a chapter; a while later it hardly does.
            for (var time = 0.0; time < end || (_finishedChapters == 0 && time < 3 * end);)
                time = PlayUntilClosed(player, time, time < end ? end : 3 * end);
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"Seed {seed}: {exception.Message}\n{player.Describe()}", exception);
        }
        Assert.True(_finishedChapters > 0, "No chapter was read to its end.");
    }

    /// <summary>Starts the game where the last one ended, and tells when it was closed.</summary>
    private double PlayUntilClosed(RandomPlayer player, double start, double end)
    {
        using var game = new TestGame(_data);
        game.Clock.Advance(TimeSpan.FromSeconds(start));
        game.Listen(ParseNextCmdAndContinueCommand.StoryEnded);
        _wallet.Follow(game.Facade);
        game.LaunchWithCatalogue(WholeGame.ShippedSettings).Screen.Resize(SmallWindow);
        var (log, deadEnd, memory) = (new LogWatch(game), new DeadEndWatch(game), new MemoryWatch(game));
        player.Play(game, end, () =>
        {
            log.Check();
            _wallet.Check(game.Facade);
            deadEnd.Check();
            memory.Check();
        });
        _finishedChapters += game.Heard.Count;
        return game.Host.Loop.UnscaledTime;
    }
}
