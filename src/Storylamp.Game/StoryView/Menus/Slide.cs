using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>How the menus over a story come and go.</summary>
internal static class Slide
{
    private const double Duration = 0.3;

    /// <summary>Brings a part of a menu to its place, or moves it away from there by the given distance.</summary>
    public static void SlideVertically(this Control part, bool isIn, double away, bool isAnimated)
    {
        var tweens = part.Tweens();
        var pose = Pose.Of(part);
        tweens.Kill(part);
        part.IsHitTestVisible = isIn;
        part.IsVisible = isIn || isAnimated;
        if (!isAnimated)
            pose.Y = isIn ? 0 : away;
        else
            tweens.MoveYTo(part, isIn ? 0 : away, Duration).Ease(Ease.InOutSine).OnComplete(() => part.IsVisible = isIn);
    }
}
