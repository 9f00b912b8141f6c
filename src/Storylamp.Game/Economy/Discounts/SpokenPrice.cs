using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Prices for who hears the screen.</summary>
public static class SpokenPrice
{
    /// <summary>What premium content costs the player now: diamonds, one ticket, or nothing with a pass.</summary>
    public static string Of(int discountedPrice, DiscountType? discount, IFacade facade) => discount switch
    {
        DiscountType.OutfitTicket => PurchaseItemVO.Type.OutfitTickets.ToAmount(facade, 1),
        DiscountType.HaircutTicket => PurchaseItemVO.Type.HaircutTickets.ToAmount(facade, 1),
        DiscountType.ChoiceTicket => PurchaseItemVO.Type.ChoiceTickets.ToAmount(facade, 1),
        _ => discountedPrice > 0 ? PurchaseItemVO.Type.Diamonds.ToAmount(facade, discountedPrice) : "",
    };
}
