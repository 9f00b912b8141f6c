using System.Runtime.InteropServices;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>One layer of a figure, cut to what is painted on it.</summary>
public sealed record Layer(Placement Place, byte[] File)
{
    public byte[] ToBytes() => [.. MemoryMarshal.AsBytes([Place]), .. File];

    public static Layer FromBytes(byte[] bytes)
    {
        var size = Marshal.SizeOf<Placement>();
        return new Layer(MemoryMarshal.Read<Placement>(bytes), bytes[size..]);
    }
}
