using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>
/// Something that is sold: what the player gets, and who sells it. It travels to the store as the purchase's payload and
/// comes back with the store's answer.
/// </summary>
public sealed class PurchaseExecutor
{
    public int diamonds;
    public int keys;
    public int choiceTickets;
    public int haircutTickets;
    public int outfitTickets;
    public int hourPasses;
    public int dayPasses;

    /// <summary>The diamonds of the full piggy bank that comes with the purchase.</summary>
    public int piggyBankDiamonds;

    public PurchasedProductType product;

    /// <summary>What the selling feature needs to know again, such as the id of a book.</summary>
    public string payload = "";

    /// <summary>Drawn at random when the purchase starts, so that no two payloads are alike.</summary>
    public int internalId;

    public int multiplier = 1;
    public OfferId qeltRecommendationsOfferId;
    public OfferWindow qeltRecommendationsOfferWindow;
    public OfferType qeltRecommendationsOfferType;

    /// <summary>The product as the game names it; the store sells it as the price point of its price.</summary>
    public string originalSku = "";

    public float recSysMultiplier;

    /// <summary>Where the purchase was started.</summary>
    public string source = "";

    /// <summary>The product that was paid for; empty until then.</summary>
    public string successPaymentSku = "";

    public bool isSuccessPurchase;

    /// <summary>On whichever device the goods are handed over, they are the same gains.</summary>
    public string GainId => $"purchase {internalId}";

    public PurchaseExecutor Clone() => (PurchaseExecutor)MemberwiseClone();

    /// <summary>The store's product that is bought for this one.</summary>
    public string GetSkuWithMultiplier(IFacade facade)
    {
        if (isSuccessPurchase)
            return successPaymentSku;
        return StoreProducts.TypeOf(originalSku) == QeltBankProductType.Subscription
            ? originalSku
            : facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnNewSku(originalSku);
    }

    public float GetRecSysMultiplier(IFacade facade) =>
        isSuccessPurchase ? recSysMultiplier : facade.GetRecSysMultiplierProxy().Multiplier;

    /// <summary>Lets the purchase bring these items; they come even when an offer has ended meanwhile.</summary>
    public PurchaseExecutor Holding(IEnumerable<PurchaseItemVO> items)
    {
        foreach (var item in items)
        {
            _ = item.type switch
            {
                PurchaseItemVO.Type.Diamonds => diamonds += item.amount,
                PurchaseItemVO.Type.Keys => keys += item.amount,
                PurchaseItemVO.Type.OutfitTickets => outfitTickets += item.amount,
                PurchaseItemVO.Type.HaircutTickets => haircutTickets += item.amount,
                PurchaseItemVO.Type.ChoiceTickets => choiceTickets += item.amount,
                PurchaseItemVO.Type.HourPass => hourPasses += item.amount,
                _ => throw new ArgumentException($"A purchase cannot hold {item.type}", nameof(items)),
            };
        }
        return this;
    }

    /// <summary>What the player gets, in the order in which it is shown.</summary>
    public List<PurchaseItemVO> GetItems()
    {
        PurchaseItemVO[] all =
        [
            new(PurchaseItemVO.Type.Diamonds, diamonds),
            new(PurchaseItemVO.Type.Keys, keys),
            new(PurchaseItemVO.Type.ChoiceTickets, choiceTickets),
            new(PurchaseItemVO.Type.OutfitTickets, outfitTickets),
            new(PurchaseItemVO.Type.HaircutTickets, haircutTickets),
            new(PurchaseItemVO.Type.HourPass, hourPasses),
        ];
        return [.. all.Where(item => item.amount > 0)];
    }
}
