using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>The plain picture that stands in for one that is not drawn yet.</summary>
public static class MissingPicture
{
    public static SKBitmap Paint(int width, int height)
    {
        var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, height), [new SKColor(0xFF3A2358), new SKColor(0xFF1A1030)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        return bitmap;
    }
}
