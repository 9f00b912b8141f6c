/*
 * Checks that LayerPainter cuts layers painted at different scales to one common place. Paint
 * writes WebP files into a folder that each test gets for itself, and Dispose deletes it.
 */
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class LayerPainterTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("layers-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_is_painted_half_as_large_stays_so_and_fits_the_others()
    {
        var (whole, half) = (Paint("body_happy", 1, new SKRect(120, 240, 180, 300)), Paint("body_nearly-happy", 2, new SKRect(180, 240, 240, 360)));

        var place = LayerPainter.FindPlace([whole, half]);
        using var large = SKBitmap.Decode(LayerPainter.Paint([whole], place).File);
        using var small = SKBitmap.Decode(LayerPainter.Paint([half], place).File);

        // The place is the union of both rectangles, x 120 to 240 and y 240 to 360, in the units
        // of the full canvas.
        Assert.Equal((120, 240, 120, 120), (place.x, place.y, place.width, place.height));
        Assert.Equal((120, 120), (large.Width, large.Height));
        Assert.Equal((60, 60), (small.Width, small.Height));
        // One pixel here stands for two of the canvas: 15, 30 is canvas point 150, 300, left of
        // the red that begins at 180, and 45, 30 is 210, 300, inside it.
        Assert.Equal((0, 255), (small.GetPixel(15, 30).Alpha, small.GetPixel(45, 30).Alpha));
    }

    /// <summary>
    /// The rectangle is given in units of the full canvas, and the scale brings it onto the smaller
    /// bitmap.
    /// </summary>
    private string Paint(string name, int smaller, SKRect painted)
    {
        using var bitmap = new SKBitmap(LayerPainter.CanvasWidth / smaller, LayerPainter.CanvasHeight / smaller);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Scale(1f / smaller);
            canvas.DrawRect(painted, new SKPaint { Color = SKColors.Red });
        }
        var path = Path.Combine(_folder, name + ".webp");
        File.WriteAllBytes(path, WebP.Encode(bitmap));
        return path;
    }
}
