using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Storylamp.Content.Build;

/// <summary>
/// Remembers the results of slow work by a hash of all that went into it, from one build to the next. Work that several
/// ask for at once is done once.
/// </summary>
public sealed class WorkCache(string folder)
{
    private readonly ConcurrentDictionary<string, Lazy<byte[]>> _results = new();

    /// <param name="recipe">Names the kind of work and its version; to be changed when the work is done differently.</param>
    public byte[] Get(string recipe, IEnumerable<byte[]> inputs, Func<byte[]> work)
    {
        var key = KeyOf(recipe, inputs);
        return _results.GetOrAdd(key, _ => new Lazy<byte[]>(() => ReadOrMake(Path.Combine(folder, key), work))).Value;
    }

    /// <summary>Removes what this build had no use for, but nothing that another build is about to add.</summary>
    public void Prune()
    {
        foreach (var file in Directory.Exists(folder) ? Directory.GetFiles(folder) : [])
        {
            if (!Path.HasExtension(file) && !_results.ContainsKey(Path.GetFileName(file)))
                File.Delete(file);
        }
    }

    private static string KeyOf(string recipe, IEnumerable<byte[]> inputs)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(recipe));
        foreach (var input in inputs)
            hash.AppendData(SHA256.HashData(input));
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16));
    }

    private byte[] ReadOrMake(string path, Func<byte[]> work)
    {
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        var result = work();
        Directory.CreateDirectory(folder);
        var temporary = $"{path}.{Environment.ProcessId}";
        File.WriteAllBytes(temporary, result);
        File.Move(temporary, path, overwrite: true);
        return result;
    }
}
