using ShimSkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>
/// Paints drawings with few and small layers, which take longer than anything on them. The library has one for each see-through
/// shape, and makes those that are blurred as large as the filter may ever reach, which is mostly the whole picture.
/// </summary>
public static class SmallLayers
{
    /// <summary>Changes the steps in which a drawing is painted, and the tiles that fill it.</summary>
    public static void Apply(SKPicture drawing)
    {
        var steps = drawing.Commands!;
        // From the end on: a see-through layer is as large as the blurred one in it.
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            switch (steps[i])
            {
                case ClipRectCanvasCommand clip when i + 3 < steps.Count && (steps[i + 1], steps[i + 2], steps[i + 3])
                    is (SaveLayerCanvasCommand { Paint.ImageFilter: BlurImageFilter blur }, DrawPathCanvasCommand { Path: { } path, Paint: { } paint }, RestoreCanvasCommand):
                    steps[i] = clip with { Rect = Around(path.Bounds, ReachOf(paint) + ReachOf(blur), clip.Rect) };
                    break;
                case SaveLayerCanvasCommand { Paint: { Color: { } color } paint } layer:
                    // A see-through shape needs no layer, and the drawing library leaves it out, but only a black one.
                    paint.Color = new SKColor(0, 0, 0, color.Alpha);
                    if (steps[i + 1] is ClipRectCanvasCommand inside)
                        steps[i] = layer with { Bounds = inside.Rect };
                    break;
                case DrawPathCanvasCommand { Paint.Shader: PictureShader { Src: { } tile } }:
                    Apply(tile);
                    break;
            }
        }
    }

    /// <summary>How far a line, with its corners, goes beyond its path.</summary>
    private static float ReachOf(SKPaint paint) => paint.Style == SKPaintStyle.Fill ? 0 : paint.StrokeWidth * paint.StrokeMiter;

    /// <summary>Farther away, nothing is seen of what is blurred.</summary>
    private static float ReachOf(BlurImageFilter blur) => (3 * Math.Max(blur.SigmaX, blur.SigmaY)) + 1;

    private static SKRect Around(SKRect shape, float reach, SKRect within) => new(
        Math.Max(shape.Left - reach, within.Left), Math.Max(shape.Top - reach, within.Top),
        Math.Min(shape.Right + reach, within.Right), Math.Min(shape.Bottom + reach, within.Bottom));
}
