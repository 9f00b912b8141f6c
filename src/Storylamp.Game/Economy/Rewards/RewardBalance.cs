namespace Storylamp.Game.Economy;

public static class RewardBalance
{
    /// <summary>How much of such a reward the player has now: the number from which, or to which, a counter counts.</summary>
    public static int GetBalance(this IFacade facade, RewardType type) => type switch
    {
        RewardType.Diamonds => facade.GetPlayerMonetaryDataProxy().totalDiamonds,
        RewardType.Keys => facade.GetPlayerMonetaryDataProxy().keys,
        RewardType.OutfitTickets => facade.GetEventTicketProxy().GetTicketsAmount(EventTicketType.OutfitTicket),
        RewardType.HaircutTickets => facade.GetEventTicketProxy().GetTicketsAmount(EventTicketType.HairstyleTicket),
        RewardType.ChoiceTickets => facade.GetEventTicketProxy().GetTicketsAmount(EventTicketType.ChoiceTicket),
        _ => 0,
    };
}
