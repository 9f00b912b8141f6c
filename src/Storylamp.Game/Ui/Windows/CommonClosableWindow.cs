using Avalonia;
using Avalonia.Controls;
using Avalonia.LogicalTree;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>
/// The standard way to show and hide a window: a fade with a vertical pop over a dimming shade, or a slide. A new
/// animation replaces a running one, whose callback then never comes. All of it runs in real time.
/// </summary>
public class CommonClosableWindow : ClosableWindow
{
    /// <summary>The id of every fade-out; completing it ends the windows that are caught in one.</summary>
    public const string FadeOutId = "window_fade_out";

    public const double SlideDuration = 0.45;

    private static readonly Vector Left = new(-1, 0);
    private static readonly Vector Right = new(1, 0);

    private Border? _shading;

    public CommonClosableWindow() => IsShaded = true;

    /// <summary>Whether a shade dims what lies behind the window. Windows that fill the screen need none.</summary>
    public bool IsShaded
    {
        get => _shading != null;
        set
        {
            if (value != IsShaded)
                SetShading(value ? new Border { Name = "Shading", Opacity = 0, IsHitTestVisible = false } : null);
        }
    }

    /// <summary>The shade: it also keeps taps from what lies behind.</summary>
    public Border? shading => _shading;

    public SettingsWindowSettings settings { get; set; } = SettingsWindowSettings.Default;

    /// <summary>The control whose size is the distance of a slide-out, in place of the window's own.</summary>
    public Control? customSlidingSizeSource { get; set; }

    /// <summary>Called at the start of every slide-out.</summary>
    public Action? onSlideOutCustom { get; set; }

    public bool ShowingNow => window.IsVisible && IsVisible && canvasGroup is { IsVisible: true, Opacity: > 0.1 };

    /// <summary>Whether the window has begun to close, and only its picture is still there.</summary>
    public bool IsLeaving => !canvasGroup.IsHitTestVisible;

    private Control canvasGroup => Child ?? throw new InvalidOperationException("The window has no content.");

    private Tweener tweens => this.Tweens();

    public override void FadeInWithoutAnimation() => FadeInWithoutAnimation(null);

    public void FadeInWithoutAnimation(Action? onComplete)
    {
        KillCurrentTween();
        Open(opacity: 1, scaleY: 1);
        SetShade(settings.shadingAlpha, catchesInput: true);
        onComplete?.Invoke();
    }

    public override void FadeIn(Action? onComplete)
    {
        KillCurrentTween();
        SetPositionsToPreFadeIn();
        canvasGroup.IsHitTestVisible = true;
        if (_shading != null)
        {
            _shading.IsHitTestVisible = true;
            tweens.FadeTo(_shading, settings.shadingAlpha, settings.shadingDuration).Unscaled();
        }
        tweens.ScaleYTo(canvasGroup, 1, settings.fadeDuration).Ease(Ease.OutBack).Unscaled();
        tweens.FadeTo(canvasGroup, 1, settings.fadeDuration).Unscaled().OnComplete(() => onComplete?.Invoke());
    }

    public virtual void SetPositionsToPreFadeIn()
    {
        Open(opacity: 0, settings.startScaleY);
        SetShade(0, catchesInput: false);
    }

    public override void FadeOut(bool isInstant, Action? onComplete)
    {
        KillCurrentTween();
        canvasGroup.IsHitTestVisible = false;
        if (_shading != null)
            _shading.IsHitTestVisible = false;
        if (isInstant)
        {
            Hide(onComplete);
            return;
        }
        tweens.ScaleTo(canvasGroup, 1.3, settings.fadeDuration).Unscaled().Named(FadeOutId);
        if (_shading != null)
            tweens.FadeTo(_shading, 0, settings.fadeDuration).Unscaled().Named(FadeOutId);
        tweens.FadeTo(canvasGroup, 0, settings.fadeDuration).Unscaled().Named(FadeOutId).OnComplete(() => Hide(onComplete));
    }

    public void SlideIn() => SlideIn(null, Left);

    /// <param name="onComplete">Called when the window has arrived.</param>
    /// <param name="direction">Where the window moves to: (-1, 0) comes in from the right.</param>
    public virtual void SlideIn(Action? onComplete, Vector direction)
    {
        KillCurrentTween();
        Open(opacity: 1, scaleY: 1);
        var pose = Pose.Of(canvasGroup);
        var size = SizeOf(this);
        pose.X = -direction.X * size.Width;
        pose.Y = -direction.Y * size.Height;
        SlideTo(default, onComplete);
    }

    public void SlideInWithoutAnimation()
    {
        KillCurrentTween();
        Open(opacity: 1, scaleY: 1);
    }

    public void SlideOut(bool withAnimation) => SlideOut(null, Right, withAnimation);

    public virtual void SlideOut(Action? onComplete, Vector direction, bool withAnimation)
    {
        KillCurrentTween();
        canvasGroup.IsHitTestVisible = false;
        onSlideOutCustom?.Invoke();
        var size = SizeOf(customSlidingSizeSource ?? this);
        var target = new Vector(direction.X * size.Width, direction.Y * size.Height);
        if (withAnimation)
        {
            SlideTo(target, () => Hide(onComplete), FadeOutId);
            return;
        }
        (Pose.Of(canvasGroup).X, Pose.Of(canvasGroup).Y) = (target.X, target.Y);
        Hide(onComplete);
    }

    public void KillCurrentTween()
    {
        tweens.Kill(canvasGroup);
        if (_shading != null)
            tweens.Kill(_shading);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        _shading?.Measure(availableSize);
        return base.MeasureOverride(availableSize);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        _shading?.Arrange(new Rect(finalSize));
        return base.ArrangeOverride(finalSize);
    }

    // A window that slides in at its first showing has had no layout yet; it fills the stage then.
    private static Size SizeOf(Control control) => control.Bounds.Width > 0 ? control.Bounds.Size : Stage.Units;

    private void SlideTo(Vector target, Action? onComplete, string id = "")
    {
        tweens.MoveYTo(canvasGroup, target.Y, SlideDuration).Ease(Ease.InOutQuart).Unscaled().Named(id);
        tweens.MoveXTo(canvasGroup, target.X, SlideDuration).Ease(Ease.InOutQuart).Unscaled().Named(id)
            .OnComplete(() => onComplete?.Invoke());
    }

    private void Open(double opacity, double scaleY)
    {
        window.IsVisible = canvasGroup.IsVisible = true;
        canvasGroup.IsHitTestVisible = true;
        canvasGroup.Opacity = opacity;
        Pose.Of(canvasGroup).Reset();
        Pose.Of(canvasGroup).ScaleY = scaleY;
        this.FindLogicalAncestorOfType<CommonCanvas>()?.OnOpened(this);
    }

    private void Hide(Action? onComplete)
    {
        window.IsVisible = canvasGroup.IsVisible = false;
        onComplete?.Invoke();
    }

    private void SetShade(double opacity, bool catchesInput)
    {
        if (_shading == null)
            return;
        _shading.Opacity = opacity;
        _shading.IsHitTestVisible = catchesInput;
    }

    private void SetShading(Border? shading)
    {
        if (_shading != null)
        {
            LogicalChildren.Remove(_shading);
            VisualChildren.Remove(_shading);
        }
        _shading = shading;
        if (shading == null)
            return;
        LogicalChildren.Add(shading);
        VisualChildren.Insert(0, shading);
    }
}
