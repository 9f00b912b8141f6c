using Storylamp.Game.Analytics;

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
    public PurchasedProductType product;

    /// <summary>What the selling feature needs to know again, such as the id of a book.</summary>
    public string payload = "";

    /// <summary>Drawn at random when the purchase starts, so that no two payloads are alike.</summary>
    public int internalId;

    public int multiplier = 1;
    public OfferId qeltRecommendationsOfferId;
    public OfferWindow qeltRecommendationsOfferWindow;
    public OfferType qeltRecommendationsOfferType;
    public string originalSku = "";
    public float recSysMultiplier;
    public string source = "";

    /// <summary>The product that was paid for; empty until then.</summary>
    public string successPaymentSku = "";

    public bool isSuccessPurchase;
}
