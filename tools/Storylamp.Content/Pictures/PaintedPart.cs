using System.Runtime.InteropServices;
using SkiaSharp;

namespace Storylamp.Content.Pictures;

public static class PaintedPart
{
    /// <summary>The smallest part of a picture that holds everything painted on it; empty for a picture without anything.</summary>
    public static SKRectI FindPaintedPart(this SKBitmap bitmap)
    {
        // What is not painted at all has no colour either.
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        var (left, top, right, bottom) = (bitmap.Width, bitmap.Height, 0, 0);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.RowBytes / sizeof(uint), bitmap.Width);
            if (row.IndexOfAnyExcept(0u) is not (>= 0 and var first))
                continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }
        return right == 0 ? SKRectI.Empty : new SKRectI(left, top, right, bottom);
    }
}
