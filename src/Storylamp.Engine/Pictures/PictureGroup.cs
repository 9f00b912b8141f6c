/*
 * Hands Avalonia a custom operation for a list of pictures, which is painted later, when Render is
 * called and leases the Skia canvas. With a graphics card the pictures go into one Skia layer;
 * without one they are blended into pixels that the group keeps between frames. Those pixels hold
 * for one list, matrix and light, so two lists that take turns in one group are composed anew at
 * each turn. The opacity of the whole is applied last on both ways, so a fade needs no new
 * composition.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Platform;
using Avalonia.Rendering.SceneGraph;
using Avalonia.Skia;
using SkiaSharp;

namespace Storylamp.Engine.Pictures;

/// <summary>
/// Draws pictures that lie upon one another as if they were one: what fades, fades as a whole. Where no graphics card does
/// it, they are put together in a <see cref="PixelCanvas"/>, which is merely copied as long as none of them moves.
/// </summary>
public sealed unsafe class PictureGroup
{
    private readonly PixelCanvas _canvas = new();
    /// <summary>
    /// Compared by reference: an equal list built anew counts as a change, while one altered in
    /// place would go unnoticed.
    /// </summary>
    private IReadOnlyList<PlacedPicture>? _drawn;
    private SKMatrix _drawnMatrix;
    private Color _drawnLight;
    private bool _isOpaque;

    /// <param name="context">Where to draw.</param>
    /// <param name="pictures">From the lowest up; the list must not change any more.</param>
    /// <param name="light">How much of its red, green and blue all of it keeps; white for plain light.</param>
    public void Draw(DrawingContext context, IReadOnlyList<PlacedPicture> pictures, Color? light = null)
    {
        // AreaOf starts from the first picture and would fail on an empty list.
        if (pictures.Count > 0)
            context.Custom(new Drawing(this, pictures, light ?? Colors.White));
    }

    internal void Draw(SKCanvas canvas, IReadOnlyList<PlacedPicture> pictures, Color light, double opacity, bool hasCard)
    {
        using var paint = new SKPaint { ColorF = new SKColorF(0, 0, 0, (float)opacity) };
        if (hasCard)
        {
            using var filter = light == Colors.White ? null : SKColorFilter.CreateLighting(new SKColor(light.R, light.G, light.B), SKColors.Black);
            paint.ColorFilter = filter;
            DrawWithCard(canvas, pictures, paint);
            return;
        }
        var matrix = canvas.TotalMatrix;
        // Counted in device pixels, as the matrix is already applied. The clip keeps what is out
        // of sight from being composed.
        var area = Cover(AreaOf(pictures).TransformToAABB(Convert(matrix))).Intersect(Convert(canvas.DeviceClipBounds));
        if (area.Width <= 0 || area.Height <= 0)
            return;
        // The image below reads the canvas's pixels without copying them, so the lock has to last
        // until it is drawn.
        lock (_canvas)
        {
            // A smaller clip goes on using the larger canvas; only one that reaches beyond it
            // needs new pixels.
            if (_drawn != pictures || _drawnMatrix != matrix || _drawnLight != light || !_canvas.Area.Contains(area))
                Compose(pictures, matrix, light, area);
            var info = new SKImageInfo(_canvas.Area.Width, _canvas.Area.Height, SKColorType.Bgra8888, _isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
            using var image = SKImage.FromPixels(info, (nint)_canvas.Pixels, info.RowBytes);
            canvas.Save();
            // Compose has already worked the matrix into the pixels, and left in force it would
            // move them twice. The clip stays as it is.
            canvas.ResetMatrix();
            canvas.DrawImage(image, _canvas.Area.X, _canvas.Area.Y, paint);
            canvas.Restore();
        }
    }

    private static void DrawWithCard(SKCanvas canvas, IReadOnlyList<PlacedPicture> pictures, SKPaint paint)
    {
        // The paint takes effect when the layer is restored. At opacity 0.5, an opaque picture
        // therefore still hides the one below it.
        canvas.SaveLayer(paint);
        foreach (var placed in pictures)
        {
            var (picture, place, opacity) = placed;
            using var own = new SKPaint { ColorF = new SKColorF(0, 0, 0, (float)opacity) };
            canvas.Save();
            canvas.Concat(Convert(place));
            if (placed.Pushes.Length > 0)
            {
                DrawPushed(canvas, placed, own);
                canvas.Restore();
                continue;
            }
            // Clip and image are both in the picture's own pixels, since its place was applied
            // before. The shift by the margin puts its first real pixel at 0, 0.
            canvas.ClipRect(new SKRect((float)placed.Columns.Begin, (float)placed.Rows.Begin, (float)placed.Columns.End, (float)placed.Rows.End));
            canvas.DrawImage(picture.Image, -PixelPicture.Margin, -PixelPicture.Margin, new SKSamplingOptions(SKFilterMode.Linear), own);
            canvas.Restore();
        }
        canvas.Restore();
    }

    /// <summary>Draws a picture in cells, which are small where something moves within it.</summary>
    private static void DrawPushed(SKCanvas canvas, PlacedPicture placed, SKPaint paint)
    {
        var rows = Divide(placed.Rows, placed.Pushes.Select(push => (push.Area.Top, push.Area.Bottom)));
        var columns = Divide(placed.Columns, placed.Pushes.Select(push => (push.Area.Left, push.Area.Right)));
        Point[] corners = [.. rows.SelectMany(_ => columns, (y, x) => new Point(x, y))];
        var margin = new Point(PixelPicture.Margin, PixelPicture.Margin);
        // Each cell becomes two triangles. With 3 columns, the first cell has the corners 0, 1, 3
        // and 1, 3, 4. Indices have 16 bits, so the grid may have at most 65,536 corners.
        var triangles = from row in Enumerable.Range(0, rows.Length - 1)
                        from column in Enumerable.Range(0, columns.Length - 1)
                        let first = (row * columns.Length) + column
                        let below = first + columns.Length
                        from corner in new[] { first, first + 1, below, first + 1, below, below + 1 }
                        select (ushort)corner;
        using var shader = placed.Picture.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        // The corners stay on their grid; what moves is the place in the image that each takes its
        // colour from, which Undo finds.
        using var cells = SKVertices.CreateCopy(
            SKVertexMode.Triangles, Array.ConvertAll(corners, Convert), Array.ConvertAll(corners, corner => Convert(Push.Undo(placed.Pushes, corner) + margin)), null, [.. triangles]);
        paint.Shader = shader;
        canvas.DrawVertices(cells, SKBlendMode.Dst, paint);
    }

    /// <summary>
    /// Cuts at multiples of PixelsOfBend, but only less than one step away from a moving part. With
    /// steps of 8, a whole of 0 to 40 and a part of 18 to 20, the result is 0, 16, 24, 40.
    /// </summary>
    private static double[] Divide((double Begin, double End) whole, IEnumerable<(double Begin, double End)> moving) =>
    [
        whole.Begin,
        .. Enumerable.Range(0, (int)Math.Max(whole.End / Push.PixelsOfBend, 0) + 1).Select(cell => (double)(cell * Push.PixelsOfBend))
            .Where(place => place > whole.Begin && place < whole.End && moving.Any(part => place > part.Begin - Push.PixelsOfBend && place < part.End + Push.PixelsOfBend)),
        whole.End,
    ];

    private static SKPoint Convert(Point point) => new((float)point.X, (float)point.Y);

    private static Rect AreaOf(IReadOnlyList<PlacedPicture> pictures) =>
        pictures.Skip(1).Aggregate(pictures[0].Area, (area, picture) => area.Union(picture.Area));

    /// <summary>All pixels that something of the area falls on, with its soft edge.</summary>
    private static PixelRect Cover(Rect area)
    {
        // One more pixel on each side: 2.3 to 5.2 gives a left of 1 and a width of 6.
        var (left, top) = ((int)Math.Floor(area.X) - 1, (int)Math.Floor(area.Y) - 1);
        return new PixelRect(left, top, (int)Math.Ceiling(area.Right) + 1 - left, (int)Math.Ceiling(area.Bottom) + 1 - top);
    }

    private static PixelRect Convert(SKRectI area) => new(area.Left, area.Top, area.Width, area.Height);

    /// <summary>
    /// Skia names the skews by the axis they change, so SkewY becomes M12 and SkewX M21.
    /// Perspective is dropped.
    /// </summary>
    private static Matrix Convert(SKMatrix matrix) =>
        new(matrix.ScaleX, matrix.SkewY, matrix.SkewX, matrix.ScaleY, matrix.TransX, matrix.TransY);

    private static SKMatrix Convert(Matrix matrix) => new(
        (float)matrix.M11, (float)matrix.M21, (float)matrix.M31, (float)matrix.M12, (float)matrix.M22, (float)matrix.M32, 0, 0, 1);

    private void Compose(IReadOnlyList<PlacedPicture> pictures, SKMatrix matrix, Color light, PixelRect area)
    {
        (_drawn, _drawnMatrix, _drawnLight) = (pictures, matrix, light);
        // The picture's place comes first in the product, then the canvas's matrix, so the result
        // leads straight to device pixels.
        _canvas.Draw(area, pictures.Select(picture => picture with { Place = picture.Place * Convert(matrix) }), light);
        // What covers all, as a place does, is merely copied.
        _isOpaque = !new Span<uint>(_canvas.Pixels, _canvas.Area.Width * _canvas.Area.Height).ContainsAnyInRange(0u, 0xFEFFFFFFu);
    }

    private sealed class Drawing(PictureGroup group, IReadOnlyList<PlacedPicture> pictures, Color light) : ICustomDrawOperation
    {
        public Rect Bounds { get; } = AreaOf(pictures);

        public void Render(ImmediateDrawingContext context)
        {
            if (context.TryGetFeature<ISkiaSharpApiLeaseFeature>() is not { } skia)
                return;
            using var lease = skia.Lease();
            // Avalonia leaves its current opacity to whoever leases the canvas. Without a
            // GrContext the canvas is drawn by the processor.
            group.Draw(lease.SkCanvas, pictures, light, lease.CurrentOpacity, lease.GrContext != null);
        }

        public bool HitTest(Point p) => false;

        public bool Equals(ICustomDrawOperation? other) => other == this;

        public void Dispose()
        {
        }
    }
}
