using System.Buffers;
using System.IO.Compression;

namespace Storylamp.Backend.Synchronization;

/// <summary>Reads a whole state as games send it: JSON, packed.</summary>
internal static class PackedState
{
    /// <exception cref="Api.ApiException">It is none.</exception>
    public static Dictionary<string, string> Read(byte[] packed)
    {
        // A few packed bytes can hold more than fits into memory.
        var json = ArrayPool<byte>.Shared.Rent(StateText.LargestSize + 1);
        try
        {
            using var stream = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
            var length = stream.ReadAtLeast(json, json.Length, throwOnEndOfStream: false);
            return (length < json.Length ? StateText.Read(json.AsSpan(0, length)) : null) ?? throw StateText.WrongForm();
        }
        catch (InvalidDataException)
        {
            throw StateText.WrongForm();
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(json);
        }
    }
}
