using SkiaSharp;
using Storylamp.Content.Build;
using Svg.Skia;

namespace Storylamp.Content.Pictures;

/// <summary>Paints drawings, as they are authored, onto a canvas.</summary>
public static class SvgPainter
{
    /// <param name="target">Where the whole drawing goes.</param>
    public static void Paint(SKCanvas canvas, string path, SKRect target) => Paint(canvas, File.ReadAllBytes(path), path, target);

    /// <param name="drawing">What is painted of the file.</param>
    /// <inheritdoc cref="Paint(SKCanvas, string, SKRect)"/>
    public static void Paint(SKCanvas canvas, byte[] drawing, string path, SKRect target)
    {
        using var svg = new SKSvg();
        using var stream = new MemoryStream(drawing);
        var picture = Load(svg, stream, path);
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / picture.CullRect.Width, target.Height / picture.CullRect.Height);
        canvas.ClipRect(picture.CullRect);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    private static SKPicture Load(SKSvg svg, Stream stream, string path)
    {
        try
        {
            if (svg.Load(stream) is { CullRect.IsEmpty: false } picture)
                return picture;
        }
        catch (System.Xml.XmlException exception)
        {
            throw new ContentException(path, exception.LineNumber, exception.Message);
        }
        throw new ContentException(path, 1, "the drawing is empty or has no viewBox");
    }
}
