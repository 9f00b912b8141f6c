/*
 * Paints small SVG drawings through both forms of SvgPainter.Paint, one taking bytes and a name,
 * the other a path, and reads single pixels back. The tests cover blurred shapes, which have to
 * keep colour, reach and opacity, and pictures that a drawing refers to by file.
 */
using System.Text;
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class SvgPainterTests
{
    /// <summary>
    /// The two squares differ only in colour and position. If a blurred shape were reused by its
    /// outline alone, the second would come out in the colour of the first.
    /// </summary>
    [Fact]
    public void Blurred_shapes_of_one_outline_keep_their_own_colours()
    {
        var drawing = """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20">
            <defs><filter id="soft"><feGaussianBlur stdDeviation="1"/></filter></defs>
            <rect width="20" height="20" fill="#f00" filter="url(#soft)"/>
            <g transform="translate(20 0)"><rect width="20" height="20" fill="#00f" filter="url(#soft)"/></g>
            </svg>
            """;
        using var bitmap = new SKBitmap(40, 20);
        using var canvas = new SKCanvas(bitmap);
        SvgPainter.Paint(canvas, Encoding.UTF8.GetBytes(drawing), "two.svg", new SKRect(0, 0, 40, 20));

        Assert.Equal((new SKColor(255, 0, 0), new SKColor(0, 0, 255)), (bitmap.GetPixel(10, 10), bitmap.GetPixel(30, 10)));
    }

    /// <summary>
    /// Three ways to draw the same blurred area, x 20 to 60 and y 10 to 70. The stroke reaches 20
    /// beyond its line on each side and, with square caps, at each end; in the scaled group size
    /// and blur are both doubled, so a deviation of 2 becomes 4.
    /// </summary>
    [Theory]
    [InlineData("""<rect x="20" y="10" width="40" height="60" filter="url(#soft)" opacity="0.5"/>""")]
    [InlineData("""<path d="M40 30V50" fill="none" stroke="#000" stroke-width="40" stroke-linecap="square" stroke-miterlimit="1" filter="url(#soft)" opacity="0.5"/>""")]
    [InlineData("""<g transform="translate(20 10) scale(2)"><rect width="20" height="30" filter="url(#half)" opacity="0.5"/></g>""")]
    public void What_is_blurred_shows_as_far_as_it_reaches_and_lets_the_rest_through(string shape)
    {
        // The filter regions are in user units because the upright line has a bounding box without
        // width, which could not measure a region. They are wide enough not to cut off the blur.
        var drawing = $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80">
            <defs><filter id="soft" filterUnits="userSpaceOnUse" x="-60" y="-60" width="200" height="200"><feGaussianBlur stdDeviation="4"/></filter>
            <filter id="half" filterUnits="userSpaceOnUse" x="-60" y="-60" width="200" height="200"><feGaussianBlur stdDeviation="2"/></filter></defs>
            <rect width="80" height="80" fill="#fff"/>{shape}
            </svg>
            """;
        using var bitmap = new SKBitmap(80, 80);
        using var canvas = new SKCanvas(bitmap);
        SvgPainter.Paint(canvas, Encoding.UTF8.GetBytes(drawing), "soft.svg", new SKRect(0, 0, 80, 80));

        // Black at half opacity over white gives about 128 in the middle, where the blur no longer
        // shows.
        Assert.InRange(bitmap.GetPixel(40, 40).Red, 126, 130);
        // The centre of each of these pixels lies 3.5 outside an edge, or 0.875 deviations. About
        // 19 percent of the shape reaches there, half of that shows, and 255 * (1 - 0.095) is
        // about 231.
        Assert.All([(16, 40), (63, 40), (40, 6), (40, 73)], at => Assert.InRange(bitmap.GetPixel(at.Item1, at.Item2).Red, 224, 236));
        Assert.Equal(SKColors.White, bitmap.GetPixel(4, 40));
    }

    [Fact]
    public void A_painted_picture_is_part_of_a_drawing()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        using (var painted = new SKBitmap(10, 10))
        {
            painted.Erase(new SKColor(0, 255, 0));
            using var file = painted.Encode(SKEncodedImageFormat.Webp, 100);
            File.WriteAllBytes(Path.Combine(folder, "somebody.webp"), file.ToArray());
        }
        // The drawing lies beside the picture, and painting goes by path, so that the relative
        // reference can be found.
        var path = Path.Combine(folder, "place.svg");
        File.WriteAllText(path, """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20">
            <rect width="40" height="20" fill="#f00"/><image href="somebody.webp" x="20" y="0" width="20" height="20"/>
            </svg>
            """);
        using var bitmap = new SKBitmap(40, 20);
        using var canvas = new SKCanvas(bitmap);
        SvgPainter.Paint(canvas, path, new SKRect(0, 0, 40, 20));
        Directory.Delete(folder, recursive: true);

        Assert.Equal(new SKColor(255, 0, 0), bitmap.GetPixel(10, 10));
        // The picture is enlarged from 10 to 20 pixels and encoded, so its green is allowed a
        // small deviation.
        Assert.True(bitmap.GetPixel(30, 10) is { Red: < 8, Green: > 240, Blue: < 8 });
    }
}
