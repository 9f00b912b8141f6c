namespace Storylamp.Backend.Bundles;

/// <summary>The bundles that players can get, as the content's build left them: a folder with a list of names and hashes.</summary>
internal sealed class PublishedBundles(string folder)
{
    private const string HashList = "bundleshashmap";

    private readonly Lock _lock = new();
    private DateTime _readAt;
    private Dictionary<string, string> _hashes = [];

    public static bool AreIn(string folder) => File.Exists(Path.Combine(folder, HashList));

    /// <summary>The hash of the bundle's current version; null when no such bundle is published.</summary>
    public string? HashOf(string name) => Current().GetValueOrDefault(name);

    /// <summary>The file of a version; null when that version is not, or no longer, the published one.</summary>
    public string? FileOf(string name, string hash) => HashOf(name) == hash ? Path.Combine(folder, name) : null;

    /// <summary>The list as it is now: newly built content is published at once.</summary>
    private Dictionary<string, string> Current()
    {
        var list = new FileInfo(Path.Combine(folder, HashList));
        lock (_lock)
        {
            if (list.Exists && list.LastWriteTimeUtc != _readAt)
            {
                _readAt = list.LastWriteTimeUtc;
                _hashes = File.ReadLines(list.FullName).Select(line => line.Split(':')).ToDictionary(parts => parts[0], parts => parts[1]);
            }
            return _hashes;
        }
    }
}
