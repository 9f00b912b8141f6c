/*
 * Draws the countdown entirely with tweens: one sequence changes the shared brush and shortens the
 * bar, and its completion reports that the time is up. PrepareAnimation resets bar and colour,
 * Show fades the panel in, and StartAnimation runs the sequence. The sequence is bound to
 * _progress, while the fade runs on the panel itself, so either can be stopped without the other.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>A bar that shortens and goes from blue over green and yellow to red.</summary>
public sealed class ChoiceTimerPanel : BaseChoiceTimer
{
    private const double FadeDuration = 0.15;

    private static readonly Color Blue = Color.FromRgb(48, 194, 255);
    private static readonly Color Green = Color.FromRgb(41, 255, 115);
    private static readonly Color Yellow = Color.FromRgb(255, 222, 59);
    private static readonly Color Red = Color.FromRgb(255, 64, 64);

    private readonly SolidColorBrush _color = new(Blue);
    private readonly Border _progress;

    public ChoiceTimerPanel()
    {
        _progress = new Border { Background = _color, CornerRadius = new CornerRadius(8), RenderTransformOrigin = RelativePoint.TopLeft };
        Height = 36;
        Content = new Border
        {
            Height = 16,
            CornerRadius = new CornerRadius(8),
            ClipToBounds = true,
            VerticalAlignment = VerticalAlignment.Center,
            Background = new SolidColorBrush(Colors.Black, 0.5),
            Child = _progress,
        };
    }

    private Tweener tweens => this.Tweens();

    public override void Show()
    {
        base.Show();
        Opacity = 0;
        tweens.FadeTo(this, 1, FadeDuration);
    }

    public override void PrepareAnimation()
    {
        Pose.Of(_progress).ScaleX = 1;
        _color.Color = Blue;
    }

    public override void StartAnimation(double duration, Action onComplete)
    {
        // The three colour steps follow one another and add up to the whole duration: of 8
        // seconds, 4 go to green, 2 to yellow and 2 to red.
        var countdown = tweens.Sequence();
        countdown.Append(ColorTo(Blue, Green, duration * 0.5));
        countdown.Append(ColorTo(Green, Yellow, duration * 0.25));
        countdown.Append(ColorTo(Yellow, Red, duration * 0.25));
        // Inserted at 0, the shortening runs beside the colours instead of after them.
        countdown.Insert(0, tweens.Between(1, 0, duration, share => Pose.Of(_progress).ScaleX = share).Ease(Ease.Linear));
        countdown.OnComplete(() =>
        {
            onComplete();
            Hide();
        }).While(() => !IsPaused).On(_progress);
    }

    public override void InterruptAnimation()
    {
        // The key must be the one given to On in StartAnimation, or the countdown would run on and
        // still call onComplete.
        tweens.Kill(_progress);
        Hide();
    }

    private ValueTween ColorTo(Color from, Color to, double duration) => tweens.Between(0, 1, duration, share =>
        _color.Color = Color.FromRgb(Mix(from.R, to.R, share), Mix(from.G, to.G, share), Mix(from.B, to.B, share))).Ease(Ease.Linear);

    /// <summary>
    /// The difference is an int, so it may be negative: halfway from 48 to 41 gives 44.5, cut to
    /// 44.
    /// </summary>
    private static byte Mix(byte from, byte to, double share) => (byte)(from + (to - from) * share);
}
