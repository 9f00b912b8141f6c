using System.Diagnostics;

namespace Storylamp.Tests;

/// <summary>
/// Plays the game as players get it, which the variable names. Nothing can look into that one: it is played with the keyboard
/// alone, and its own reports tell how far it came.
/// </summary>
public sealed class PublishedGameTests : IDisposable
{
    private const string Variable = "STORYLAMP_PUBLISHED";

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);
    private static readonly TimeSpan BetweenKeys = TimeSpan.FromSeconds(0.2);

    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public async Task A_new_player_gets_through_the_first_evening_into_a_chapter_and_finds_the_game_again_later()
    {
        var program = Environment.GetEnvironmentVariable(Variable);
        Assert.SkipWhen(program == null, $"The variable {Variable} names no published game.");
        using var screen = VirtualScreen.TryOpen(540, 960);
        Assert.SkipWhen(screen == null, "There is no virtual screen here.");
        using (var game = Start(program, screen))
        {
            await Press(game, screen, ["Tab", "Return"], until: "lobby_loaded");
            await Press(game, screen, ["space", "1"], until: "phenotype_selected");
            await Close(game);
        }
        using (var game = Start(program, screen))
        {
            await Press(game, screen, [], until: "lobby_loaded");
            await Close(game);
        }
    }

    /// <summary>Only their address names them, so that the compiler may think that nobody needs them.</summary>
    [Fact]
    public void The_program_brings_the_letters_of_its_texts()
    {
        var program = Environment.GetEnvironmentVariable(Variable);
        Assert.SkipWhen(program == null, $"The variable {Variable} names no published game.");
        Assert.NotEqual(-1, File.ReadAllBytes(program).AsSpan().IndexOf("Assets/Inter-Medium.ttf"u8));
    }

    private static async Task Close(Process game)
    {
        game.Kill();
        await game.WaitForExitAsync();
        Assert.Empty(await game.StandardError.ReadToEndAsync());
    }

    private Process Start(string program, VirtualScreen screen) => Process.Start(new ProcessStartInfo(program, ["--data", _data])
    {
        RedirectStandardError = true,
        Environment = { ["DISPLAY"] = screen.Name, ["SDL_AUDIODRIVER"] = "dummy" },
    })!;

    /// <summary>Presses the keys again and again until the game has reported the event once more.</summary>
    private async Task Press(Process game, VirtualScreen screen, string[] keys, string until)
    {
        var before = Reports().Count(name => name == until);
        for (var start = TimeProvider.System.GetTimestamp(); Reports().Count(name => name == until) == before; await Task.Delay(BetweenKeys))
        {
            if (game.HasExited || TimeProvider.System.GetElapsedTime(start) > Patience)
            {
                game.Kill();
                Assert.Fail($"""
                    The game does not come to {until}, but to {string.Join(", ", Reports().TakeLast(20))}.
                    {await game.StandardError.ReadToEndAsync()}
                    """);
            }
            foreach (var key in keys)
            {
                using var keyboard = Process.Start(new ProcessStartInfo("xdotool", ["key", key]) { Environment = { ["DISPLAY"] = screen.Name } })!;
                await keyboard.WaitForExitAsync();
            }
        }
    }

    /// <summary>The names of all events that the game has reported.</summary>
    private string[] Reports()
    {
        var path = Path.Combine(_data, "logs", "events.jsonl");
        if (!File.Exists(path))
            return [];
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return [.. reader.ReadToEnd().Split("\"name\":\"").Skip(1).Select(rest => rest.Split('"')[0])];
    }
}
