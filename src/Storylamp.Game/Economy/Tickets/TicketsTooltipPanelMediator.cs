/*
 * Answers ShowTicketsTooltip by reading the current ticket counts, writing them into the tooltip
 * and opening it at the control sent along, which for the top bar is its ticket counter.
 */
using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Shows the player's tickets beside the control that is the notification's body.</summary>
public sealed class TicketsTooltipPanelMediator : UITooltipMediator<TicketsTooltipPanel>
{
    public const string Name = "TicketsTooltipPanelMediator";
    public const string ShowTicketsTooltip = "ShowTicketsTooltip";

    public TicketsTooltipPanelMediator(TicketsTooltipPanel tooltip, IFacade facade)
        : base(tooltip, Name, facade)
    {
        On<Control>(ShowTicketsTooltip, Show);
    }

    private void Show(Control target)
    {
        // The order must match the panel's tooltipText, since the texts carry no kind: counts of
        // 2, 0 and 5 arrive as "2", "0", "5" for outfits, haircuts and choices.
        EventTicketType[] kinds = [EventTicketType.OutfitTicket, EventTicketType.HairstyleTicket, EventTicketType.ChoiceTicket];
        var tickets = facade.GetEventTicketProxy();
        Tooltip.SetText(kinds.Select(kind => tickets.GetTicketsAmount(kind).ToString(CultureInfo.InvariantCulture)));
        Tooltip.ShowTooltip(target);
    }
}
