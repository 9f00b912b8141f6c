/*
 * Reports the store's purchases and the game's revenue, from shop and web view purchases, top-ups
 * and ads. Successes and failures in the shop share the event "IAPTransaction" and the pairs built
 * by Describe; transaction_Result tells them apart. Money also goes out as direct events, where
 * "revenue_gained" gathers purchases and ads under one name and a second event says what kind it
 * was. A success is told first to the social network, then to analytics, and has to be handled
 * before the purchase is recorded.
 */
using System.Globalization;
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>The store, and what the game earns.</summary>
internal sealed class PurchaseEvents : EventTable
{
    private const TypicalParameters Buyer = Player | PaymentGroupBeforeTransaction;
    private const string AdPlatform = "ironSource";
    private const string Dollars = "USD";
    /// <summary>
    /// Micros in one unit of a currency: 4,990,000 stand for 4.99.
    /// </summary>
    private const long Micros = 1_000_000;

    public PurchaseEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(UIShopWindowMediator.AnalyticsStoreOpened, "store_opened", () => [("source", facade.GetUIShopWindowMediator().storeOpenedSource)]);
        Event<PurchaseExecutor>(InitializePaymentCommand.AnalyticsStoreItemClick, "store_item_clicked", DescribeItem);
        Special<QeltBankPurchaseResult>(QeltController.PurchaseSuccess, ReportSuccess);
        // A cancelled purchase is a failure with a fixed reason. The line below takes the reason
        // from the notification's type and so needs the whole notification.
        Special<QeltBankPurchaseResult>(QeltController.PurchaseCancelled, purchase => ReportFailure(purchase, "Purchase cancelled by user"));
        Special(QeltController.PurchaseFailed, heard => ReportFailure((QeltBankPurchaseResult)heard.body!, heard.type));
        Special<QeltBankPurchaseResult>(QeltController.WebViewPurchaseSuccess, ReportWebViewPurchase);
        Special<AnalyticsTopupPurchaseVO>(TopUpsProxy.PurchaseCompleted, ReportTopUp);
        Special<AdInfo>(AdMediationMediator.AnalyticsImpressionEvent, ReportImpression);
    }

    /// <summary>
    /// Uses the sku after the multiplier, the one the player is really offered. If the bank has no
    /// such product, the click is still reported, with null for price and currency.
    /// </summary>
    private (string, object?)[] DescribeItem(PurchaseExecutor item)
    {
        var sku = item.GetSkuWithMultiplier(facade);
        var product = facade.GetBankItemsProxy().GetProductWithSkuOrNull(sku);
        return [("id", sku), ("source", item.source), ("price", product?.Price), ("currency", product?.Currency)];
    }

    /// <summary>
    /// A missing product or transaction gives null values and not an exception, so failures can be
    /// described too. The book is the last one played, which needs no open chapter. The level comes
    /// from the total spent so far.
    /// </summary>
    private (string, object?)[] Describe(QeltBankPurchaseResult purchase)
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        return
        [
            ("source", facade.GetPurchaseHelperProxy().GetPurchasedItemSource()), ("store_Item_Id", purchase.Product?.Sku),
            ("transaction_id", purchase.Transaction?.TransactionIdentifier), .. Book(player.GetLastPlayedBookId()),
            ("purchase_Level", PurchaseFeatures.GetLevel(player.GetTotalMoneySpent())),
        ];
    }

    private void ReportFailure(QeltBankPurchaseResult purchase, string? reason) => hub.LogEventWithMainParameters(
        "IAPTransaction", Buyer, [.. Describe(purchase), ("transaction_Result", "fail"), ("fail_Description", reason)]);

    /// <remarks>Runs before the purchase is recorded: the first one still finds a player who has bought nothing.</remarks>
    private void ReportSuccess(QeltBankPurchaseResult purchase)
    {
        var product = purchase.Product;
        // Comes first, and catches what the network's call throws, so a failure there does not
        // stop the events below.
        TellSocialNetwork(product);
        List<(string, object?)> parameters = [.. Describe(purchase), ("purchase_Number", facade.GetPurchaseHelperProxy().GetPurchaseIndex())];
        // Without an executor, feature and multiplier are left out, and the revenue below counts
        // as an ordinary purchase.
        if (purchase.TryGetExecutor(out var executor))
        {
            parameters.Add(("feature", PurchaseFeatures.GetWord(facade, executor.product, product?.Sku)));
            parameters.Add(("multiplier", executor.multiplier));
        }
        parameters.Add(("transaction_Result", "success"));
        // This price is treated as dollars, unlike the product's own price, which goes with its
        // Currency. It is null when the product is missing or has no listed price; then no revenue
        // is reported, and the transaction carries "-1".
        var price = product == null ? null : StoreProducts.PriceOf(product.Sku);
        if (price is { } dollars)
        {
            var isSubscription = executor?.product == PurchasedProductType.Subscription;
            // Exact goes through decimal, which keeps about seven digits of the float, so the
            // widening to double adds no stray ones. The product cannot be null here, since the
            // price was found through it.
            ReportRevenue(isSubscription ? "subscription_monetization" : "purchase_monetization", Exact(dollars), product!.Sku);
        }
        parameters.Add(("price", (price ?? -1).ToString(CultureInfo.InvariantCulture)));
        // The list is copied into an array here, so the currency and value added further down
        // reach only the first-purchase event.
        hub.LogEventWithMainParameters("IAPTransaction", Buyer, [.. parameters]);
        if (facade.GetPlayerPlaythroughProgressProxy().HasBoughtSomething())
            return;
        if (product != null)
            parameters.AddRange([("currency", product.Currency), ("value", product.PriceMicros / Micros)]);
        hub.LogEventWithMainParameters("first_purchase_bought", Buyer, [.. parameters]);
    }

    private void TellSocialNetwork(QeltBankProduct? product)
    {
        const string channel = "Social network";
        if (product == null)
        {
            Ovrix.LogError("A purchase cannot be reported: its product is missing", channel);
            return;
        }
        try
        {
            // The cast binds before the division, so the fraction is kept: 4,990,000 gives 4.99
            // and not 4.
            facade.GetSocialNetworkMediator().LogPurchase(
                (float)product.PriceMicros / Micros, product.Currency, new Dictionary<string, object?> { ["sku"] = product.Sku });
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"A purchase could not be reported: {exception.Message}", channel);
        }
    }

    /// <summary>
    /// Sends the same pairs to attribution and to analytics. Names must stay unique, because
    /// ToDictionary throws on a repeated key, and the product must be present.
    /// </summary>
    private void ReportWebViewPurchase(QeltBankPurchaseResult purchase)
    {
        const string name = "webview_purchase_received";
        (string name, object? value)[] parameters =
        [
            ("af_currency", purchase.Product!.Currency), ("af_revenue", purchase.Product.Price), ("sku", purchase.Product.Sku),
            ("qelt_user_id", hub.platform.Session.GetCurrentUserId()),
        ];
        hub.platform.Attribution.TrackEvent(name, parameters.ToDictionary(pair => pair.name, pair => pair.value));
        hub.LogEventWithMainParameters(name, None, parameters);
    }

    /// <summary>
    /// The body already holds the price in dollars, so no store lookup is needed before the revenue
    /// is reported.
    /// </summary>
    private void ReportTopUp(AnalyticsTopupPurchaseVO purchase)
    {
        hub.LogEventWithMainParameters("topup_purchase_received", None, ("sku", purchase.sku), ("topup_payload", purchase.payloadJson));
        ReportRevenue("purchase_monetization", purchase.usdPrice, purchase.sku);
    }

    /// <summary>
    /// An impression without revenue counts as 0 and is still reported. One ad makes three events:
    /// the full one with the country, the bare sum for "revenue_gained", and the sum with its
    /// source.
    /// </summary>
    private void ReportImpression(AdInfo ad)
    {
        var revenue = ad.revenue ?? 0;
        (string, object?)[] source =
            [("ad_platform", AdPlatform), ("ad_source", ad.adNetwork), ("ad_unit_name", ad.instanceName), ("ad_format", ad.adUnit)];
        (string, object?)[] earned = [("currency", Dollars), ("value", revenue)];
        hub.LogEventWithMainParameters("ad_impression", None, [.. source, .. earned, ("country", ad.country)]);
        hub.LogDirectEvent("revenue_gained", ("value", revenue), ("currency", Dollars));
        hub.LogDirectEvent("ad_impression_monetization", [.. source, .. earned]);
    }

    /// <summary>
    /// The first event adds to the common total without a product; the second holds the same sum
    /// under the name of its kind, with the sku. Adding both up would count the money twice.
    /// </summary>
    private void ReportRevenue(string eventName, double dollars, string sku)
    {
        hub.LogDirectEvent("revenue_gained", ("value", dollars), ("currency", Dollars));
        hub.LogDirectEvent(eventName, ("currency", Dollars), ("value", dollars), ("product_id", sku));
    }

    /// <summary>4.99, and not 4.98999977.</summary>
    private static double Exact(float dollars) => (double)(decimal)dollars;
}
