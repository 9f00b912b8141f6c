using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>A light that now and then sweeps over a button. Lay it over the button, in the same panel; the light is its child's background.</summary>
public sealed class ActionButtonAnimation : Border
{
    private const double BandWidth = 140;

    private readonly Border _glare;
    private CancellationTokenSource? _hidden;

    public ActionButtonAnimation()
    {
        IsHitTestVisible = false;
        ClipToBounds = true;
        Child = _glare = new Border { Width = BandWidth, HorizontalAlignment = HorizontalAlignment.Left, IsVisible = false };
        Presence.Watch(this, Begin, () => _hidden?.Cancel());
    }

    /// <summary>Seconds that one sweep takes.</summary>
    public double animationTime { get; set; } = 1.1;

    /// <summary>Seconds until the first sweep.</summary>
    public double animationDelay { get; set; } = 2;

    /// <summary>Seconds between two sweeps; each time a little more or less.</summary>
    public double animationCycleTime { get; set; } = 4;

    private static double AboutOne => 0.9 + Random.Shared.NextDouble() * 0.2;

    private void Begin()
    {
        _hidden = new CancellationTokenSource();
        var cancel = _hidden.Token;
        Motion.GetTweens(this)?.Loop.Start(() => SweepAsync(cancel));
    }

    private async Task SweepAsync(CancellationToken cancel)
    {
        var tweens = this.Tweens();
        await tweens.Loop.Seconds(animationDelay, cancel);
        while (!cancel.IsCancellationRequested)
        {
            Pose.Of(_glare).X = -BandWidth;
            _glare.IsVisible = true;
            await tweens.MoveXTo(_glare, Bounds.Width, animationTime * AboutOne).Ease(Ease.InOutSine).Ended;
            _glare.IsVisible = false;
            await tweens.Loop.Seconds(animationCycleTime * AboutOne, cancel);
        }
    }
}
