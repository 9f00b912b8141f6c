using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Storylamp.Backend.Bundles;

/// <summary>
/// The bundles that players can get, as the content's build left them: a folder with a list of names and hashes. What is wrong
/// with it, such as a copy that broke off, is told to the operator once.
/// </summary>
internal sealed class PublishedBundles(BackendOptions options)
{
    public const string HashList = "bundleshashmap";

    private readonly Lock _lock = new();
    private readonly HashSet<string> _told = [];

    /// <summary>What was found whole, as it was then: thousands may ask for the same file.</summary>
    private readonly ConcurrentDictionary<(string Path, string Hash), (DateTime Written, long Length)> _whole = [];
    private DateTime _readAt;
    private Dictionary<string, string> _hashes = [];

    public static bool AreIn(string folder) => Read(Path.Combine(folder, HashList)) != null;

    /// <summary>The hash of the bundle's current version; null when no such bundle is published.</summary>
    public string? HashOf(string name) => Current().GetValueOrDefault(name);

    /// <summary>The file of a version; null when that version is not, or no longer, the published one, or its file is not there.</summary>
    public string? FileOf(string name, string hash)
    {
        if (HashOf(name) != hash)
            return null;
        var path = Path.Combine(options.BundleFolder, name);
        var file = new FileInfo(path);
        var state = file.Exists ? (file.LastWriteTimeUtc, file.Length) : default;
        if (file.Exists && _whole.GetValueOrDefault((path, hash)) == state)
            return path;
        if (IsWhole(path, hash))
        {
            _whole[(path, hash)] = state;
            return path;
        }
        lock (_lock)
        {
            if (_told.Add(name))
                options.OnSlip($"{path} is missing, or not the file that \"{HashList}\" promises. Players stay with the edition they have.");
        }
        return null;
    }

    private static bool IsWhole(string path, string hash)
    {
        try
        {
            using var file = File.OpenRead(path);
            return Convert.ToHexStringLower(SHA256.HashData(file).AsSpan(0, 16)) == hash;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>The hashes by name; null when there is no list, or a damaged one.</summary>
    private static Dictionary<string, string>? Read(string list)
    {
        if (!File.Exists(list))
            return null;
        var hashes = new Dictionary<string, string>();
        foreach (var line in File.ReadLines(list).Where(line => line.Length > 0))
        {
            if (line.Split(':') is not [var name, { Length: 32 } hash] || !hashes.TryAdd(name, hash))
                return null;
        }
        return hashes.Count > 0 ? hashes : null;
    }

    /// <summary>The list as it is now: newly built content is published at once. While it is damaged, the one before it holds.</summary>
    private Dictionary<string, string> Current()
    {
        var list = new FileInfo(Path.Combine(options.BundleFolder, HashList));
        lock (_lock)
        {
            if (list.Exists && list.LastWriteTimeUtc != _readAt)
            {
                _readAt = list.LastWriteTimeUtc;
                _told.Clear();
                if (Read(list.FullName) is { } hashes)
                    _hashes = hashes;
                else
                    options.OnSlip($"{list.FullName} is damaged and does not count.");
            }
            return _hashes;
        }
    }
}
