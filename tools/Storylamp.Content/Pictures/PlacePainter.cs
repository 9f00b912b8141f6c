using SkiaSharp;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>Paints drawn places as they are seen in the game: with bodies and shadows, and with a broad brush.</summary>
public static class PlacePainter
{
    /// <param name="drawing">What is painted of the file.</param>
    /// <param name="path">The file.</param>
    /// <param name="part">Where anything of it is seen; null if it is a whole place.</param>
    public static SKBitmap Paint(byte[] drawing, string path, int width, int height, SKRectI? part = null)
    {
        SvgParts.CheckSize(path, (int)BackgroundView.PictureWidth, (int)BackgroundView.PictureHeight, "all pictures of places");
        using var drawn = new SKBitmap(width, height);
        var relief = SvgPainter.PaintPart(drawn, drawing, path, SKRectI.Intersect(part ?? drawn.Info.Rect, drawn.Info.Rect));
        return Brush.PaintOver(drawn, relief, isWhole: part == null);
    }
}
