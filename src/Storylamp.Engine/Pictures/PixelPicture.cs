using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Media.Imaging;
using SkiaSharp;

namespace Storylamp.Engine.Pictures;

/// <summary>A picture whose pixels can be read. Around it lies a margin that is seen through, so that its edges are soft.</summary>
public sealed unsafe class PixelPicture
{
    internal const int Margin = 1;

    private readonly uint[] _pixels;
    private readonly (int Begin, int End)[] _seen;

    public PixelPicture(Bitmap picture, Illumination? light = null)
    {
        Size = picture.PixelSize;
        (Width, Height) = (Size.Width + (2 * Margin), Size.Height + (2 * Margin));
        _pixels = GC.AllocateArray<uint>(Width * Height, pinned: true);
        var first = (Margin * Width) + Margin;
        picture.CopyPixels(new PixelRect(Size), (nint)(Pixels + first), (_pixels.Length - first) * sizeof(uint), Width * sizeof(uint));
        light?.FallOn(Pixels, Width, Height);
        _seen = [.. Enumerable.Range(0, Height).Select(FindSeen)];
        Image = SKImage.FromPixels(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)Pixels, Width * sizeof(uint));
    }

    public PixelSize Size { get; }

    /// <summary>For whoever draws with a graphics card. The margin belongs to it.</summary>
    internal SKImage Image { get; }

    /// <summary>With the margin, as <see cref="Height"/>.</summary>
    internal int Width { get; }

    internal int Height { get; }

    internal uint* Pixels => (uint*)Marshal.UnsafeAddrOfPinnedArrayElement(_pixels, 0);

    /// <summary>Between which columns there is something to see in any of these rows.</summary>
    internal (int Begin, int End) SeenIn(int firstRow, int lastRow)
    {
        var (begin, end) = _seen[firstRow];
        for (var row = firstRow + 1; row <= lastRow; row++)
            (begin, end) = (Math.Min(begin, _seen[row].Begin), Math.Max(end, _seen[row].End));
        return (begin, end);
    }

    private (int Begin, int End) FindSeen(int row)
    {
        var pixels = _pixels.AsSpan(row * Width, Width);
        var begin = pixels.IndexOfAnyExcept(0u);
        return begin < 0 ? (Width, 0) : (begin, pixels.LastIndexOfAnyExcept(0u) + 1);
    }
}
