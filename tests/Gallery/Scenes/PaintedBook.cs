/*
 * Stands in as a loading book with a painted cover: a 1080 by 1920 rectangle, shaded from orange
 * at the top left to violet at the bottom right.
 */
using Avalonia;
using Avalonia.Media;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>A book whose cover needs no file.</summary>
public sealed class PaintedBook : ILoadingBook
{
    /// <summary>
    /// The initialiser runs once for each book, so repeated reads give the same image.
    /// </summary>
    public IImage loadingCover { get; } = new DrawingImage(new GeometryDrawing
    {
        Geometry = new RectangleGeometry(new Rect(0, 0, 1080, 1920)),
        Brush = new LinearGradientBrush
        {
            EndPoint = new RelativePoint(1, 1, RelativeUnit.Relative),
            GradientStops = { new GradientStop(Color.Parse("#F29E6D"), 0), new GradientStop(Color.Parse("#5B3FA8"), 1) },
        },
    });

    public string GetFullId() => "ml1";
}
