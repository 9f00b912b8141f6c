using System.Runtime.InteropServices;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>One layer of a figure, cut to what is painted on it.</summary>
public sealed record Layer(Placement Place, byte[] File)
{
    public byte[] ToBytes() => [.. MemoryMarshal.AsBytes([Place]), .. File];

    /// <summary>The same on a larger canvas, whose part it was painted on.</summary>
    public Layer MovedBy(int x, int y) => this with { Place = Place with { x = Place.x + x, y = Place.y + y } };

    public static Layer FromBytes(byte[] bytes)
    {
        var size = Marshal.SizeOf<Placement>();
        return new Layer(MemoryMarshal.Read<Placement>(bytes), bytes[size..]);
    }
}
