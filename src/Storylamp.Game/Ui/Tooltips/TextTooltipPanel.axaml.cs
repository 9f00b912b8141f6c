/*
 * Offers four labels, in order, to UITooltip.SetText, which fills them from the front and hides
 * those left over.
 */
using Avalonia.Controls;

namespace Storylamp.Game.Ui;

[WindowTemplate("UITooltipText")]
public sealed partial class TextTooltipPanel : UITooltip
{
    public TextTooltipPanel()
    {
        InitializeComponent();
        // The labels are only there once InitializeComponent has run.
        tooltipText = [First, Second, Third, Fourth];
    }

    protected override IReadOnlyList<TextBlock> tooltipText { get; }

    public override IMediator GetMediator(IFacade facade) => new TextTooltipPanelMediator(this, facade);
}
