using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>A panel under its title, which a tap opens and closes, also while the game's time stands still.</summary>
public sealed partial class CollapsableDebugPanel : UserControl
{
    private const double FadeSeconds = 0.1;
    private const double SizeSeconds = 0.3;

    private bool _isExpanded;

    public CollapsableDebugPanel(DebugPanel panel)
    {
        InitializeComponent();
        TitleText.Text = panel.title;
        PanelContent.Child = panel;
        PanelBody.IsVisible = false;
        PanelContent.Opacity = 0;
        ButtonId.SetId(this, panel.title);
        ToggleButton.SetSpokenName(panel.title);
        ToggleButton.Click += (_, _) => Toggle();
    }

    public string title => TitleText.Text!;

    public void Toggle()
    {
        _isExpanded = !_isExpanded;
        var from = PanelBody.IsVisible ? PanelBody.Bounds.Height : 0;
        PanelBody.IsVisible = true;
        PanelBody.IsHitTestVisible = _isExpanded;
        PanelBody.Height = from;
        var tweens = this.Tweens();
        tweens.Kill(Arrow);
        tweens.Kill(PanelContent);
        tweens.Kill(PanelBody);
        tweens.TurnTo(Arrow, _isExpanded ? 180 : 0, FadeSeconds).Unscaled();
        tweens.FadeTo(PanelContent, _isExpanded ? 1 : 0, FadeSeconds).Unscaled();
        tweens.To(() => PanelBody.Height, height => PanelBody.Height = height, _isExpanded ? HeightOfContent() : 0, SizeSeconds)
            .On(PanelBody).Unscaled().OnComplete(Settle);
    }

    private double HeightOfContent()
    {
        PanelContent.Measure(new Avalonia.Size(Bounds.Width, double.PositiveInfinity));
        return PanelContent.DesiredSize.Height;
    }

    /// <summary>An open panel is as high as what stands in it; a closed one is not there at all.</summary>
    private void Settle()
    {
        PanelBody.Height = double.NaN;
        PanelBody.IsVisible = _isExpanded;
    }
}
