/*
 * Checks when a drawing counts as made only of embedded pictures, and how those become a layer.
 * Image embeds one grey picture, Draw wraps it in an SVG, SvgParts.FindPeople gives the pictures
 * or null, and PaintedPicture turns them into a place and a file.
 */
using System.Text;
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public class PaintedPictureTests
{
    private static readonly byte[] Grey = Paint();

    [Fact]
    public void A_picture_of_the_studio_alone_stays_as_it_was_painted()
    {
        var layer = PaintedPicture.ToLayer(SvgParts.FindPeople(Draw(Image(12, "")))!);

        Assert.Equal((12, 6, 8, 8), (layer.Place.x, layer.Place.y, layer.Place.width, layer.Place.height));
        // The bytes are the same, so a lone picture has to be passed through and not encoded
        // again.
        Assert.Equal(Grey, layer.File);
    }

    [Fact]
    public void What_a_place_leaves_of_its_colours_is_told_beside_a_picture_that_is_lit_alone()
    {
        var lit = Assert.Single(SvgParts.FindPeople(Draw(Image(12, """filter="url(#dusk)" """)))!);

        // These are the factors for red, green and blue on the diagonal of the dusk matrix. The
        // file stays unlit, so whoever draws it has to apply them.
        Assert.Equal([0.5f, 1, 1], lit.Colours!);
        Assert.Equal(Grey, lit.ToLayer().File);
    }

    [Fact]
    public void The_light_of_a_place_falls_on_each_picture()
    {
        var layer = PaintedPicture.ToLayer(SvgParts.FindPeople(Draw(Image(12, """filter="url(#dusk)" """) + Image(20, "")))!);

        using var bitmap = SKBitmap.Decode(layer.File);
        Assert.Equal((12, 6), (layer.Place.x, layer.Place.y));
        // The layer begins at x 12, so 3 falls in the first picture and 12 in the second, which
        // begins at 8. Red must be near 200 * 0.5 = 100, so the factor works on the stored values;
        // halving in linear light would give about 146.
        Assert.True(bitmap.GetPixel(3, 4) is { Red: > 90 and < 110, Green: > 190, Blue: > 190 });
        Assert.True(bitmap.GetPixel(12, 4) is { Red: > 190, Green: > 190, Blue: > 190 });
    }

    /// <summary>
    /// A shape, a scaled group, opacity and a blur on the picture or its group each have to give
    /// null, since a picture passed on with its place and colour factors could not carry them.
    /// </summary>
    [Theory]
    [InlineData("""<rect width="9" height="9"/>""")]
    [InlineData("""<g transform="scale(2)"><image href="data:image/webp;base64,AAAA" x="0" y="0" width="8" height="8"/></g>""")]
    [InlineData("""<image href="data:image/webp;base64,AAAA" x="0" y="0" width="8" height="8" opacity="0.5"/>""")]
    [InlineData("""<image href="data:image/webp;base64,AAAA" x="0" y="0" width="8" height="8" filter="url(#soft)"/>""")]
    [InlineData("""<g filter="url(#soft)"><image href="data:image/webp;base64,AAAA" x="0" y="0" width="8" height="8"/></g>""")]
    public void Whatever_else_is_drawn_is_no_picture_of_the_studio(string drawn) => Assert.Null(SvgParts.FindPeople(Draw(drawn)));

    /// <summary>
    /// Both filters are defined even where nothing uses them, so an unused definition must not keep
    /// a drawing from counting as pictures.
    /// </summary>
    private static byte[] Draw(string drawn) => Encoding.UTF8.GetBytes($"""
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20">
        <defs><filter id="soft"><feGaussianBlur stdDeviation="2"/></filter><filter id="dusk"><feColorMatrix values="0.5 0 0 0 0 0 1 0 0 0 0 0 1 0 0 0 0 0 1 0"/></filter></defs>
        {drawn}</svg>
        """);

    private static string Image(int x, string light) =>
        $"""<g data-face="mira happy"><image href="data:image/webp;base64,{Convert.ToBase64String(Grey)}" x="{x}" y="6" width="8" height="8" {light}/></g>""";

    private static byte[] Paint()
    {
        using var bitmap = new SKBitmap(8, 8);
        bitmap.Erase(new SKColor(200, 200, 200));
        using var file = bitmap.Encode(SKEncodedImageFormat.Webp, 100);
        return file.ToArray();
    }
}
