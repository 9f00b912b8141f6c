/*
 * Animates the closet window: it fades the window, moves the heroine's preview between looks, and
 * times the confirm sparkles. A change of look is a loop: SetSomethingWithAnimation stores the
 * wish in one slot, ChangeNext takes it out, ComeIn draws it, and ChangeNext runs again until the
 * slot is empty. Show and Hide both begin with Stop, which drops a running change and empties the
 * slot, so a look that has to come in must be requested after Show.
 */
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>How the closet comes and goes, and how the heroine changes: she leaves to one side and comes back from the other.</summary>
internal sealed class CommonClosetAnimationBehaviour(LookClosetWindow window)
{
    private const double WindowFadeDuration = 0.25;
    private const double FullbodyFadeDuration = 0.2;
    private const double IconDuration = 0.2;
    private const double IconFadeDelay = 0.05;
    private const double ConfirmDuration = 0.5;
    private const int ConfirmSparkles = 46;
    private const double Aside = 260;

    /// <summary>
    /// Target of the confirm timer alone, so that Stop, which kills the tweens of the window and
    /// the preview, leaves that callback running.
    /// </summary>
    private readonly object _effect = new();
    private AnimationQueueInfo? _animationInQueue;
    private bool _isChanging;
    private bool _isHiding;
    private bool _isPlayingParticles;

    private Tweener tweens => window.Tweens();

    public void Show()
    {
        Stop();
        if (!window.IsVisible)
            window.Opacity = 0;
        window.IsVisible = window.IsHitTestVisible = true;
        tweens.FadeTo(window, 1, WindowFadeDuration);
        var delay = 0.0;
        foreach (var icon in window.activeIcons)
        {
            Pose.Of(icon).Scale = 0;
            // Each icon starts 0.05 after the one before: the third waits 0.1 and has its full
            // size at 0.3.
            tweens.ScaleTo(icon, 1, IconDuration).After(delay);
            delay += IconFadeDelay;
        }
    }

    public void Hide(Action? onComplete)
    {
        Stop();
        _isHiding = true;
        window.IsHitTestVisible = false;
        tweens.MoveXTo(window.Preview, Aside, FullbodyFadeDuration);
        tweens.FadeTo(window.Preview, 0, FullbodyFadeDuration);
        // The window waits until the heroine has left: it fades from 0.2 to 0.45, and only then
        // does the callback run.
        tweens.FadeTo(window, 0, WindowFadeDuration).After(FullbodyFadeDuration).OnComplete(() =>
        {
            _isHiding = window.IsVisible = window.Preview.IsVisible = false;
            onComplete?.Invoke();
        });
    }

    /// <summary>Lets the heroine change. While she does, only the latest wish is remembered.</summary>
    /// <param name="assign">Draws the new look.</param>
    /// <param name="final">Runs when she stands there in it.</param>
    public void SetSomethingWithAnimation(Action assign, Action final)
    {
        // Overwrites a wish that waits: with A on its way and B waiting, C replaces B and follows
        // A.
        _animationInQueue = new AnimationQueueInfo(assign, final);
        if (!_isChanging && !_isHiding)
            ChangeNext();
    }

    public void PlayConfirmEffect(Action onComplete)
    {
        if (_isPlayingParticles)
            return;
        _isPlayingParticles = true;
        window.ConfirmSparkles.Burst(ConfirmSparkles);
        tweens.Call(ConfirmDuration, () =>
        {
            _isPlayingParticles = false;
            onComplete();
        }).On(_effect);
    }

    private void ChangeNext()
    {
        _isChanging = _animationInQueue != null;
        if (_animationInQueue is not { } change)
            return;
        _animationInQueue = null;
        if (window.Preview.IsVisible)
            MoveTo(Aside, 0).OnComplete(() => ComeIn(change));
        else
            ComeIn(change);
    }

    private void ComeIn(AnimationQueueInfo change)
    {
        window.Preview.IsVisible = true;
        // The clothes are swapped only when she has left or was hidden, so the swap itself is not
        // seen.
        change.AssignCallback();
        (Pose.Of(window.Preview).X, window.Preview.Opacity) = (-Aside, 0);
        MoveTo(0, 1).OnComplete(() =>
        {
            change.FinalAction();
            ChangeNext();
        });
    }

    private ValueTween MoveTo(double x, double opacity)
    {
        tweens.Kill(window.Preview);
        tweens.FadeTo(window.Preview, opacity, FullbodyFadeDuration);
        return tweens.MoveXTo(window.Preview, x, FullbodyFadeDuration).Ease(opacity == 0 ? Ease.InQuad : Ease.OutCubic);
    }

    private void Stop()
    {
        tweens.Kill(window);
        tweens.Kill(window.Preview);
        (_animationInQueue, _isChanging, _isHiding) = (null, false, false);
    }

    private sealed record AnimationQueueInfo(Action AssignCallback, Action FinalAction);
}
