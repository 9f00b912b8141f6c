/*
 * Turns the shop's product ids into purchases, card texts and view reports.
 * GetExecutorForSkuOrNull is the common step: taps, UpdateProducts and ReportViews go through it,
 * so what is shown, reported and sold comes from the same lookup. Describe then combines the
 * executor with the A/B test, the sale, the piggy bank and the multipliers. Source has to be set
 * before these calls, because it decides what is stamped on the executors.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Economy;

/// <summary>Knows what the cards of the shop sell and say at the moment, and tells which of them the player has seen.</summary>
internal sealed class ShopCards(IFacade facade, IReadOnlyList<ShopCard> cards)
{
    /// <summary>
    /// Holds the JSON of executors already reported, not their skus, so a product whose offer has
    /// changed counts as new.
    /// </summary>
    private readonly HashSet<string> _reportedViews = [];

    private ShopV2AbTest Marks => facade.GetABTestsProxy().Get<ShopV2AbTest>();

    /// <summary>Where a purchase that starts here was begun.</summary>
    public string Source { get; set; } = IShopWindow.Regular;

    public ShopCard? Find(string productId) => cards.FirstOrDefault(card => card.bundleId == productId);

    public void Select(ShopCard? selected)
    {
        foreach (var card in cards)
            card.SetSelected(card == selected);
    }

    /// <summary>What the player buys with this product, here and now.</summary>
    public PurchaseExecutor? GetExecutorForSkuOrNull(string sku)
    {
        var executor = facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(sku, canUseMultiplier: true);
        if (executor == null)
            return null;
        SetPurchaseExecutorPlace(executor);
        // A purchase counts as an offer when a multiplier above 1 applies or the piggy bank is
        // available with it.
        executor.qeltRecommendationsOfferType =
            executor.multiplier > 1 || facade.GetPiggyBankProxy().PiggyBankPurchaseAvailable(sku) ? OfferType.Offer : OfferType.Product;
        return executor;
    }

    public void SetPurchaseExecutorPlace(PurchaseExecutor executor)
    {
        executor.qeltRecommendationsOfferWindow = OfferWindow.Shop;
        executor.source = Source == IShopWindow.LobbyIcon ? IShopWindow.LobbyIcon : IShopWindow.Regular;
    }

    public void UpdateProducts()
    {
        foreach (var card in cards)
        {
            // A product without an executor leaves its card as it was.
            if (GetExecutorForSkuOrNull(card.bundleId) is { } executor)
                card.Show(Describe(card.bundleId, executor));
        }
    }

    /// <summary>Tells the recommendation service what the player sees.</summary>
    public void ReportViews(bool onlyChanged)
    {
        if (!onlyChanged)
            _reportedViews.Clear();
        foreach (var executor in cards.Select(card => GetExecutorForSkuOrNull(card.bundleId)).OfType<PurchaseExecutor>())
        {
            if (_reportedViews.Add(executor.ToJson()))
                facade.ReportOffer(ActionType.View, executor);
        }
    }

    private ShopCardState Describe(string sku, PurchaseExecutor executor)
    {
        var amount = Math.Max(executor.keys, executor.diamonds);
        var isOnSale = facade.GetSale3xProxy().IsSaleProduct(sku);
        var isPopular = Marks.IsPopular(sku);
        var isDiscounted = Marks.IsDiscounted(sku);
        // A popular pack starts with nothing crossed out, and for others the A/B test's amount
        // goes before the sale's.
        var crossed = isPopular ? 0 : isDiscounted ? Marks.GetCrossedAmount(sku) : isOnSale ? facade.GetSale3xProxy().GetNormalAmount(sku) : 0;
        // A multiplier fills an empty crossed amount and replaces that of a discounted pack, but a
        // sale's normal amount stays. With 240 diamonds and a multiplier of 2, 120 is crossed out.
        if (executor.multiplier > 1 && (crossed == 0 || isDiscounted))
            crossed = amount / executor.multiplier;
        // The multipliers compound: 2 during a sale is formatted as 6.
        return new ShopCardState
        {
            Amount = amount,
            Kind = executor.keys > 0 ? PurchaseItemVO.Type.Keys : PurchaseItemVO.Type.Diamonds,
            CrossedAmount = crossed,
            IsPopular = isPopular,
            IsDiscounted = isDiscounted,
            IsOnSale = isOnSale,
            HasPiggyBank = facade.GetPiggyBankProxy().PiggyBankPurchaseAvailable(sku),
            Multiplier = facade.GetPurchaseMultiplierProxy().GetFormattedMultiplier(executor.multiplier * (isOnSale ? 3 : 1)),
            Price = facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(sku),
        };
    }
}
