using Storylamp.Game.Analytics;

namespace Storylamp.Game.Economy;

public static class PurchaseItemVOExtensions
{
    /// <summary>
    /// Gives the player the item and tells whether it was added, so that only that is shown as gained. The caller asks for
    /// the synchronisation.
    /// </summary>
    public static bool ClaimReward(this PurchaseItemVO item, IFacade facade, string source, AddCurrencyObjectId reason)
    {
        if (!item.CanBeGiven())
        {
            Ovrix.LogError($"Not implemented for currency type {item.type} ({item.amount})");
            return false;
        }
        switch (item.type)
        {
            case PurchaseItemVO.Type.Diamonds:
                facade.GetPlayerMonetaryDataProxy().AddDiamonds(item.amount, source, reason);
                break;
            case PurchaseItemVO.Type.Keys:
                facade.GetPlayerMonetaryDataProxy().AddKeys(item.amount, source, reason);
                break;
            case PurchaseItemVO.Type.HourPass:
                facade.GetBookPassesStorageProxy().AddInStockPasses(BookPassStorageVO.Type.Hour, item.amount, reason);
                break;
            default:
                facade.GetEventTicketProxy().AddTickets(TicketOf(item.type), item.amount, source, reason);
                break;
        }
        return true;
    }

    private static EventTicketType TicketOf(PurchaseItemVO.Type type) => type switch
    {
        PurchaseItemVO.Type.OutfitTickets => EventTicketType.OutfitTicket,
        PurchaseItemVO.Type.HaircutTickets => EventTicketType.HairstyleTicket,
        _ => EventTicketType.ChoiceTicket,
    };
}
