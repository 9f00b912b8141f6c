/*
 * Draws the foil as vectors on a card of 820 by 436 units: a gradient first, then 45 stars, all
 * clipped to the card. The one brush is made when the class is initialised and shared from then
 * on; it stretches to whatever area it paints, without keeping the proportions.
 */
using Avalonia;
using Avalonia.Media;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What lies over a gift: golden foil with a sheen across it and little stars in it.</summary>
internal static class ScratchFoil
{
    private static readonly Rect Card = new(0, 0, 820, 436);
    private static readonly Geometry Star = Geometry.Parse("M0,-12 C1,-3 3,-1 12,0 C3,1 1,3 0,12 C-1,3 -3,1 -12,0 C-3,-1 -1,-3 0,-12 Z");

    /// <summary>
    /// Static initialisers run in the order of the text, and Make reads Card and Star, so this has
    /// to stay below them.
    /// </summary>
    public static IBrush Brush { get; } = Make();

    private static DrawingBrush Make()
    {
        var drawing = new DrawingGroup
        {
            ClipGeometry = new RectangleGeometry(Card),
            Children = { new GeometryDrawing { Brush = Gold(), Geometry = new RectangleGeometry(Card) } },
        };
        var light = new SolidColorBrush(Color.Parse("#73FFF8E6"));
        for (var row = 0; row < 5; row++)
        {
            for (var column = 0; column < 9; column++)
            {
                // Scaling comes first, so the shift stays in card units. Sizes go round 1, 1.4 and
                // 1.8, and odd rows sit 40 to the right: row 1, column 8 lands at x = 826, where
                // the clip leaves only the star's left tip.
                var place = Matrix.CreateScale(1 + (row + column) % 3 * 0.4, 1 + (row + column) % 3 * 0.4)
                    * Matrix.CreateTranslation(50 + column * 92 + row % 2 * 40, 46 + row * 86);
                drawing.Children.Add(new DrawingGroup
                {
                    Transform = new MatrixTransform(place),
                    Children = { new GeometryDrawing { Brush = light, Geometry = Star } },
                });
            }
        }
        return new DrawingBrush(drawing) { SourceRect = new RelativeRect(Card, RelativeUnit.Absolute), Stretch = Stretch.Fill };
    }

    private static LinearGradientBrush Gold() => new()
    {
        StartPoint = new RelativePoint(0, 0, RelativeUnit.Relative),
        EndPoint = new RelativePoint(1, 1, RelativeUnit.Relative),
        GradientStops =
        {
            new GradientStop(Color.Parse("#E9A94A"), 0),
            new GradientStop(Color.Parse("#FFD98A"), 0.28),
            new GradientStop(Color.Parse("#FFF0C8"), 0.42),
            new GradientStop(Color.Parse("#F5BE62"), 0.56),
            new GradientStop(Color.Parse("#FFDC94"), 0.78),
            new GradientStop(Color.Parse("#DE9A3C"), 1),
        },
    };
}
