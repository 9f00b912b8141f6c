/*
 * Converts whole byte arrays to and from gzip, all in memory.
 */
using System.IO.Compression;

namespace Storylamp.Game.Server;

/// <summary>Packs what is large before it is sent.</summary>
public static class GZip
{
    public static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using (var stream = new GZipStream(packed, CompressionLevel.Optimal))
            stream.Write(bytes);
        // Taken after the packer is closed: only then are its last block and the trailer in the
        // memory stream.
        return packed.ToArray();
    }

    public static byte[] Decompress(byte[] bytes)
    {
        using var stream = new GZipStream(new MemoryStream(bytes), CompressionMode.Decompress);
        using var unpacked = new MemoryStream();
        stream.CopyTo(unpacked);
        return unpacked.ToArray();
    }
}
