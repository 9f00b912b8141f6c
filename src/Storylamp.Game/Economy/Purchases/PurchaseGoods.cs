/*
 * Credits a paid executor to the player, for sellers that bring no HandOver of their own. Currency
 * and tickets are booked under one wallet source, one reason and one gain id; then come items,
 * passes and bonuses, and the seller's own OnPaid runs last.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Economy;

/// <summary>Hands over what was bought: currency, tickets and passes, and whatever else the <see cref="Seller"/> owes.</summary>
internal sealed class PurchaseGoods(IFacade facade)
{
    public const string DiamondsPurchased = "DiamondsPurchased";
    public const string KeysPurchased = "KeysPurchased";

    private const AddCurrencyObjectId Reason = AddCurrencyObjectId.Purchase;

    public void HandOver(PurchaseExecutor bought)
    {
        var seller = facade.GetSellersProxy().Find(bought.product);
        // A missing seller does not stop the handover: the goods are still credited, and only a
        // product other than Unknown is logged.
        if (seller == null && bought.product != PurchasedProductType.Unknown)
            Ovrix.LogError($"There's an unknown product type that's not being processed {(int)bought.product}", "PurchaseExecutor");
        // The seller's WalletSource wins over the executor's source; without a seller the source
        // is empty, even if the executor names one.
        var source = seller == null ? "" : seller.WalletSource ?? bought.source;
        var gain = bought.GainId;
        facade.GetPlayerMonetaryDataProxy().AddDiamonds(bought.diamonds, source, Reason, wasPurchased: true, gain);
        facade.GetPlayerMonetaryDataProxy().AddKeys(bought.keys, source, Reason, gain);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.ChoiceTicket, bought.choiceTickets, source, Reason, gain);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.OutfitTicket, bought.outfitTickets, source, Reason, gain);
        facade.GetEventTicketProxy().AddTickets(EventTicketType.HairstyleTicket, bought.haircutTickets, source, Reason, gain);
        foreach (var item in bought.GetItems())
            item.NoteOnce(facade, gain, wasPurchased: true);
        if (bought.hourPasses > 0)
            facade.GetBookPassesStorageProxy().AddInStockPasses(BookPassStorageVO.Type.Hour, bought.hourPasses, Reason, gain);
        foreach (var bonus in facade.GetSellersProxy().Bonuses)
            bonus.OnPaid(bought);
        facade.GetPlayerPlaythroughProgressProxy().SetBoughtSomething();
        seller?.OnPaid?.Invoke(bought);
    }
}
