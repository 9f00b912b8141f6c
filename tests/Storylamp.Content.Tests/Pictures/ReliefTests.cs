/*
 * Checks the tone that Relief.At gives for things drawn on a dark wall of 200 by 200: positive
 * where light falls, negative in shade, about zero where nothing has a body. Draw sets the SVG
 * fragment before the wall and gets the relief from SvgPainter.PaintPart, so the tests depend on
 * painting and relief together.
 */
using System.Text;
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class ReliefTests
{
    [Fact]
    public void A_thing_is_bright_where_it_faces_the_light_and_throws_a_shadow_below_it()
    {
        var relief = Draw("""<rect x="60" y="60" width="80" height="80" fill="#C08040"/>""");

        // The box covers 60 to 139. The samples lie four pixels inside its top edge, near its
        // bottom edge and just below it in the shadow, then above it and far off, where the wall
        // stays even.
        Assert.True(relief.At(100, 64) > 0.1f);
        Assert.True(relief.At(100, 136) < -0.1f);
        Assert.True(relief.At(110, 144) < -0.3f);
        Assert.Equal(0, relief.At(100, 50), 0.01f);
        Assert.Equal(0, relief.At(180, 30), 0.01f);
    }

    [Fact]
    public void Two_things_of_a_kind_are_not_quite_alike()
    {
        var relief = Draw("""<rect x="20" y="60" width="60" height="60" fill="#C08040"/><rect x="110" y="60" width="60" height="60" fill="#C08040"/>""");

        // Both samples lie 30 to the right and 20 below the corner of their own box, so equal
        // boxes would give equal tones if nothing varied between them.
        Assert.True(Math.Abs(relief.At(50, 80) - relief.At(140, 80)) > 0.02f);
    }

    [Theory]
    [InlineData("""<rect x="60" y="60" width="80" height="80" fill="#C08040" opacity="0.5"/>""", "a light on the wall")]
    [InlineData("""<path d="M60 100H140" stroke="#C08040" stroke-width="3"/>""", "a thin line")]
    public void What_only_lies_on_a_thing_has_no_body(string drawn, string what)
    {
        var relief = Draw(drawn);

        // Scans 160 by 160 points around the thing, so a shadow beside it would be found as well
        // as a tone on it.
        Assert.All(from x in Enumerable.Range(20, 160) from y in Enumerable.Range(20, 160) select relief.At(x, y), tone => Assert.True(Math.Abs(tone) < 0.01f, what));
    }

    [Fact]
    public void What_looks_like_its_surroundings_is_flatter()
    {
        var plank = Draw("""<rect x="60" y="60" width="80" height="80" fill="#202830"/>""");
        var box = Draw("""<rect x="60" y="60" width="80" height="80" fill="#C08040"/>""");

        // The plank has the colour of the wall. Its edge must still show a little, but at most a
        // third as much as that of the box.
        Assert.InRange(plank.At(100, 64), 0.01f, box.At(100, 64) / 3);
    }

    /// <summary>
    /// The drawn rectangle must get a body of its own, while an embedded picture must not, though
    /// both cover the box and carry the same filter.
    /// </summary>
    [Theory]
    [InlineData("""<rect x="20" y="20" width="160" height="160" fill="#C08040" filter="url(#lit)"/>""", true)]
    [InlineData("""<image x="20" y="20" width="160" height="160" href="data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAQAAAAECAIAAAAmkwkpAAAAFElEQVR4nGM80ODAAANMDEgANwcATIQBiAo3MCEAAAAASUVORK5CYII=" filter="url(#lit)"/>""", false)]
    public void What_stands_before_a_thing_hides_its_body_in_whatever_light_and_has_one_if_it_is_drawn(string before, bool isDrawn)
    {
        const string Light = """<filter id="lit" x="0" y="0" width="1" height="1"><feColorMatrix values="1 0 0 0 0 0 0.9 0 0 0 0 0 0.9 0 0 0 0 0 1 0"/></filter>""";
        var (alone, relief) = (Draw(Light + before), Draw("""<rect x="60" y="60" width="80" height="80" fill="#C08040"/>""" + Light + before));

        // Four pixels inside the top edge at 20 and four below the bottom edge at 180, the same
        // distances as for the single box.
        Assert.Equal(isDrawn, alone.At(100, 24) > 0.1f);
        Assert.Equal(isDrawn, alone.At(110, 184) < -0.1f);
        // With and without the box behind it the relief must be equal, so no edge or shadow of the
        // hidden box may come through.
        Assert.All(from x in Enumerable.Range(20, 160) from y in Enumerable.Range(20, 160) select (x, y), at => Assert.Equal(alone.At(at.x, at.y), relief.At(at.x, at.y), 0.01f));
    }

    [Fact]
    public void What_a_filter_lights_hides_the_body_of_what_lies_below_it_and_keeps_its_own_light()
    {
        var relief = Draw("""
            <rect x="60" y="60" width="80" height="80" fill="#C08040"/>
            <filter id="form" x="0" y="0" width="1" height="1"><feGaussianBlur stdDeviation="3"/><feDiffuseLighting surfaceScale="9" lighting-color="#fff"><feDistantLight azimuth="230" elevation="50"/></feDiffuseLighting><feComposite in2="SourceAlpha" operator="in"/></filter>
            <g filter="url(#form)"><rect x="20" y="20" width="160" height="160" fill="#fff"/></g>
            """);

        // The scan stays four pixels inside the lit rectangle. Zero throughout means that the box
        // below is hidden and that no second light is added to the one from the filter.
        Assert.All(from x in Enumerable.Range(24, 152) from y in Enumerable.Range(24, 152) select relief.At(x, y), tone => Assert.Equal(0, tone, 0.01f));
    }

    private static Relief Draw(string thing)
    {
        using var picture = new SKBitmap(200, 200);
        var drawing = $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect width="200" height="200" fill="#202830"/>{thing}</svg>""";
        return SvgPainter.PaintPart(picture, Encoding.UTF8.GetBytes(drawing), "wall.svg", picture.Info.Rect);
    }
}
