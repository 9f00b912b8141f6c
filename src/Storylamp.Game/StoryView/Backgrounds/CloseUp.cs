using Storylamp.Engine.Controls;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Finds out how the camera shows the face of who speaks in a full picture.</summary>
public static class CloseUp
{
    /// <summary>How large the largest head there is on the stage then.</summary>
    private const double HeadHeight = 640;

    /// <summary>How many times as large people are seen as they are painted. A cut to less would look like a slip.</summary>
    private const double LeastMagnified = 1.5;
    private const double MostMagnified = 1.9;

    /// <summary>How high on the stage the face is.</summary>
    private const double FaceHeight = 660;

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
        var x = Enumerable.Range(0, (int)((most - least) / Step) + 1).Select(step => least + (step * Step)).MinBy(CostOf);
        return BackdropView.CameraFor(x, Math.Clamp(face.y - (FaceHeight / magnified), 0, BackgroundView.PictureHeight - height), magnified);

        // Nobody else is cut in half, and who speaks is not far from the middle.
        double CostOf(double left) => Math.Abs(((face.x - left) / width) - 0.5) + view.faces.Where(one => one != face).Sum(one =>
        {
            var from = one.x - (HalfHead * one.height);
            var seen = Math.Clamp((Math.Min(from + one.height, left + width) - Math.Max(from, left)) / one.height, 0, 1);
            return 4 * seen * (1 - seen);
        });
    }
}
