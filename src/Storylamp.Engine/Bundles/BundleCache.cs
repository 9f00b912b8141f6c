using System.Text;

namespace Storylamp.Engine.Bundles;

/// <summary>
/// The bundles that this device has, each in the version that came last. A name is known by its hash alone on disk, and a
/// file that is not what its own hash says counts as absent. May be used from any thread.
/// </summary>
public sealed class BundleCache(string folder)
{
    private const string Extension = ".bundle";

    /// <summary>The hashes of the versions stored under a name, the newest first.</summary>
    public IReadOnlyList<string> Versions(string name)
    {
        var versions = new DirectoryInfo(FolderOf(name));
        return !versions.Exists ? [] :
        [
            .. versions.GetFiles("*" + Extension)
                .OrderByDescending(file => file.LastWriteTimeUtc)
                .Select(file => Path.GetFileNameWithoutExtension(file.Name)),
        ];
    }

    public bool Has(string name, string hash) => File.Exists(PathOf(name, hash));

    /// <summary>The stored file, or null when there is none that is whole.</summary>
    public Stream? Open(string name, string hash)
    {
        var path = PathOf(name, hash);
        try
        {
            if (BundleFile.Open(path, hash) is { } file)
                return file;
            File.Delete(path);
        }
        catch (IOException)
        {
        }
        return null;
    }

    /// <summary>Stores a version in the place of all others of its name.</summary>
    /// <exception cref="InvalidDataException">The file is not the version that the hash names.</exception>
    public void Store(string name, string hash, byte[] file)
    {
        if (BundleFile.Hash(file) != hash)
            throw new InvalidDataException($"The file of the bundle {name} is damaged.");
        var path = PathOf(name, hash);
        Directory.CreateDirectory(FolderOf(name));
        var temporary = Path.Combine(folder, Guid.NewGuid().ToString("N") + ".tmp");
        try
        {
            File.WriteAllBytes(temporary, file);
            File.Move(temporary, path, overwrite: true);
        }
        catch
        {
            File.Delete(temporary);
            throw;
        }
        foreach (var version in Versions(name).Where(version => version != hash))
            File.Delete(PathOf(name, version));
    }

    public void Remove(string name)
    {
        if (Directory.Exists(FolderOf(name)))
            Directory.Delete(FolderOf(name), recursive: true);
    }

    /// <summary>Removes everything; false when the system did not let go of all of it.</summary>
    public bool Clear()
    {
        try
        {
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private string FolderOf(string name) => Path.Combine(folder, BundleFile.Hash(Encoding.UTF8.GetBytes(name)));

    private string PathOf(string name, string hash) =>
        hash.Length == 32 && hash.All(char.IsAsciiHexDigitLower)
            ? Path.Combine(FolderOf(name), hash + Extension)
            : throw new ArgumentException($"«{hash}» is not the hash of a bundle.", nameof(hash));
}
