using System.Numerics;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>
/// Paints over a drawn place, as with a broad brush: lines waver a little, areas show strokes, and what lies beside something
/// bright or dark stands out from it. A point has the same strokes in all pictures, so that their parts fit one another.
/// </summary>
public static class Brush
{
    /// <summary>Light is a little yellow, and what it does not reach a little blue: blue, green and red of a tone.</summary>
    public static readonly Vector4 Warmth = new(0.7f, 1, 1.12f, 0);

    private static readonly Lazy<BrushStrokes> Strokes = new(() => new BrushStrokes());

    /// <param name="drawn">What is painted over.</param>
    /// <param name="relief">The bodies of what is drawn.</param>
    /// <param name="isWhole">Whether it is a whole place, not a part whose surroundings are elsewhere.</param>
    public static SKBitmap PaintOver(SKBitmap drawn, Relief relief, bool isWhole)
    {
        var strokes = Strokes.Value;
        var light = isWhole ? new SoftLight(drawn) : null;
        var painted = new SKBitmap(drawn.Info);
        var from = drawn.GetPixelSpan();
        var to = painted.GetPixelSpan();
        var row = drawn.RowBytes;
        // Asking a bitmap for its size at each point would take longer than painting it.
        var (lastX, lastY) = (drawn.Width - 1.001f, drawn.Height - 1.001f);
        var size = new Vector2(drawn.Width, drawn.Height);
        var part = SKRectI.Intersect(SKRectI.Inflate(drawn.FindPaintedPart(), BrushStrokes.Reach, BrushStrokes.Reach), drawn.Info.Rect);
        for (var y = part.Top; y < part.Bottom; y++)
        {
            for (var x = part.Left; x < part.Right; x++)
            {
                var stroke = BrushStrokes.At(x, y);
                var fromX = Math.Clamp(x + strokes.ShiftX[stroke], 0, lastX);
                var fromY = Math.Clamp(y + strokes.ShiftY[stroke], 0, lastY);
                var (left, top) = ((int)fromX, (int)fromY);
                var color = Between(from, (top * row) + (left * 4), row, fromX - left, fromY - top);
                var alpha = color.W;
                if (alpha < 0.5f)
                    continue;
                var tone = new Vector4(strokes.Tone[stroke]) + (Warmth * (relief.At(x, y) + StageLight.At(new Vector2(x, y) / size))) + (light?.At(x, y, color) ?? Vector4.Zero);
                if (relief.IsNear(x, y))
                    tone += strokes.Paint[stroke];
                // What is black or white stays so.
                var toned = Vector4.Clamp(color + (color * (Vector4.One - (color / alpha)) * tone) + new Vector4(0.5f), Vector4.Zero, new Vector4(alpha));
                var pixel = to.Slice((y * row) + (x * 4), 4);
                (pixel[0], pixel[1], pixel[2], pixel[3]) = ((byte)toned.X, (byte)toned.Y, (byte)toned.Z, (byte)(alpha + 0.5f));
            }
        }
        return painted;
    }

    /// <summary>A colour between four pixels.</summary>
    private static Vector4 Between(ReadOnlySpan<byte> pixels, int at, int row, float right, float down)
    {
        var above = ColorAt(pixels, at) + ((ColorAt(pixels, at + 4) - ColorAt(pixels, at)) * right);
        var below = ColorAt(pixels, at + row) + ((ColorAt(pixels, at + row + 4) - ColorAt(pixels, at + row)) * right);
        return above + ((below - above) * down);
    }

    private static Vector4 ColorAt(ReadOnlySpan<byte> pixels, int at)
    {
        var channels = Vector128.CreateScalar(MemoryMarshal.Read<uint>(pixels[at..])).AsByte();
        return Vector128.ConvertToSingle(Vector128.WidenLower(Vector128.WidenLower(channels)).AsInt32()).AsVector4();
    }
}
