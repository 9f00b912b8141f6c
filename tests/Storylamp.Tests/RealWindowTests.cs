/*
 * Plays the built game with a mouse on a virtual screen, with BuiltGame doing the tapping. The
 * tests cover books from a separate server, the way to the first choice, and a shifted date. In
 * each, the screen is opened first and so disposed last, after the game that draws on it; the data
 * folder goes at the very end.
 */
namespace Storylamp.Tests;

public sealed class RealWindowTests : IDisposable
{
    private const string FirstAnswer = "story/choice1";
    /// <summary>
    /// Half of the 540 pixels across and somewhat above half of the 960 down, as xdotool takes
    /// them.
    /// </summary>
    private const string MiddleOfWindow = "270 420";

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task A_game_gets_its_books_from_a_server_that_runs_by_itself()
    {
        using var screen = OpenScreen();
        using var server = new BuiltServer(Path.Combine(_data, "server"));
        using var game = new BuiltGame(screen, Path.Combine(_data, "game"), "--server", server.Address);
        await game.PlaySoftStart(MiddleOfWindow);
        await game.TapUntil(() => game.Shows("navigation/books"), ["storyMenu/home", "first_evening/answers/answer1"], MiddleOfWindow);
    }

    [Fact]
    public async Task A_new_player_gets_from_the_agreement_to_the_first_choice_and_takes_it()
    {
        using var screen = OpenScreen();
        using var game = new BuiltGame(screen, _data);
        await game.PlaySoftStart(MiddleOfWindow);
        await game.TapUntil(() => game.Shows(FirstAnswer), ["closet/confirm", "nameInput/done"], MiddleOfWindow);
        // With no other place to tap, only the answer itself can be what makes it go away.
        await game.TapUntil(() => !game.Shows(FirstAnswer), [FirstAnswer], otherwise: "");
        // A lone "0" means that the game wrote nothing more while closing and exited with code 0.
        Assert.Equal(["0"], await game.Close());
    }

    [Fact]
    public async Task The_terminal_of_a_game_on_another_day_tells_of_that_day()
    {
        var settings = Path.Combine(Directory.CreateDirectory(Path.Combine(_data, "backend")).FullName, "server.json");
        await File.WriteAllTextAsync(
            settings, """{ "broadcasts": [{ "type": "clear_bundles_cache", "id": "old", "to": "today" }] }""", TestContext.Current.CancellationToken);
        using var screen = OpenScreen();
        // Read before the game starts, so the game's own day is the same or the next. From 10
        // March, 21 days later is 31 March, or 1 April if midnight passes between.
        var today = TimeProvider.System.GetUtcNow().UtcDateTime;
        using var game = new BuiltGame(screen, _data, "--later", "21");
        // No buttons and no place: this only waits for the line.
        await game.TapUntil(() => game.Tells("has been over since"), [], otherwise: "");
        // It may be midnight.
        Assert.True(game.Tells($"over since {today.AddDays(21):yyyy-MM-dd}") || game.Tells($"over since {today.AddDays(22):yyyy-MM-dd}"));
    }

    private static VirtualScreen OpenScreen()
    {
        // Without xdotool a screen would be of no use, so none is opened and the test is skipped.
        var screen = VirtualScreen.HasProgram("xdotool") ? VirtualScreen.TryOpen(540, 960) : null;
        Assert.SkipWhen(screen == null, "There is no virtual screen here; it takes the packages xvfb and xdotool.");
        return screen;
    }
}
