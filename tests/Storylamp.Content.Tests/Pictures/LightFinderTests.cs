/*
 * Checks the lamp and the surrounding light that LightFinder.Find reads from an encoded picture of
 * 1620 by 1920. The area passed along is the middle 1080 pixels of the width.
 */
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class LightFinderTests
{
    [Fact]
    public void A_lantern_at_night_is_the_lamp_and_leaves_the_rest_dark_and_blue()
    {
        var light = LightFinder.Find(Paint("#141838", canvas =>
        {
            using var glow = new SKPaint { Color = SKColor.Parse("#FFD080") };
            canvas.DrawCircle(500, 700, 120, glow);
        }), new SKRectI(270, 0, 1350, 1920));
        Assert.InRange(light.x, 450, 550);
        Assert.InRange(light.y, 650, 750);
        // The glow has more red than blue, and the night more blue than red, so the two lights
        // must lean opposite ways.
        Assert.True(light.lamp[0] > 0.4 && light.lamp[0] > light.lamp[2] + 0.1, "it is warm");
        Assert.True(light.around[2] > light.around[0] && light.around[2] < 0.9);
    }

    [Fact]
    public void White_fog_changes_nobody()
    {
        var light = LightFinder.Find(Paint("#FFFFFF", _ => { }), new SKRectI(270, 0, 1350, 1920));
        // Joined into one list, three ones for the surroundings leave colours as they are, and
        // three zeros mean no lamp.
        Assert.Equal([1, 1, 1, 0, 0, 0], [.. light.around, .. light.lamp]);
    }

    private static byte[] Paint(string colour, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(1620, 1920);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColor.Parse(colour));
        draw(canvas);
        return WebP.Encode(bitmap);
    }
}
