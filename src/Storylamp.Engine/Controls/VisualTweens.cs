/*
 * Makes tweens that read and write a single number of a visual: its opacity directly, the rest
 * through its Pose. The pose tweens go through Posed, and all of them end in the private On, which
 * ties the tween to the visual. Nothing here stops an earlier tween of the same number, so a
 * caller that replaces one kills it first, as Switch does.
 */
using Avalonia;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>
/// The usual ways to move a visual. Each tween has the visual as its target, so <c>tweens.Kill(visual)</c> stops all of
/// them. None of them asks for a new layout.
/// </summary>
public static class VisualTweens
{
    public static ValueTween FadeTo(this Tweener tweens, Visual visual, double opacity, double duration) =>
        On(tweens.To(() => visual.Opacity, value => visual.Opacity = value, opacity, duration), visual);

    public static ValueTween ScaleTo(this Tweener tweens, Visual visual, double scale, double duration) =>
        Posed(tweens, visual, pose => pose.Scale, (pose, value) => pose.Scale = value, scale, duration);

    public static ValueTween ScaleYTo(this Tweener tweens, Visual visual, double scale, double duration) =>
        Posed(tweens, visual, pose => pose.ScaleY, (pose, value) => pose.ScaleY = value, scale, duration);

    public static ValueTween MoveXTo(this Tweener tweens, Visual visual, double x, double duration) =>
        Posed(tweens, visual, pose => pose.X, (pose, value) => pose.X = value, x, duration);

    public static ValueTween MoveYTo(this Tweener tweens, Visual visual, double y, double duration) =>
        Posed(tweens, visual, pose => pose.Y, (pose, value) => pose.Y = value, y, duration);

    public static ValueTween TurnTo(this Tweener tweens, Visual visual, double angle, double duration) =>
        Posed(tweens, visual, pose => pose.Angle, (pose, value) => pose.Angle = value, angle, duration);

    private static ValueTween Posed(
        Tweener tweens, Visual visual, Func<Pose, double> get, Action<Pose, double> set, double to, double duration)
    {
        // The pose is looked up once, when the tween is made; reading and writing then use this
        // same one.
        var pose = Pose.Of(visual);
        return On(tweens.To(() => get(pose), value => set(pose, value), to, duration), visual);
    }

    /// <summary>
    /// Hands back the tween itself as a ValueTween, so that callers can go on chaining on it.
    /// </summary>
    private static ValueTween On(ValueTween tween, Visual visual)
    {
        tween.On(visual);
        return tween;
    }
}
