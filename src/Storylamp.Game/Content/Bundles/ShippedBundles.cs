using Storylamp.Engine.Bundles;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Content;

/// <summary>The bundles that came with the program. They are read where they lie; nothing is ever written there.</summary>
public sealed class ShippedBundles(string folder)
{
    private const string HashList = "bundleshashmap";

    private readonly string _list = Path.Combine(folder, HashList);
    private HashesAt _known = new(default, []);

    /// <summary>The folder beside the program.</summary>
    public static string DefaultFolder => Path.Combine(AppContext.BaseDirectory, "assetbundles", "android");

    /// <summary>The version that came with the program, if any did. Content that was built anew counts at once.</summary>
    public string? FindHash(string name)
    {
        var changed = File.GetLastWriteTimeUtc(_list);
        if (_known.Changed != changed)
            _known = new HashesAt(changed, File.Exists(_list) ? ParseHashMap(File.ReadAllText(_list)) : []);
        return _known.Hashes.GetValueOrDefault(name);
    }

    /// <summary>The file, or null when another version of it came with the program, or none that is whole.</summary>
    public Stream? Open(string name, string hash)
    {
        if (FindHash(name) != hash)
            return null;
        try
        {
            return BundleFile.Open(SafeName.Inside(folder, name), hash);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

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

    private sealed record HashesAt(DateTime Changed, Dictionary<string, string> Hashes);
}
