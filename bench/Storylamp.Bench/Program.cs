/*
 * Lets the game play and measure itself once, then times seven starts from outside, and prints the
 * medians as a Markdown table. Both kinds of run share one screen, one data folder and one set of
 * figures. The measured run comes first, because the timed starts need an event log that already
 * exists in the data folder.
 */
using System.Globalization;
using Storylamp.Bench;
using Storylamp.Tests;

// Plays the built game in a window that nobody sees, and prints what it costs as a table. With the path of a published game,
// that one's starts are timed beside the built one's.
const int Starts = 7;

// Numbers get a decimal point whatever the machine's language is.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var data = Directory.CreateTempSubdirectory("storylamp-").FullName;
var figures = new Figures();
using (var screen = VirtualScreen.TryOpen(540, 960) ?? throw new NotSupportedException("It takes a virtual screen: the package xvfb."))
{
    var game = new MeasuredGame(screen, data, figures);
    game.Run("--set", "soft_start=Disabled");   // straight into the first chapter
    var start = new WatchedStart(screen, data, figures);
    for (var i = 0; i < Starts; i++)
    {
        // Built and published starts take turns, so a change in the machine's load falls on both.
        start.Run("built", "dotnet", MeasuredGame.Program);
        if (args is [var published])
            start.Run("published", published);
    }
}
// Only now, since every run above works in this folder.
Directory.Delete(data, recursive: true);

Console.WriteLine($"""
    {Environment.ProcessorCount} cores, {Load()} programs wanted them at the end

    | what | figure |
    |---|---|
    | start to the first picture | {Seconds("first picture")} |
    | start to the lobby | {Seconds("lobby shown")} |
    | a tap on "Read" to the chapter | {figures.Median("chapter"):F2} s |
    | out of the chapter to the lobby | {figures.Median("return"):F2} s |
    | frames of a story | {Frames("story")} |
    | from one to the next | {Pauses("story")} |
    | processor time of each, all threads | {Milliseconds("story work")} |
    | frames of the lobby, scrolling | {Frames("lobby")} |
    | from one to the next | {Pauses("lobby")} |
    | processor time of each, all threads | {Milliseconds("lobby work")} |
    | notifications, ten listeners each | {figures.Median("notifications") / 1e6:F1} million a second |
    | memory after one chapter | {Memory("1 chapters")} |
    | memory after ten chapters | {Memory("10 chapters")} |
    """);

// The prefix is the name handed to WatchedStart.Run, as in "built first picture". A figure that
// nobody recorded has the median NaN and is printed as such.
string Seconds(string name) => $"{figures.Median("built " + name):F2} s{(args.Length > 0 ? $", published {figures.Median("published " + name):F2} s" : "")}";

// The suffixes have to match those in FrameTimes: "story" is looked up as "story half", "story
// most" and "story longest".
string Frames(string name) =>
    $"half cost up to {Milliseconds(name + " half")}, 95% up to {Milliseconds(name + " most")}, the dearest {Milliseconds(name + " longest")}";

string Pauses(string name) =>
    $"half {Milliseconds(name + " pause half")}, 95% up to {Milliseconds(name + " pause most")}, the longest {Milliseconds(name + " pause longest")}";

string Milliseconds(string name) => $"{figures.Median(name):F1} ms";

string Memory(string name) => $"{figures.Median(name):F0} MB, of which {figures.Median(name + " managed"):F0} MB are managed objects";

// The first field of this Linux file is the load average over one minute.
static string Load() => File.Exists("/proc/loadavg") ? File.ReadAllText("/proc/loadavg").Split(' ')[0] : "an unknown number of";
