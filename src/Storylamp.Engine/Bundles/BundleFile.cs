using System.IO.Compression;
using System.Security.Cryptography;

namespace Storylamp.Engine.Bundles;

/// <summary>Makes the file of a bundle. The same assets always give the same bytes.</summary>
public static class BundleFile
{
    private static readonly DateTimeOffset Timeless = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public static byte[] Pack(IEnumerable<(string Name, byte[] Content)> assets)
    {
        using var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var (name, content) in assets)
            {
                var isPacked = Path.GetExtension(name) is ".png" or ".ogg";
                var entry = archive.CreateEntry(name, isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
                entry.LastWriteTime = Timeless;
                using var stream = entry.Open();
                stream.Write(content);
            }
        }
        return file.ToArray();
    }

    /// <summary>The 128 bits that tell one version of a bundle from all others, in hexadecimal digits.</summary>
    public static string Hash(ReadOnlySpan<byte> file) => ToText(SHA256.HashData(file));

    /// <summary>Opens the file that a hash names; null when it is another one. It can be replaced or deleted while it is open.</summary>
    /// <exception cref="IOException">There is none, or it cannot be read.</exception>
    public static Stream? Open(string path, string hash)
    {
        var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        if (ToText(SHA256.HashData(file)) == hash)
        {
            file.Position = 0;
            return file;
        }
        file.Dispose();
        return null;
    }

    private static string ToText(byte[] hash) => Convert.ToHexStringLower(hash.AsSpan(0, 16));
}
