/*
 * Counts the time itself, frame by frame, and uses tweens only for fading and blinking. Count is
 * called on each frame but does nothing while _onComplete is null, so that field also says whether
 * the timer runs. StartAnimation sets it, and InterruptAnimation clears it both on an early stop
 * and when the time is up.
 */
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>A ring that closes round the seconds that are left. They blink towards the end.</summary>
public sealed partial class ChoiceTimerPanelV2 : BaseChoiceTimer
{
    private const double TimeToStartFadeAnimation = 4;
    private const double TimeToStopFadeAnimation = 1;
    private const double FadeDuration = 0.15;
    private const double BlinkDuration = 0.5;

    private Action? _onComplete;
    private double _duration;
    private double _left;
    private bool _isFirstFrame;
    private bool _isBlinking;

    public ChoiceTimerPanelV2()
    {
        InitializeComponent();
        this.EachFrame(Count);
    }

    private Tweener tweens => this.Tweens();

    public override void Show()
    {
        base.Show();
        tweens.Kill(this);
        Opacity = 0;
        tweens.FadeTo(this, 1, FadeDuration);
    }

    public override void PrepareAnimation()
    {
        Fill.SweepAngle = 360;
        TimerText.Opacity = 1;
    }

    public override void StartAnimation(double duration, Action onComplete)
    {
        (_duration, _left, _onComplete) = (duration, duration, onComplete);
        (_isFirstFrame, _isBlinking) = (true, false);
    }

    public override void InterruptAnimation()
    {
        _onComplete = null;
        StopBlinking();
        Hide();
    }

    private void Count(FrameLoop loop)
    {
        if (_onComplete is not { } onComplete)
            return;
        // The first frame only draws the full time; its DeltaTime is not taken off.
        if (!_isFirstFrame && !IsPaused)
            _left -= loop.DeltaTime;
        _isFirstFrame = false;
        if (_left < 0)
        {
            // Cleared before the callback runs, so a timer that the callback starts anew is not
            // wiped out afterwards. The local onComplete keeps the action.
            InterruptAnimation();
            onComplete();
            return;
        }
        // Blinking lasts from under 4 seconds down to 1. _isBlinking stays true after it stops,
        // until the next StartAnimation.
        if (_left < TimeToStopFadeAnimation)
            StopBlinking();
        else if (_left < TimeToStartFadeAnimation && !_isBlinking)
            StartBlinking();
        // Rounded down, so 3.7 seconds show as 3 and the last second as 0.
        TimerText.Text = $"{Math.Floor(_left)}";
        Fill.SweepAngle = 360 * _left / _duration;
    }

    private void StartBlinking()
    {
        _isBlinking = true;
        tweens.FadeTo(TimerText, 0, BlinkDuration).Yoyo();
    }

    private void StopBlinking()
    {
        tweens.Kill(TimerText);
        TimerText.Opacity = 1;
    }
}
