using Avalonia;

namespace Storylamp.Engine.Controls;

/// <summary>Draws a picture in nine parts, so that its corners keep their size and only its middle is stretched.</summary>
public static class NineSlice
{
    /// <summary>What to take from the picture and where to put it. Borders shrink when the target has no room for them.</summary>
    public static IEnumerable<(Rect From, Rect To)> Parts(Size picture, Thickness border, Size target)
    {
        var fit = Math.Min(1, Math.Min(
            target.Width / Math.Max(1, border.Left + border.Right),
            target.Height / Math.Max(1, border.Top + border.Bottom)));
        double[] fromX = [0, border.Left, picture.Width - border.Right, picture.Width];
        double[] fromY = [0, border.Top, picture.Height - border.Bottom, picture.Height];
        double[] toX = [0, border.Left * fit, target.Width - border.Right * fit, target.Width];
        double[] toY = [0, border.Top * fit, target.Height - border.Bottom * fit, target.Height];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var from = Between(fromX, fromY, column, row);
                var to = Between(toX, toY, column, row);
                if (from is { Width: > 0, Height: > 0 } && to is { Width: > 0, Height: > 0 })
                    yield return (from, to);
            }
        }
    }

    private static Rect Between(double[] x, double[] y, int column, int row) =>
        new(new Point(x[column], y[row]), new Point(x[column + 1], y[row + 1]));
}
