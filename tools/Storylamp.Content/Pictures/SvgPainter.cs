using System.Runtime.InteropServices;
using SkiaSharp;
using Storylamp.Content.Build;
using Svg.Skia;

namespace Storylamp.Content.Pictures;

/// <summary>Paints drawings, as they are authored, onto a canvas.</summary>
public static class SvgPainter
{
    // The drawing library leaves many things to be collected, and crashes if it is unloaded meanwhile.
    static SvgPainter() => AppDomain.CurrentDomain.ProcessExit += (_, _) => GC.WaitForPendingFinalizers();

    /// <param name="path">A drawing, or a picture that is painted already.</param>
    /// <param name="target">Where the whole drawing goes.</param>
    public static void Paint(SKCanvas canvas, string path, SKRect target)
    {
        if (!path.EndsWith(".webp", StringComparison.Ordinal))
        {
            Paint(canvas, SvgParts.Whole(path), path, target);
            return;
        }
        using var picture = SKImage.FromEncodedData(path) ?? throw new ContentException(path, 1, "the picture cannot be read");
        canvas.DrawImage(picture, target, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    /// <param name="drawing">What is painted of the file.</param>
    /// <inheritdoc cref="Paint(SKCanvas, string, SKRect)"/>
    public static void Paint(SKCanvas canvas, byte[] drawing, string path, SKRect target)
    {
        using var svg = new SKSvg();
        Load(svg, drawing, path);
        Paint(canvas, svg, target);
    }

    /// <summary>Paints a part of a drawing, and finds out what bodies the things there have.</summary>
    /// <param name="whole">Where the whole drawing would go.</param>
    /// <param name="part">What is painted of it, in pixels that can be halved.</param>
    public static Relief PaintPart(SKBitmap whole, byte[] drawing, string path, SKRectI part)
    {
        using var svg = new SKSvg();
        Load(svg, drawing, path);
        using (var canvas = new SKCanvas(whole))
        {
            canvas.ClipRect(part);
            Paint(canvas, svg, whole.Info.Rect);
        }
        var (numbers, painted) = ShapeFinder.PaintAsNumbers(svg.Model!);
        using var small = new SKBitmap(part.Width / Relief.Coarse, part.Height / Relief.Coarse);
        using (var canvas = new SKCanvas(small))
        {
            canvas.Scale(1f / Relief.Coarse);
            canvas.Translate(-part.Left, -part.Top);
            Paint(canvas, svg, whole.Info.Rect);
        }
        var colours = MemoryMarshal.Cast<byte, uint>(small.GetPixelSpan());
        var things = new int[colours.Length];
        for (var i = 0; i < things.Length; i++)
            things[i] = numbers.TryGetValue(colours[i], out var number) ? number : things[Math.Max(i - 1, 0)];
        return new Relief(things, painted, whole, part);
    }

    private static void Paint(SKCanvas canvas, SKSvg svg, SKRect target)
    {
        using var picture = Record(svg);
        canvas.Save();
        canvas.Translate(target.Left, target.Top);
        canvas.Scale(target.Width / picture.CullRect.Width, target.Height / picture.CullRect.Height);
        canvas.ClipRect(picture.CullRect);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    /// <summary>The library would leave outlines and brushes to be collected while they are still in use, which crashes now and then.</summary>
    private static SKPicture Record(SKSvg svg)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(svg.SkiaModel.ToSKRect(svg.Model!.CullRect));
        foreach (var command in svg.Model.Commands!)
        {
            if (command is not ShimSkiaSharp.DrawPathCanvasCommand { Path: { } path, Paint: { } paint })
            {
                svg.SkiaModel.Draw(command, canvas, false);
                continue;
            }
            using var outline = svg.SkiaModel.ToSKPath(path);
            using var brush = svg.SkiaModel.ToSKPaint(paint)!;
            canvas.DrawPath(outline, brush);
        }
        return recorder.EndRecording();
    }

    private static void Load(SKSvg svg, byte[] drawing, string path)
    {
        try
        {
            // The library mistakes shapes for one another that share an outline and a filter, and paints all in one colour.
            using var stream = new MemoryStream(SvgParts.WithFilterForEach(drawing));
            if (svg.Load(stream) is { CullRect.IsEmpty: false })
            {
                SmallLayers.Apply(svg.Model!);
                return;
            }
        }
        catch (System.Xml.XmlException exception)
        {
            throw ContentException.NotWellFormed(path, exception);
        }
        throw new ContentException(path, 1, "the drawing is empty or has no viewBox");
    }
}
