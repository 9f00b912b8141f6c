using Storylamp.Engine.Controls;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Finds out how the camera shows the face of who speaks in a full picture.</summary>
public static class CloseUp
{
    /// <summary>How large the largest head there is on the stage then.</summary>
    private const double HeadHeight = 640;

    /// <summary>How many times as large people are seen as they are painted. Less is no way to go.</summary>
    private const double LeastMagnified = 1.4;
    private const double MostMagnified = 1.9;

    /// <summary>How far down on the stage the face is, and how much higher or lower at most, so that nobody else is cut in half.</summary>
    private const double FaceHeight = 660;
    private const double Leeway = 140;

    /// <summary>How far a head reaches to each side from the eyes, as a share of its height.</summary>
    private const double HalfHead = 0.5;

    /// <summary>So many units of the picture lie between two places that the camera tries.</summary>
    private const double Step = 20;

    /// <summary>The camera's place; null where faces are near already, or something else must be in sight.</summary>
    public static (double X, double Y, double Size)? Find(BackgroundView view, PaintedFace face)
    {
        var magnified = Math.Min(HeadHeight / view.faces.Max(one => one.height), MostMagnified);
        if (magnified < LeastMagnified || view.keeps.width > 0 || view.size < BackdropView.WholeSize)
            return null;
        var (width, height) = (Stage.Units.Width / magnified, Stage.Units.Height / magnified);
        var least = Math.Max(face.x + (HalfHead * face.height) - width, 0);
        var most = Math.Min(face.x - (HalfHead * face.height), BackgroundView.PictureWidth - width);
        if (least > most)
            return null;
        var places = from x in Between(least, most)
                     from y in Between(face.y - ((FaceHeight + Leeway) / magnified), face.y - ((FaceHeight - Leeway) / magnified))
                     select (X: x, Y: Math.Clamp(y, 0, BackgroundView.PictureHeight - height));
        var (left, top) = places.MinBy(CostOf);
        return BackdropView.CameraFor(left, top, magnified);

        static IEnumerable<double> Between(double from, double to) => Enumerable.Range(0, (int)((to - from) / Step) + 1).Select(step => from + (step * Step));

        // Nobody else is cut in half, and who speaks is not far from the middle.
        double CostOf((double X, double Y) at) =>
            Math.Abs(((face.x - at.X) / width) - 0.5) + (Math.Abs(face.y - at.Y - (FaceHeight / magnified)) / height) + view.faces.Where(one => one != face).Sum(one =>
            {
                var seen = Share(one.x, one.height, at.X, width) * Share(one.y, one.height, at.Y, height);
                return 4 * seen * (1 - seen);
            });

        static double Share(double middle, double size, double from, double room) =>
            Math.Clamp((Math.Min(middle + (HalfHead * size), from + room) - Math.Max(middle - (HalfHead * size), from)) / size, 0, 1);
    }
}
