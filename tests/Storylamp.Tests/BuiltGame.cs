/*
 * Starts the built game as a process of its own, with StartupHook loaded into it, and plays it
 * through xdotool. What the game writes arrives in Read: a marked line replaces _shown, the latest
 * list of buttons and places, and other lines are kept in _log. TapUntil checks a condition over
 * that state, taps and waits, and PlaySoftStart chains such loops. Close ends the game in the
 * orderly way and has to come before Dispose, which kills the process.
 */
using System.Diagnostics;

namespace Storylamp.Tests;

/// <summary>The program as it was built, in a window of its own, played with a real mouse.</summary>
internal sealed class BuiltGame : IDisposable
{
    /// <summary>
    /// TapUntil counts this from the construction of the object, so the loops of one test share the
    /// two minutes.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);
    private static readonly TimeSpan BetweenTaps = TimeSpan.FromSeconds(0.05);

    private readonly VirtualScreen _screen;
    private readonly Process _game;
    private readonly List<string> _log = [];
    private readonly long _start = TimeProvider.System.GetTimestamp();
    /// <summary>
    /// Replaced as a whole by the thread that reads the output while the test reads it, so volatile
    /// does without a lock. It is empty until the first report, and then no button counts as shown.
    /// </summary>
    private volatile string _shown = "";

    public BuiltGame(VirtualScreen screen, string dataFolder, params string[] options)
    {
        _screen = screen;
        // The startup hook variable names this test assembly, which makes the runtime call
        // StartupHook.Initialize inside the game.
        var start = new ProcessStartInfo("dotnet", [BuiltProgram.Game, "--data", dataFolder, .. options])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment =
            {
                ["DISPLAY"] = screen.Name,
                ["SDL_AUDIODRIVER"] = "dummy",
                ["LC_ALL"] = BuiltProgram.FarCountry,
                ["DOTNET_STARTUP_HOOKS"] = typeof(BuiltGame).Assembly.Location,
            },
        };
        _game = Process.Start(start)!;
        _game.OutputDataReceived += (_, line) => Read(line.Data);
        _game.ErrorDataReceived += (_, line) => Read(line.Data);
        _game.BeginOutputReadLine();
        _game.BeginErrorReadLine();
    }

    public bool Shows(string button) => PlaceOf(button) != null;

    /// <summary>Whether the terminal has such a line.</summary>
    public bool Tells(string text)
    {
        lock (_log)
            return _log.Exists(line => line.Contains(text, StringComparison.Ordinal));
    }

    /// <summary>Taps the first of the buttons that is shown, or else the given place; again and again until the condition holds.</summary>
    public async Task TapUntil(Func<bool> condition, string[] buttons, string otherwise)
    {
        while (!condition())
        {
            var isInTime = TimeProvider.System.GetElapsedTime(_start) < Patience && !_game.HasExited;
            Assert.True(isInTime, $"The game does not get there. It shows {_shown}\n{string.Join('\n', _log)}");
            // The order of the buttons is their priority. With none shown and an empty otherwise,
            // this round only waits.
            if ((buttons.Select(PlaceOf).FirstOrDefault(place => place != null) ?? otherwise) is { Length: > 0 } place)
                await Tap(place);
            await Task.Delay(BetweenTaps);
        }
    }

    /// <summary>Dresses Glim and picks a genre, until the first chapter has begun.</summary>
    public async Task PlaySoftStart(string otherwise)
    {
        await TapUntil(() => Shows("first_evening/dressup/polo"), ["agreement/ok"], otherwise);
        // A piece that is still sliding in takes no tap.
        string[] clothes = ["first_evening/dressup/polo", "first_evening/dressup/jeans"];
        // Even turns tap the polo and odd ones the jeans, so a tap lost on a sliding piece is made
        // up for two turns later.
        for (var turn = 0; !Shows("first_evening/dressup/confirm"); turn++)
        {
            var taps = 0;
            // The condition is false at the first check and true at the second, which gives one
            // round with at most one tap.
            await TapUntil(() => taps++ > 0, [clothes[turn % 2]], otherwise: "");
            await Task.Delay(TimeSpan.FromSeconds(0.4));
        }
        await TapUntil(
            () => Shows("storyMenu/home"),
            ["first_evening/dressup/confirm", "first_evening/genres/sweet", "first_evening/reward/collect"], otherwise);
    }

    /// <summary>Closes the window, and gives what the program wrote since, and its exit code at the end.</summary>
    public async Task<List<string>> Close()
    {
        var start = _log.Count;
        // An empty line is enough, since the hook quits the game at whatever line it reads.
        await _game.StandardInput.WriteLineAsync();
        await _game.WaitForExitAsync().WaitAsync(Patience);
        return [.. _log[start..], $"{_game.ExitCode}"];
    }

    public void Dispose()
    {
        _game.Kill();
        _game.WaitForExit();
        _game.Dispose();
    }

    /// <summary>
    /// "story/choice1 270 420" gives "270 420" for "story/choice1". The space after the name keeps
    /// a longer name with the same beginning from matching, and a place with a negative coordinate
    /// counts as not shown.
    /// </summary>
    private string? PlaceOf(string button) => _shown.Split(';')
        .Where(shown => shown.StartsWith(button + " ", StringComparison.Ordinal) && !shown.Contains(" -", StringComparison.Ordinal))
        .Select(shown => shown[(button.Length + 1)..])
        .FirstOrDefault();

    private async Task Tap(string place)
    {
        var start = new ProcessStartInfo("xdotool", ["mousemove", .. place.Split(' '), "click", "1"]);
        start.Environment["DISPLAY"] = _screen.Name;
        using var mouse = Process.Start(start)!;
        await mouse.WaitForExitAsync();
    }

    private void Read(string? line)
    {
        // Null marks the end of a stream and is dropped.
        if (line?.StartsWith(StartupHook.Mark, StringComparison.Ordinal) == true)
            _shown = line[StartupHook.Mark.Length..];
        else if (line != null)
            Note(line);
    }

    private void Note(string line)
    {
        lock (_log)
            _log.Add(line);
    }
}
