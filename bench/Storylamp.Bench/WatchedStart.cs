/*
 * Starts a program on the virtual screen, polls until a picture shows and until the event log
 * tells of the lobby, then kills it. Both times count from the same moment just before the start,
 * so the second includes the first. Polling every two milliseconds limits how exact they are.
 */
using System.Diagnostics;
using Storylamp.Tests;

namespace Storylamp.Bench;

/// <summary>Times a start from outside, as the player sees it, whatever the program is made of.</summary>
internal sealed class WatchedStart(VirtualScreen screen, string dataFolder, Figures figures)
{
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(2);
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly string _reports = Path.Combine(dataFolder, "logs", "events.jsonl");

    /// <param name="name">What the figures are called.</param>
    /// <param name="program">The program, and what comes before the game's own options.</param>
    public void Run(string name, params string[] program)
    {
        var start = new ProcessStartInfo(program[0], [.. program[1..], "--data", dataFolder])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen.Name, ["SDL_AUDIODRIVER"] = "dummy" },
        };
        // The log keeps the entries of earlier runs, which would match at once; only what is
        // written beyond this length counts. The file must exist, or Length throws.
        var reported = new FileInfo(_reports).Length;
        var begin = TimeProvider.System.GetTimestamp();
        using var game = Process.Start(start)!;
        Time("first picture", () => screen.ShowsSomething);
        Time("lobby shown", () => HasReported("\"lobby_loaded\"", reported));
        game.Kill();
        game.WaitForExit();
        // A picture left over from this run would pass for the first one of the next.
        while (screen.ShowsSomething)
            Thread.Sleep(Pause);

        void Time(string what, Func<bool> isThere)
        {
            while (!isThere())
            {
                // Patience also counts from the start, so both waits share one minute.
                if (TimeProvider.System.GetElapsedTime(begin) > Patience)
                    throw new TimeoutException($"{program[0]} did not get to the {what}.");
                Thread.Sleep(Pause);
            }
            figures.Add($"{name} {what}", TimeProvider.System.GetElapsedTime(begin).TotalSeconds);
        }
    }

    private bool HasReported(string what, long since)
    {
        // Sharing for reading and writing lets the game keep its log open meanwhile.
        using var file = new FileStream(_reports, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        file.Position = since;
        return new StreamReader(file).ReadToEnd().Contains(what, StringComparison.Ordinal);
    }
}
