using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>
/// Paints over a drawn place, as with a broad brush: lines waver a little, areas show strokes, and what lies beside something
/// bright or dark stands out from it. A point has the same strokes in all pictures, so that their parts fit one another.
/// </summary>
public static class Brush
{
    private static readonly Lazy<BrushStrokes> Strokes = new(() => new BrushStrokes());

    /// <param name="drawn">What is painted over.</param>
    /// <param name="isWhole">Whether it is a whole place, not a part whose surroundings are elsewhere.</param>
    public static SKBitmap PaintOver(SKBitmap drawn, bool isWhole)
    {
        var strokes = Strokes.Value;
        var light = isWhole ? new SoftLight(drawn) : null;
        var painted = new SKBitmap(drawn.Info);
        var from = drawn.GetPixelSpan();
        var to = painted.GetPixelSpan();
        var row = drawn.RowBytes;
        Span<float> color = stackalloc float[3];
        var part = SKRectI.Intersect(SKRectI.Inflate(drawn.FindPaintedPart(), BrushStrokes.Reach, BrushStrokes.Reach), drawn.Info.Rect);
        for (var y = part.Top; y < part.Bottom; y++)
        {
            for (var x = part.Left; x < part.Right; x++)
            {
                var stroke = BrushStrokes.At(x, y);
                var fromX = Math.Clamp(x + strokes.ShiftX[stroke], 0, drawn.Width - 1.001f);
                var fromY = Math.Clamp(y + strokes.ShiftY[stroke], 0, drawn.Height - 1.001f);
                var (left, top) = ((int)fromX, (int)fromY);
                var corner = (top * row) + (left * 4);
                var alpha = Between(from, corner + 3, row, fromX - left, fromY - top);
                if (alpha < 0.5f)
                    continue;
                for (var channel = 0; channel < 3; channel++)
                    color[channel] = Between(from, corner + channel, row, fromX - left, fromY - top);
                var tone = strokes.Tone[stroke] + (light?.At(x, y, SoftLight.LightOf(color[0], color[1], color[2])) ?? 0);
                var pixel = (y * row) + (x * 4);
                // What is black or white stays so.
                for (var channel = 0; channel < 3; channel++)
                    to[pixel + channel] = (byte)Math.Clamp(color[channel] + (color[channel] * (1 - (color[channel] / alpha)) * tone) + 0.5f, 0, alpha);
                to[pixel + 3] = (byte)(alpha + 0.5f);
            }
        }
        return painted;
    }

    /// <summary>A value between four pixels.</summary>
    private static float Between(ReadOnlySpan<byte> pixels, int at, int row, float right, float down)
    {
        if (pixels[at] == pixels[at + 4] && pixels[at] == pixels[at + row] && pixels[at] == pixels[at + row + 4])
            return pixels[at];
        var above = pixels[at] + ((pixels[at + 4] - pixels[at]) * right);
        var below = pixels[at + row] + ((pixels[at + row + 4] - pixels[at + row]) * right);
        return above + ((below - above) * down);
    }
}
