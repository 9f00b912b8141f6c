/*
 * Moves and fades one panel of the end-of-chapter screen with tweens on the panel itself. FadeIn,
 * FadeInWithoutAnimation and FadeOut start with Begin, which kills what still runs and sets a
 * full, visible pose, so one movement can cut into another. The tweens then change only position
 * or opacity from there.
 */
using Avalonia;
using Avalonia.Rendering;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A panel at the end of a chapter: it rises into place and fades away. The gaps in it belong to it.</summary>
public sealed class EndChapterClosableWindow : ClosableWindow, ICustomHitTest
{
    public const double FadeTime = 0.4;

    private const double RiseDistance = 1500;

    public EndChapterClosableWindow() => IsVisible = false;

    public bool HitTest(Point point) => true;

    public override void FadeInWithoutAnimation() => Begin(0);

    public override void FadeIn(Action? onComplete)
    {
        Begin(RiseDistance);
        // Must follow Begin, which switches hit testing on; taps count again only when the panel
        // has arrived.
        IsHitTestVisible = false;
        this.Tweens().MoveYTo(this, 0, FadeTime).Ease(Ease.InOutSine).Unscaled().OnComplete(() =>
        {
            onComplete?.Invoke();
            IsHitTestVisible = true;
        });
    }

    public override void FadeOut(bool isInstant, Action? onComplete)
    {
        Begin(0);
        IsHitTestVisible = false;
        this.Tweens().FadeTo(this, 0, isInstant ? 0 : FadeTime).Unscaled().OnComplete(() =>
        {
            IsVisible = false;
            onComplete?.Invoke();
        });
    }

    private void Begin(double y)
    {
        this.Tweens().Kill(this);
        (IsVisible, IsHitTestVisible, Opacity, Pose.Of(this).Y) = (true, true, 1, y);
    }
}
