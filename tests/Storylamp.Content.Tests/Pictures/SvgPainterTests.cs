using System.Text;
using SkiaSharp;
using Storylamp.Content.Pictures;

namespace Storylamp.Content.Tests.Pictures;

public sealed class SvgPainterTests
{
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
}
