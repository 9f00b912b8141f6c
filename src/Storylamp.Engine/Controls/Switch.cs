/*
 * Slides the template's PART_Circle along its parent. Layout works out how far the knob can go and
 * puts it in place at once, while a change of IsChecked tweens it there.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Storylamp.Engine.Controls;

/// <summary>A switch whose knob slides between two places.</summary>
public sealed class Switch : ToggleButton
{
    public const double SwitchDuration = 0.2;

    private Control? _circle;
    private double _way;

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        _circle = e.NameScope.Find<Control>("PART_Circle");
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        if (_circle?.Parent is not Control track)
            return size;
        // A track 100 wide, with a knob of 40 and margins of 5 on both sides, leaves a way of 50.
        var way = track.Bounds.Width - _circle.Bounds.Width - _circle.Margin.Left - _circle.Margin.Right;
        // Placing the knob in each layout pass would make it jump to its end in the middle of a
        // slide.
        if (way == _way)
            return size;
        _way = way;
        Pose.Of(_circle).X = Target;
        return size;
    }

    private double Target => IsChecked == true ? _way : 0;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != IsCheckedProperty || _circle == null || Motion.GetTweens(this) is not { } tweens)
            return;
        tweens.Kill(_circle);
        tweens.MoveXTo(_circle, Target, SwitchDuration).Unscaled();
    }
}
