/*
 * Composes a cover bitmap from the cover's source and a place image that the caller has painted
 * already. Paint scales the canvas so that each step works in the same units whatever the form's
 * pixel size, and hands the steps the form's height in those units. Positions arrive as fractions
 * of the cover; heights go through Down and figure sizes through SizeOf, so that a person's glow
 * and figure stay together. The caller owns the returned bitmap.
 */
using SkiaSharp;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;

namespace Storylamp.Content.Covers;

/// <summary>Paints a cover without its title: the place in soft focus, light behind the people, and shadow at their feet.</summary>
/// <param name="place">The painted place.</param>
public sealed class CoverPainter(CoverSource source, Drawings art, SKImage place)
{
    // All measures below count in units of a cover that is this wide.
    private const float Width = 1080;
    /// <summary>
    /// Up to this height, Down takes y as a fraction of the form's own height. Above it, y counts
    /// on 1620 units and half the extra height is added: the loading form is 1920 high, so y = 0.5
    /// lies at 810 + 150 = 960.
    /// </summary>
    private const float UsualHeight = 1620;
    private const float HeadCentre = 450;
    private const float HeadTop = 130;

    private readonly SKColor _shade = SKColor.Parse(source.shade);
    private readonly SKColor _light = SKColor.Parse(source.light);

    public SKBitmap Paint(CoverForm form)
    {
        var bitmap = new SKBitmap(form.Width, form.Height, isOpaque: true);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(form.Width / Width);
        var height = Width * form.Height / form.Width;
        PaintPlace(canvas, height);
        // All glows come before the first figure, because Screen would otherwise brighten a
        // neighbour who is already painted.
        foreach (var person in source.people)
            PaintGlow(canvas, person, height);
        foreach (var person in source.people)
            PaintPerson(canvas, person, height);
        // The shadow darkens the figures too, so it must follow them; items come later and keep
        // their brightness.
        PaintShadow(canvas, height);
        foreach (var item in source.items)
            PaintItem(canvas, item, height);
        return bitmap;
    }

    /// <summary>Where a height given for the usual shape lies on this one: people stand low on a tall cover.</summary>
    private static float Down(float y, float height) =>
        height <= UsualHeight ? y * height : y * UsualHeight + (height - UsualHeight) * 0.5f;

    /// <summary>
    /// Figures grow only on forms taller than usual: by 1920 / 1620, about 1.19, for loading. The
    /// preview is 1440 high and leaves them as they are.
    /// </summary>
    private static float SizeOf(CoverPerson person, float height) => person.size * Math.Max(1, height / UsualHeight);

    private void PaintPlace(SKCanvas canvas, float height)
    {
        // At zoom 1 the place is exactly as high as the cover. A smaller zoom would put the lower
        // bound for top above 0, and Math.Clamp throws when its bounds cross.
        var scale = height / 1920 * source.zoom;
        // The focus, in the place's own pixels, goes to the middle across and 40% down, as far as
        // the place still covers the whole form. On the lobby form at zoom 1, a focus at 810 gives
        // 540 - 683 = -143, within -287 to 0.
        var left = Math.Clamp(Width / 2 - source.focus[0] * scale, Width - 1620 * scale, 0);
        var top = Math.Clamp(height * 0.4f - source.focus[1] * scale, height - 1920 * scale, 0);
        using var blur = SKImageFilter.CreateBlur(1.5f, 1.5f, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        canvas.SaveLayer(soft);
        canvas.DrawImage(place, SKRect.Create(left, top, 1620 * scale, 1920 * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        canvas.Restore();
        using var dusk = new SKPaint { Color = _shade.WithAlpha(40) };
        canvas.DrawRect(0, 0, Width, height, dusk);
    }

    private void PaintGlow(SKCanvas canvas, CoverPerson person, float height)
    {
        var size = SizeOf(person, height);
        using var glow = new SKPaint { BlendMode = SKBlendMode.Screen };
        glow.Shader = SKShader.CreateRadialGradient(new SKPoint(person.x * Width, Down(person.y, height) + 220 * size), 560 * size,
            [_light.WithAlpha(110), _light.WithAlpha(30), _light.WithAlpha(0)], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, Width, height, glow);
    }

    private void PaintPerson(SKCanvas canvas, CoverPerson person, float height)
    {
        var size = SizeOf(person, height);
        using var shadow = SKImageFilter.CreateDropShadow(0, 10, 26, 26, _shade.WithAlpha(170));
        using var paint = new SKPaint { ImageFilter = shadow };
        // The layer gathers the whole figure first, so the shadow falls from its joint outline and
        // not from each drawing onto the next. It also keeps FadeOut from erasing the place
        // behind.
        canvas.SaveLayer(paint);
        // These steps act on the drawing in reverse: the head point moves to the origin, is scaled
        // or mirrored there, and then goes to the person's position. Mirroring therefore leaves
        // the head where it was.
        canvas.Translate(person.x * Width, Down(person.y, height));
        canvas.Scale(person.isMirrored ? -size : size, size);
        canvas.Translate(-HeadCentre, -HeadTop);
        foreach (var drawing in CoverFigure.Drawings(person, art))
            SvgPainter.Paint(canvas, drawing, SKRect.Create(0, 0, LayerPainter.CanvasWidth, LayerPainter.CanvasHeight));
        FadeOut(canvas);
        canvas.Restore();
    }

    /// <summary>Figures end above the knees; here they lose themselves in the dark before that.</summary>
    private static void FadeOut(SKCanvas canvas)
    {
        const float end = LayerPainter.CanvasHeight;
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        // DstIn multiplies the layer by this alpha: the figure is whole down to 72% of its canvas
        // and gone from 98% on.
        fade.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, end * 0.72f), new SKPoint(0, end * 0.98f), [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fade);
    }

    private void PaintItem(SKCanvas canvas, CoverItem item, float height)
    {
        var size = item.size * Width;
        var centre = new SKPoint(item.x * Width, Down(item.y, height));
        using var glow = new SKPaint { BlendMode = SKBlendMode.Screen };
        // The radius equals the item's full side, so an item of size 0.2 is 216 units wide and its
        // glow ends 108 units beyond each side.
        glow.Shader = SKShader.CreateRadialGradient(
            centre, size, [_light.WithAlpha(150), _light.WithAlpha(0)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, Width, height, glow);
        var place = SKRect.Create(centre.X - size / 2, centre.Y - size / 2, size, size);
        SvgPainter.Paint(canvas, art.PathOf("items", item.id + ".svg"), place);
    }

    private void PaintShadow(SKCanvas canvas, float height)
    {
        using var shadow = new SKPaint();
        shadow.Shader = SKShader.CreateLinearGradient(new SKPoint(0, height * 0.5f), new SKPoint(0, height * 0.96f),
            [_shade.WithAlpha(0), _shade.WithAlpha(90), _shade.WithAlpha(215), _shade], [0, 0.3f, 0.68f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, Width, height, shadow);
    }
}
