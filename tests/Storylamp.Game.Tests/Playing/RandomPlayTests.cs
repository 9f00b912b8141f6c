/*
 * Lets a seeded RandomPlayer loose on a launched game and runs the watches after every act, so a
 * fault shows up right after the deed that caused it. Time is the loop's unscaled time, so 30
 * minutes means 1800 seconds of the game's clock.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Story;
using Storylamp.Game.Tests.Startup;

namespace Storylamp.Game.Tests.Playing;

public class RandomPlayTests
{
    // A small window is drawn quickly; what stands on the stage is the same.
    private static readonly Size SmallWindow = new(135, 240);

    [AvaloniaTheory]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    [InlineData(3, 15)]
    public void Whatever_a_player_does_the_game_goes_on_and_the_wallet_adds_up(int seed, int minutes)
    {
        using var game = new TestGame().LaunchWithCatalogue();
        game.Screen.Resize(SmallWindow);
        game.Listen(ParseNextCmdAndContinueCommand.StoryEnded);
        var player = new RandomPlayer(game, seed);
        var wallet = new WalletWatch(game.Facade);
        // Each watch is created once and its Check is kept, so sums and other state carry over
        // from act to act.
        Action[] checks = [new LogWatch(game).Check, wallet.Check, new DeadEndWatch(game).Check, new MemoryWatch(game).Check];
        try
        {
            while (game.Host.Loop.UnscaledTime < minutes * 60)
            {
                player.Act();
                foreach (var check in checks)
                    check();
            }
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"Seed {seed}: {exception.Message}\n{player.Describe()}", exception);
        }
        // Guards against an empty pass: at least one story must have ended during play.
        Assert.NotEmpty(game.Heard);
        Assert.True(wallet.Changes > 2, "Nothing was earned or spent.");
    }
}
