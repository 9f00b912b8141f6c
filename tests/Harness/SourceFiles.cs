using System.Reflection;

namespace Storylamp.Game.Tests.Harness;

/// <summary>The game's own source, for rules that the compiler does not know.</summary>
internal static class SourceFiles
{
    public static readonly string Repository = FindRepository();

    private static readonly string Game = Path.Combine(Repository, "src", "Storylamp.Game");

    /// <param name="folder">Of the game, such as "Analytics/Events"; an empty one is the whole game.</param>
    /// <param name="files">Which files: code, or "*.axaml" for looks.</param>
    public static IEnumerable<string> In(string folder, string files = "*.cs") =>
        Directory.EnumerateFiles(Path.Combine(Game, folder), files, SearchOption.AllDirectories)
            .Where(file => FolderOf(file) is not ("bin" or "obj"));

    /// <summary>The folder of the game in which a file stands, however deep.</summary>
    public static string FolderOf(string file) => Path.GetRelativePath(Game, file).Split(Path.DirectorySeparatorChar)[0];

    private static string FindRepository()
    {
        var folder = new DirectoryInfo(Path.GetDirectoryName(Assembly.GetExecutingAssembly().Location)!);
        while (!File.Exists(Path.Combine(folder.FullName, "Storylamp.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
