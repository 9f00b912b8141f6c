/*
 * Checks Brush.PaintOver on bitmaps of 120 by 120 pixels made of plain rectangles. Draw makes the
 * picture, Flat gives it a relief of zeros so that only colours matter, and the tests compare
 * single pixels of the painted result.
 */
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class BrushTests
{
    [Fact]
    public void A_part_of_a_place_has_the_same_strokes_as_the_place_and_nothing_is_painted_beside_it()
    {
        using var place = Draw(new SKRectI(0, 0, 120, 120), new SKColor(90, 120, 150));
        using var part = Draw(new SKRectI(40, 40, 80, 80), new SKColor(90, 120, 150));

        using var paintedPlace = Brush.PaintOver(place, Flat(place), isWhole: true);
        using var paintedPart = Brush.PaintOver(part, Flat(part), isWhole: false);

        // Covers 50 to 69 in both directions, ten pixels inside the edges of the part at 40 and
        // 80, where its border could alter the strokes.
        var inside = from x in Enumerable.Range(50, 20) from y in Enumerable.Range(50, 20) select (x, y);
        Assert.All(inside, at => Assert.Equal(paintedPlace.GetPixel(at.x, at.y), paintedPart.GetPixel(at.x, at.y)));
        // Without visible strokes the comparison above would hold for two evenly filled areas too.
        Assert.True(inside.Select(at => paintedPart.GetPixel(at.x, at.y)).Distinct().Count() > 3);
        Assert.Equal(0, paintedPart.GetPixel(20, 20).Alpha);
    }

    [Fact]
    public void Black_and_white_stay_as_they_are()
    {
        // The colours meet at x 60, and both samples lie 40 pixels from there.
        using var drawn = Draw(new SKRectI(0, 0, 60, 120), SKColors.White, SKColors.Black);

        using var painted = Brush.PaintOver(drawn, Flat(drawn), isWhole: true);

        Assert.Equal(SKColors.White, painted.GetPixel(20, 60));
        Assert.Equal(SKColors.Black, painted.GetPixel(100, 60));
    }

    [Fact]
    public void What_is_near_a_lamp_takes_its_colour()
    {
        var (yellow, blue) = (BesideLamp(new SKColor(255, 255, 0)), BesideLamp(new SKColor(0, 255, 255)));

        Assert.True(yellow.Red > blue.Red);
        Assert.True(yellow.Blue < blue.Blue);
    }

    /// <summary>
    /// The lamp ends at pixel 69, so x 78 lies nine pixels beside it on grey. That grey has equal
    /// red and blue, so a difference between the two results comes from the lamp.
    /// </summary>
    private static SKColor BesideLamp(SKColor lamp)
    {
        using var drawn = Draw(new SKRectI(20, 20, 70, 70), lamp, new SKColor(60, 60, 60));
        using var painted = Brush.PaintOver(drawn, Flat(drawn), isWhole: true);
        return painted.GetPixel(78, 50);
    }

    private static Relief Flat(SKBitmap drawn) => new(new int[drawn.Width * drawn.Height / Relief.Coarse / Relief.Coarse], new HashSet<int>(), drawn, drawn.Info.Rect);

    private static SKBitmap Draw(SKRectI shape, SKColor color, SKColor beside = default)
    {
        var bitmap = new SKBitmap(120, 120);
        bitmap.Erase(beside);
        bitmap.Erase(color, shape);
        return bitmap;
    }
}
