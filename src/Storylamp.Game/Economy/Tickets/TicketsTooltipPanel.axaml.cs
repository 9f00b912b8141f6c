/*
 * Gives the tooltip its three text blocks, which TicketsTooltipPanelMediator fills by position.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Tells how many tickets of each kind the player has.</summary>
[WindowTemplate("UITooltipTickets")]
public sealed partial class TicketsTooltipPanel : UITooltip
{
    public TicketsTooltipPanel()
    {
        InitializeComponent();
        // Comes after InitializeComponent, which creates the blocks, and keeps the order of the
        // kinds in the mediator's Show.
        tooltipText = [Outfits, Haircuts, Choices];
    }

    protected override IReadOnlyList<TextBlock> tooltipText { get; }

    public override IMediator GetMediator(IFacade facade) => new TicketsTooltipPanelMediator(this, facade);
}
