using Storylamp.Engine.Bundles;

namespace Storylamp.Content.Build;

/// <summary>
/// The folder of finished bundles, each under its own name, beside a list of all names with their hashes. Files that did
/// not change are not written again, and programs with the same bundles share them on the disk.
/// </summary>
public sealed class BundleFolder(string folder)
{
    public const string HashList = "bundleshashmap";

    private readonly SortedDictionary<string, string> _hashes = new(StringComparer.Ordinal);

    public void Write(string name, byte[] file)
    {
        var path = Path.Combine(folder, name);
        var hash = BundleFile.Hash(file);
        lock (_hashes)
            _hashes.Add(name, hash);
        if (File.Exists(path) && new FileInfo(path).Length == file.Length && BundleFile.Hash(File.ReadAllBytes(path)) == hash)
            return;
        MakeRoom(path);
        File.WriteAllBytes(path, file);
    }

    /// <summary>Takes over all that another finished folder has.</summary>
    public void Share(string finished)
    {
        foreach (var line in File.ReadLines(Path.Combine(finished, HashList)))
        {
            var end = line.LastIndexOf(':');
            var (name, hash) = (line[..end], line[(end + 1)..]);
            var (source, path) = (Path.Combine(finished, name), Path.Combine(folder, name));
            _hashes.Add(name, hash);
            MakeRoom(path);
            if (!HardLink.TryCreate(path, source))
                File.Copy(source, path);
        }
        Finish();
    }

    /// <summary>Writes the list and removes what is not on it.</summary>
    public void Finish()
    {
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(folder, file).Replace(Path.DirectorySeparatorChar, '/');
            if (!_hashes.ContainsKey(name))
                File.Delete(file);
        }
        File.WriteAllText(Path.Combine(folder, HashList), string.Concat(_hashes.Select(pair => $"{pair.Key}:{pair.Value}\n")));
    }

    /// <summary>What is there goes first: other folders may have the same file, and must keep it as it is.</summary>
    private static void MakeRoom(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(path);
    }
}
