using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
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
        picture.CopyPixels(new PixelRect(Size), (nint)(Pixels + First), (_pixels.Length - First) * sizeof(uint), Width * sizeof(uint));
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

    /// <summary>Where the picture begins within its margin.</summary>
    private int First => (Margin * Width) + Margin;

    internal uint* Pixels => (uint*)Marshal.UnsafeAddrOfPinnedArrayElement(_pixels, 0);

    /// <summary>The picture out of focus. It has half as many rows and columns, which is enough.</summary>
    /// <param name="rows">How many rows are left of all that is in it.</param>
    public PixelPicture Softened(int rows)
    {
        using var few = Scaled(new PixelSize(Math.Max(Size.Width * rows / Size.Height, 1), rows));
        using var soft = few.CreateScaledBitmap(new PixelSize((Size.Width + 1) / 2, (Size.Height + 1) / 2));
        return new PixelPicture(soft);
    }

    /// <summary>The picture without its margin, in another size.</summary>
    internal Bitmap Scaled(PixelSize size)
    {
        using var whole = new Bitmap(PixelFormat.Bgra8888, AlphaFormat.Premul, (nint)(Pixels + First), Size, new Vector(96, 96), Width * sizeof(uint));
        return whole.CreateScaledBitmap(size);
    }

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
