using Storylamp.Engine.Records;

namespace Storylamp.Game.Content;

/// <summary>The folder of bundles that came with the program, with the list of their hashes.</summary>
public sealed class ShippedBundles(string folder)
{
    private const string HashList = "bundleshashmap";

    /// <summary>The folder beside the program.</summary>
    public static string DefaultFolder => Path.Combine(AppContext.BaseDirectory, "assetbundles", "android");

    /// <summary>The hash of each bundle by its name; empty when nothing came with the program.</summary>
    public Dictionary<string, string> ReadHashes()
    {
        var path = Path.Combine(folder, HashList);
        return File.Exists(path) ? ParseHashMap(File.ReadAllText(path)) : [];
    }

    public byte[] Read(string name) => File.ReadAllBytes(SafeName.Inside(folder, name));

    /// <summary>Reads lines of a name, ":" and a hash. A line of another form is passed over with a warning.</summary>
    public static Dictionary<string, string> ParseHashMap(string text)
    {
        var hashes = new Dictionary<string, string>();
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Trim().Split(':') is [var name, var hash])
                hashes.Add(name, hash);
            else
                Ovrix.LogWarning("Incorrect line: " + line);
        }
        return hashes;
    }
}
