using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Darkens the stage around a control, with its words beside it, and waits for a tap, which the control gets if it was meant. It
/// follows a control that moves, and gives up on one that goes.
/// </summary>
public sealed class TutorialLayerHint : Decorator
{
    private const double FadeInTime = 0.5;
    private const double FadeOutTime = 0.3;
    private const double PulseTime = 1.5;
    private const double CutoutScale = 1.2;
    private const double Roundness = 36;
    private const double WordsGap = 40;

    /// <summary>How long the control may be hidden, as icons are while they change places.</summary>
    private const double Patience = 0.5;

    private static readonly IBrush Dark = new SolidColorBrush(Color.Parse("#B80A0518"));
    private static readonly IPen Edge = new Pen(new SolidColorBrush(Color.Parse("#FFC966")), 6);

    private Control? _target;
    private bool _isInteractable;
    private double _pulse;
    private double _missing;

    public TutorialLayerHint()
    {
        this.WhenTapped(e =>
        {
            if (_target != null && new Rect(_target.Bounds.Size).Contains(e.GetPosition(_target)))
                TapTarget();
            else
                Leave();
        });
        this.EachFrame(Follow);
    }

    /// <summary>The player has seen it, and the dark is gone.</summary>
    public event Action? onCompleted;

    /// <summary>There is nothing to tap any more.</summary>
    public event Action? onTargetGone;

    public void Show(Control target)
    {
        (_target, _isInteractable, _pulse, _missing) = (target, false, 0, 0);
        this.Tweens().Kill(this);
        this.Tweens().FadeTo(this, 1, FadeInTime).OnComplete(() => _isInteractable = true);
    }

    public void TapTarget()
    {
        if (!_isInteractable || _target is not { } target)
            return;
        Leave();
        if (target is Button button)
            button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        else if (target.TranslatePoint(new Rect(target.Bounds.Size).Center, this) is { } place)
            this.PassClick(place);
    }

    public void Leave()
    {
        if (!_isInteractable)
            return;
        _isInteractable = false;
        this.Tweens().FadeTo(this, 0, FadeOutTime).OnComplete(() =>
        {
            _target = null;
            onCompleted?.Invoke();
        });
    }

    public override void Render(DrawingContext context)
    {
        var stage = new Rect(Bounds.Size);
        // Also takes the taps beside the control.
        context.FillRectangle(Brushes.Transparent, stage);
        if (FindTarget() is not { } control)
            return;
        var scale = 1 + (CutoutScale - 1) * Ease.InOutSine(_pulse);
        var hole = control.Inflate(new Thickness(control.Width * (scale - 1) / 2, control.Height * (scale - 1) / 2));
        context.DrawGeometry(Dark, null, new CombinedGeometry(
            GeometryCombineMode.Exclude, new RectangleGeometry(stage), new RectangleGeometry(hole, Roundness, Roundness)));
        context.DrawRectangle(null, Edge, hole, Roundness, Roundness);
    }

    private Rect? FindTarget() =>
        _target?.TransformToVisual(this) is { } way ? new Rect(_target.Bounds.Size).TransformToAABB(way) : null;

    /// <summary>The words stand on the side that has more room.</summary>
    private void PlaceWords()
    {
        if (Child is not { } words || FindTarget() is not { } control)
            return;
        var isRight = control.Center.X < Bounds.Width / 2;
        var pose = Pose.Of(words);
        pose.X = isRight ? control.Right + WordsGap : control.Left - WordsGap - words.Bounds.Width;
        pose.Y = control.Center.Y - words.Bounds.Height / 2;
    }

    private void Follow(FrameLoop loop)
    {
        if (_target == null)
            return;
        _pulse = (_pulse + loop.UnscaledDeltaTime / PulseTime) % 1;
        InvalidateVisual();
        PlaceWords();
        _missing = _target is { IsEffectivelyVisible: true } && _target.IsAttachedToVisualTree() ? 0 : _missing + loop.UnscaledDeltaTime;
        if (_missing < Patience)
            return;
        _target = null;
        this.Tweens().Kill(this);
        onTargetGone?.Invoke();
    }
}
