/*
 * Paints the cover once into a bitmap whose memory can be written, then lets each Erase lower the
 * opacity of those same pixels, so holes add up without a list of strokes. Centre and radius are
 * in pixels of the bitmap, since the canvas has no transform.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Storylamp.Engine.Controls;

/// <summary>The picture of a card's cover, in which a brush leaves holes that stay.</summary>
internal sealed class ScratchLayer : IDisposable
{
    private readonly WriteableBitmap _picture;

    public ScratchLayer(PixelSize size, Action<DrawingContext> paintCover)
    {
        _picture = new WriteableBitmap(size, new Vector(96, 96), PixelFormat.Bgra8888, AlphaFormat.Premul);
        using var cover = new RenderTargetBitmap(size);
        using (var context = cover.CreateDrawingContext())
            paintCover(context);
        using var pixels = _picture.Lock();
        // Copied because Erase needs the address of the pixels. The buffer is counted in RowBytes,
        // as a row may be longer than its pixels.
        cover.CopyPixels(new PixelRect(size), pixels.Address, pixels.RowBytes * size.Height, pixels.RowBytes);
    }

    public IImage Picture => _picture;

    /// <param name="centre">The brush's middle.</param>
    /// <param name="radius">The brush's reach.</param>
    /// <param name="hardness">From a soft edge (0) to a sharp one (1).</param>
    public void Erase(Point centre, double radius, double hardness)
    {
        using var pixels = _picture.Lock();
        var info = new SKImageInfo(pixels.Size.Width, pixels.Size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info, pixels.Address, pixels.RowBytes);
        var middle = new SKPoint((float)centre.X, (float)centre.Y);
        // Only the alpha counts: DstOut multiplies what is there by one minus it. With radius 20
        // and hardness 0.5, all goes up to 10, and half is left at 15, a quarter after a second
        // pass. The 0.99 keeps a thin fade at the rim.
        using var shader = SKShader.CreateRadialGradient(middle, (float)radius,
            [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, (float)Math.Min(hardness, 0.99), 1], SKShaderTileMode.Clamp);
        using var brush = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        surface.Canvas.DrawCircle(middle, (float)radius, brush);
    }

    public void Dispose() => _picture.Dispose();
}
