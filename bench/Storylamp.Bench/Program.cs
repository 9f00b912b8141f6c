using System.Globalization;
using Storylamp.Bench;
using Storylamp.Tests;

// Plays the built game in a window that nobody sees, and prints what it costs as a table.
const int Starts = 7;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var data = Directory.CreateTempSubdirectory("storylamp-").FullName;
var figures = new Figures();
using (var screen = VirtualScreen.TryOpen(540, 960))
{
    var game = new MeasuredGame(screen, data, figures);
    game.Run(Visit.Play);
    for (var i = 0; i < Starts; i++)
        game.Run(Visit.Start);
}
Directory.Delete(data, recursive: true);

Console.WriteLine($"""
    {Environment.ProcessorCount} cores, {Load()} programs wanted them at the end

    | what | figure |
    |---|---|
    | start to the first picture | {figures.Median("first picture"):F2} s |
    | start to the lobby | {figures.Median("lobby shown"):F2} s |
    | a tap on "Read" to the chapter | {figures.Median("chapter"):F2} s |
    | out of the chapter to the lobby | {figures.Median("return"):F2} s |
    | frames of a story | {Frames("story")} |
    | frames of the lobby, scrolling | {Frames("lobby")} |
    | notifications, ten listeners each | {figures.Median("notifications") / 1e6:F1} million a second |
    | memory after one chapter | {Memory("1 chapters")} |
    | memory after ten chapters | {Memory("10 chapters")} |
    """);

string Frames(string name) =>
    $"half within {figures.Median(name + " half"):F0} ms, 95% within {figures.Median(name + " most"):F0} ms, the longest {figures.Median(name + " longest"):F0} ms; "
    + $"{figures.Median(name + " work"):F1} ms of processor time each";

string Memory(string name) => $"{figures.Median(name):F0} MB, of which {figures.Median(name + " managed"):F0} MB are managed objects";

static string Load() => File.Exists("/proc/loadavg") ? File.ReadAllText("/proc/loadavg").Split(' ')[0] : "an unknown number of";
