using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Ui;

/// <summary>
/// Explains an element of the stage: a bubble beside it, with whatever the view's content is. A tap anywhere closes it.
/// </summary>
public abstract class UITooltip : UIWindow
{
    /// <summary>The least distance of the bubble from the stage's sides.</summary>
    private const double SideGap = 32;

    private Panel? _root;
    private Control? _bubble;
    private Control? _arrow;
    private TooltipLayout _layout = TooltipLayout.Down;

    protected UITooltip() => this.WhenTapped(OnPointerClick);

    /// <summary>Whether the tap that closes the tooltip also reaches what lies under it.</summary>
    public bool passClickEventFurther { get; set; }

    public double fadeTime { get; set; } = 0.2;

    public double scaleTime { get; set; } = 0.3;

    protected override Type StyleKeyOverride => typeof(UITooltip);

    /// <summary>The labels, in order.</summary>
    protected abstract IReadOnlyList<TextBlock> tooltipText { get; }

    /// <summary>Fills the labels with the texts that are not empty; labels that are left over are hidden.</summary>
    public void SetText(IEnumerable<string?> texts)
    {
        var filled = texts.Where(text => !string.IsNullOrEmpty(text)).ToList();
        for (var i = 0; i < tooltipText.Count; i++)
        {
            tooltipText[i].IsVisible = i < filled.Count;
            tooltipText[i].SetText(i < filled.Count ? filled[i] : "");
        }
    }

    public override bool Confirm()
    {
        Hide();
        return true;
    }

    public override void GoBack() => Hide();

    public void ShowTooltip(Control target, TooltipLayout layout = TooltipLayout.None)
    {
        if (layout != TooltipLayout.None)
            _layout = layout;
        var tweens = this.Tweens();
        tweens.Kill(this);
        IsVisible = true;
        IsHitTestVisible = true;
        this.PutOnTop();
        UpdateLayout();
        Place(target);
        Opacity = 0;
        tweens.FadeTo(this, 1, fadeTime);
        tweens.Kill(_root!);
        Pose.Of(_root!).Scale = 0;
        tweens.ScaleTo(_root!, 1, scaleTime).Ease(Ease.OutBack);
    }

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        _root = e.NameScope.Get<Panel>("PART_Root");
        _bubble = e.NameScope.Get<Control>("PART_Bubble");
        _arrow = e.NameScope.Get<Control>("PART_Arrow");
    }

    /// <summary>Puts the arrow's tip at the middle of the target's edge, and the bubble where the stage has room for it.</summary>
    private void Place(Control target)
    {
        var corner = target.TranslatePoint(default, this) ?? default;
        var isUp = _layout == TooltipLayout.Up;
        var tip = new Point(corner.X + target.Bounds.Width / 2, isUp ? corner.Y : corner.Y + target.Bounds.Height);
        var size = _bubble!.DesiredSize;
        var arrow = _arrow!.DesiredSize;
        var x = Math.Clamp(tip.X - size.Width / 2, SideGap, Math.Max(SideGap, Bounds.Width - size.Width - SideGap));
        Pose.Of(_bubble).X = x;
        Pose.Of(_bubble).Y = isUp ? tip.Y - arrow.Height - size.Height : tip.Y + arrow.Height;
        Pose.Of(_arrow).X = tip.X - arrow.Width / 2;
        Pose.Of(_arrow).Y = isUp ? tip.Y - arrow.Height - 1 : tip.Y + 1;
        Pose.Of(_arrow).ScaleY = isUp ? -1 : 1;
        _root!.RenderTransformOrigin = new RelativePoint(tip, RelativeUnit.Absolute);
    }

    private void OnPointerClick(PointerEventArgs e)
    {
        var place = e.GetPosition(this);
        Hide();
        if (passClickEventFurther)
            this.PassClick(place);
    }

    private void Hide()
    {
        var tweens = this.Tweens();
        IsHitTestVisible = false;
        tweens.Kill(this);
        tweens.Kill(_root!);
        tweens.ScaleTo(_root!, 0, scaleTime).Ease(Ease.InBack);
        tweens.FadeTo(this, 0, fadeTime).OnComplete(() => IsVisible = false);
    }
}
