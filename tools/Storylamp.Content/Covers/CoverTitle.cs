/*
 * Draws a title onto a finished cover bitmap, changing it in place. Paint measures the lines at
 * the largest size, shrinks the font once to fit, and then sets the lines upwards from the lower
 * edge. It works in units of a cover 1080 wide, so the layout does not depend on the pixel size.
 */
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Storylamp.Content.Covers;

/// <summary>A book's title as it stands on its cover, as large as its longest line allows.</summary>
public sealed class CoverTitle(string text, string fontFile, SKColor light)
{
    private const float Width = 1080;
    private const float Margin = 70;
    private const float LargestSize = 260;
    private const float LargestHeight = 430;
    private const float LowerMargin = 70;

    private static readonly SKColor Cream = new(0xFFFFF8EA);

    private readonly string[] _lines = text.Split("<br>");

    public void Paint(SKBitmap cover)
    {
        using var canvas = new SKCanvas(cover);
        canvas.Scale(cover.Width / Width);
        var height = Width * cover.Height / cover.Width;

        using var typeface = SKTypeface.FromFile(fontFile);
        using var shaper = new SKShaper(typeface);
        using var font = new SKFont(typeface, LargestSize) { Subpixel = true };
        var widest = _lines.Max(line => shaper.Shape(line, font).Width);
        // The title only ever shrinks, to fit 940 units across and 430 down. If the widest line
        // measures 1880, the factor is 0.5 and the size 130, unless the height asks for less.
        font.Size *= Math.Min(1, Math.Min((Width - 2 * Margin) / widest, LargestHeight / (_lines.Length * LineHeight(font))));

        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        using var shadow = new SKPaint { Color = SKColors.Black.WithAlpha(170), IsAntialias = true, MaskFilter = blur };
        using var ink = new SKPaint { IsAntialias = true };
        var lineHeight = LineHeight(font);
        // The last baseline is fixed, so further lines push the title up, not off the cover.
        var lastLine = height - LowerMargin - font.Metrics.Descent * 0.8f;
        for (var i = 0; i < _lines.Length; i++)
        {
            var y = lastLine - (_lines.Length - 1 - i) * lineHeight;
            ink.Shader = SKShader.CreateLinearGradient(
                new SKPoint(0, y - font.Size * 0.75f), new SKPoint(0, y + font.Size * 0.1f),
                [Cream, Cream, light], [0, 0.35f, 1], SKShaderTileMode.Clamp);
            canvas.DrawShapedText(shaper, _lines[i], Width / 2, y + 8, SKTextAlign.Center, font, shadow);
            canvas.DrawShapedText(shaper, _lines[i], Width / 2, y, SKTextAlign.Center, font, ink);
        }
    }

    /// <summary>
    /// Ascent is negative in Skia, so subtracting it adds the part above the baseline.
    /// </summary>
    private static float LineHeight(SKFont font) => (font.Metrics.Descent - font.Metrics.Ascent) * 0.78f;
}
