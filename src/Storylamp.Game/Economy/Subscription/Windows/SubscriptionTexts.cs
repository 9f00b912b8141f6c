using Avalonia.Controls;
using Storylamp.Game.Analytics;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>What the windows of the subscription have in common.</summary>
internal static class SubscriptionTexts
{
    /// <summary>The price of a month; empty while the store has not told it.</summary>
    private static string GetMonthlyPrice(IFacade facade) =>
        facade.GetBankItemsProxy().GetProductWithSkuOrNull(StoreProducts.SubscriptionMonthly) is { } product
            ? "#subscription_per_month".ToLocalized(facade).Replace("${price}", product.Price)
            : "";

    /// <summary>Writes what a month costs over the button that subscribes, which says so, too.</summary>
    public static void ShowMonthlyPrice(TextBlock price, Button button, IFacade facade)
    {
        price.SetText(GetMonthlyPrice(facade));
        button.SetSpokenName("#subscription_activate".ToLocalized(facade), GetMonthlyPrice(facade));
    }

    /// <summary>Tells analytics that the subscription was offered.</summary>
    public static void ReportView(IFacade facade, OfferWindow source)
    {
        var subscription = facade.GetPremiumSubscriptionProxy();
        if (!subscription.HasActiveSubscription())
            facade.ReportOffer(ActionType.View, subscription.CreatePurchaseExecutor(source));
    }
}
