/*
 * Runs a ring countdown that only shows time and reports nothing when it ends. Start fades and
 * scales it in, empties the ring and sets a pulse for later; Stop, called from outside or by the
 * emptied ring, plays the way out and hides it. Both first kill what is running, so they can be
 * called at any moment.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>A countdown that can stand anywhere: a ring that empties, and pulses through the second half of its time.</summary>
public sealed class TimerAnimation : UserControl
{
    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private readonly TimerFillImage _timer = new();
    private readonly object _pulse = new();

    public TimerAnimation()
    {
        Content = _timer;
        (IsVisible, IsHitTestVisible, Opacity, Pose.Of(this).Scale) = (false, false, 0, _settings.timerStartScale);
    }

    private Tweener tweens => this.Tweens();

    /// <param name="duration">In seconds.</param>
    public void Start(double duration)
    {
        Kill();
        (_timer.FillAmount, IsVisible) = (1, true);
        tweens.FadeTo(this, 1, _settings.timerFadeDuration);
        tweens.ScaleTo(this, 1, _settings.timerFadeDuration).Ease(Ease.OutBack);
        // The ring waits for the fade-in, but the pulse counts from Start: with 10 seconds it
        // begins after 5, when the ring has emptied for slightly less.
        tweens.To(() => _timer.FillAmount, share => _timer.FillAmount = share, 0, duration)
            .After(_settings.timerFadeDuration).OnComplete(Stop).On(this);
        var pose = Pose.Of(this);
        tweens.To(() => pose.Scale, scale => pose.Scale = scale, _settings.timerWarningScale, _settings.timerWarningPulseDuration)
            .Ease(Ease.Flash).After(duration / 2).Loop().On(_pulse);
    }

    public void Stop()
    {
        Kill();
        tweens.FadeTo(this, 0, _settings.timerFadeDuration);
        tweens.ScaleTo(this, _settings.timerStartScale, _settings.timerFadeDuration).Ease(Ease.InBack).OnComplete(() => IsVisible = false);
    }

    private void Kill()
    {
        tweens.Kill(this);
        // The pulse loops under its own key, so killing the control's tweens alone would leave it
        // changing the scale.
        tweens.Kill(_pulse);
    }
}
