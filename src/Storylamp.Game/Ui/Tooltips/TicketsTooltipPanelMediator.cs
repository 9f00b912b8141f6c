/*
 * Answers its one notification by writing three ticket amounts into the tooltip's labels and
 * showing it at the control in the body.
 */
using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Ui;

/// <summary>Shows the player's tickets beside the control that is the notification's body.</summary>
public sealed class TicketsTooltipPanelMediator(TicketsTooltipPanel tooltip, IFacade facade)
    : UITooltipMediator<TicketsTooltipPanel>(tooltip, Name, facade)
{
    public const string Name = "TicketsTooltipPanelMediator";
    public const string ShowTicketsTooltip = "ShowTicketsTooltip";

    public override IReadOnlyList<string> ListNotificationInterests() => [ShowTicketsTooltip];

    public override void HandleNotification(INotification notification)
    {
        // The order decides which label gets which amount. None is written as "0", which is not
        // empty, so SetText does not move later amounts forward.
        EventTicketType[] kinds = [EventTicketType.OutfitTicket, EventTicketType.HairstyleTicket, EventTicketType.ChoiceTicket];
        var tickets = facade.GetEventTicketProxy();
        Tooltip.SetText(kinds.Select(kind => tickets.GetTicketsAmount(kind).ToString(CultureInfo.InvariantCulture)));
        // The body must be a Control. No layout is given, so the tooltip keeps the side it had
        // last.
        Tooltip.ShowTooltip((Control)notification.body!);
    }
}
