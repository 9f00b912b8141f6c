using SkiaSharp;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>Paints the layers of figures and cuts away what is empty.</summary>
public static class LayerPainter
{
    public const int CanvasWidth = 900;
    public const int CanvasHeight = 2040;

    /// <summary>How much smaller the closet's small pictures are.</summary>
    public const int IconScale = 3;

    // Cuts lie on this grid, so that small pictures fit into the place of their large ones.
    private const int Grid = 2 * IconScale;

    /// <summary>Whether nothing could be cut out there.</summary>
    public static bool IsEmpty(Placement place) => (place.width, place.height) == (Grid, Grid);

    /// <param name="paths">Drawings to be laid over one another, the hindmost first.</param>
    /// <param name="place">Where to cut; null cuts to what is painted.</param>
    public static Layer Paint(IReadOnlyCollection<string> paths, Placement? place = null, bool isIcon = false)
    {
        var scale = isIcon ? 1f / IconScale : paths.Max(ScaleOf);
        using var whole = PaintWhole(paths, scale);
        return Cut(whole, place ?? ToPlace(whole.FindPaintedPart()), scale);
    }

    /// <summary>A picture cut to what is painted on it.</summary>
    public static Layer Cut(SKBitmap whole) => Cut(whole, ToPlace(whole.FindPaintedPart(), whole.Width, whole.Height), 1);

    private static Layer Cut(SKBitmap whole, Placement cut, float scale)
    {
        using var part = new SKBitmap();
        whole.ExtractSubset(part, SKRectI.Create(
            (int)(cut.x * scale), (int)(cut.y * scale), (int)(cut.width * scale), (int)(cut.height * scale)));
        return new Layer(cut, WebP.Encode(part));
    }

    /// <summary>The smallest place that holds everything painted on any of the drawings.</summary>
    public static Placement FindPlace(IEnumerable<string> paths) =>
        ToPlace(paths.Select(PaintedPart).Where(part => !part.IsEmpty).DefaultIfEmpty().Aggregate(SKRectI.Union));

    private static SKRectI PaintedPart(string path)
    {
        using var whole = PaintWhole([path], ScaleOf(path));
        var part = whole.FindPaintedPart();
        var larger = CanvasWidth / whole.Width;
        return new SKRectI(part.Left * larger, part.Top * larger, part.Right * larger, part.Bottom * larger);
    }

    /// <summary>How large a layer is painted beside the canvas: what is only seen for a moment may be half as large, and stays so.</summary>
    private static float ScaleOf(string path)
    {
        using var picture = SKCodec.Create(path);
        return picture == null ? 1 : picture.Info.Width / (float)CanvasWidth;
    }

    private static SKBitmap PaintWhole(IEnumerable<string> paths, float scale)
    {
        var whole = new SKBitmap((int)(CanvasWidth * scale), (int)(CanvasHeight * scale));
        using var canvas = new SKCanvas(whole);
        foreach (var path in paths)
            SvgPainter.Paint(canvas, path, whole.Info.Rect);
        return whole;
    }

    private static Placement ToPlace(SKRectI part, int width = CanvasWidth, int height = CanvasHeight)
    {
        if (part.IsEmpty)
            return new Placement(0, 0, Grid, Grid);
        var left = part.Left / Grid * Grid;
        var top = part.Top / Grid * Grid;
        return new Placement(left, top,
            Math.Min((part.Right - left + Grid - 1) / Grid * Grid, width - left),
            Math.Min((part.Bottom - top + Grid - 1) / Grid * Grid, height - top));
    }
}
