using System.IO.Compression;
using System.Text.Json;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Synchronization;

/// <summary>Reads a whole state as games send it: JSON, packed.</summary>
internal static class PackedState
{
    /// <summary>More than any game has to say. A few packed bytes can hold more than fits into memory.</summary>
    private const int LargestSize = 64 * 1024 * 1024;

    public static Dictionary<string, string> Read(byte[] packed)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(Unpack(packed), ApiJson.Options)!;
        }
        catch (Exception exception) when (exception is JsonException or InvalidDataException)
        {
            throw new ApiException("WRONG_PARAMETERS") { Error = { debugMessage = "state is not of the form of a state" } };
        }
    }

    private static ReadOnlySpan<byte> Unpack(byte[] packed)
    {
        using var stream = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var json = new MemoryStream();
        var part = new byte[64 * 1024];
        while (stream.Read(part) is > 0 and var length)
        {
            json.Write(part, 0, length);
            if (json.Length > LargestSize)
                throw new InvalidDataException("The state is too large.");
        }
        return json.GetBuffer().AsSpan(0, (int)json.Length);
    }
}
