using System.Reflection;

namespace Storylamp.Game.Tests.Harness;

/// <summary>The game's own source, for rules that the compiler does not know.</summary>
internal static class SourceFiles
{
    private static readonly string Game = Path.Combine(FindRepository(), "src", "Storylamp.Game");

    /// <param name="folder">Of the game, such as "Analytics/Events".</param>
    public static IEnumerable<string> In(string folder) =>
        Directory.EnumerateFiles(Path.Combine(Game, folder), "*.cs", SearchOption.AllDirectories);

    private static string FindRepository()
    {
        var folder = new DirectoryInfo(Path.GetDirectoryName(Assembly.GetExecutingAssembly().Location)!);
        while (!File.Exists(Path.Combine(folder.FullName, "Storylamp.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
