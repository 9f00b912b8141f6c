using Storylamp.Game.Analytics;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>What the windows of the subscription have in common.</summary>
internal static class SubscriptionTexts
{
    /// <summary>The price of a month; empty while the store has not told it.</summary>
    public static string GetMonthlyPrice(IFacade facade) =>
        facade.GetBankItemsProxy().GetProductWithSkuOrNull(StoreProducts.SubscriptionMonthly) is { } product
            ? "#subscription_per_month".ToLocalized(facade).Replace("${price}", product.Price)
            : "";

    /// <summary>Tells analytics that the subscription was offered.</summary>
    public static void ReportView(IFacade facade, OfferWindow source)
    {
        var subscription = facade.GetPremiumSubscriptionProxy();
        if (!subscription.HasActiveSubscription())
            facade.ReportOffer(ActionType.View, subscription.CreatePurchaseExecutor(source));
    }
}
