using System.Globalization;

namespace Storylamp.Game.Platform;

/// <summary>
/// Everything that the store sells. Purchases are made at the price points; the older products stay, because purchases
/// of them are still on record.
/// </summary>
public static class StoreProducts
{
    /// <summary>The application's id, with which every product id begins.</summary>
    public const string ApplicationId = "app.storylamp";

    public const string SubscriptionMonthly = ApplicationId + ".subscriptions.month";

    public static readonly IReadOnlyList<StoreProduct> Deprecated =
    [
        Old("20_diamonds", 1.99f), Old("60_diamonds", 4.99f), Old("250_diamonds", 19.99f), Old("550_diamonds", 39.99f),
        Old("1500_diamonds", 99.99f), Old("5_keys", 1.99f), Old("15_keys", 4.99f), Old("30_keys", 9.99f),
        Old("50_keys", 19.99f), Old("150_keys", 39.99f), Old("15_diamonds", 1.99f), Old("120_diamonds", 9.99f),
        Old("300_diamonds", 24.99f), Old("700_diamonds", 49.99f),
        Old("60_diamonds_3x_sale", 1.99f), Old("180_diamonds_3x_sale", 4.99f), Old("360_diamonds_3x_sale", 9.99f),
        Old("750_diamonds_3x_sale", 19.99f), Old("1650_diamonds_3x_sale", 39.99f), Old("4500_diamonds_3x_sale", 99.99f),
        Old("15_keys_3x_sale", 1.99f), Old("90_keys_3x_sale", 9.99f), Old("450_keys_3x_sale", 39.99f),
        Old("500_diamonds_2x_sale", 19.99f), Old("1100_diamonds_2x_sale", 39.99f),
        Old("festival_diamonds", 4.99f), Old("festival_discount_and_diamonds", 4.99f),
        Old("nes_0_99_dollars", 0.99f), Old("nes_1_99_dollars", 1.99f), Old("nes_2_99_dollars", 2.99f),
        Old("nes_3_99_dollars", 3.99f),
    ];

    /// <summary>The price points from 0.99 to 99.99, cheapest first.</summary>
    public static readonly IReadOnlyList<StoreProduct> UniversalSorted =
        [.. Enumerable.Range(0, 50).Concat(Enumerable.Range(0, 10).Select(step => 54 + step * 5)).Select(PricePoint)];

    public static readonly IReadOnlyList<StoreProduct> Subscriptions =
        [new StoreProduct(SubscriptionMonthly, 19.99f, QeltBankProductType.Subscription)];

    public static readonly IReadOnlyList<StoreProduct> All = [.. Deprecated, .. UniversalSorted, .. Subscriptions];

    private static readonly Dictionary<string, StoreProduct> BySku = All.ToDictionary(product => product.sku);

    /// <summary>The price in US dollars; null for an unknown product.</summary>
    public static float? PriceOf(string sku) => BySku.GetValueOrDefault(sku)?.price;

    public static QeltBankProductType TypeOf(string sku) =>
        BySku.GetValueOrDefault(sku)?.type ?? QeltBankProductType.Consumable;

    /// <summary>The price point closest to a price; halfway between two it is the dearer one.</summary>
    public static StoreProduct FindClosestPricePoint(float price) =>
        UniversalSorted.MinBy(point => (Math.Round(Math.Abs((decimal)point.price - (decimal)price), 4), -point.price))!;

    private static StoreProduct Old(string suffix, float price) =>
        new($"{ApplicationId}.{suffix}", price, QeltBankProductType.Consumable);

    private static StoreProduct PricePoint(int dollars) => new(
        string.Create(CultureInfo.InvariantCulture, $"{ApplicationId}.{dollars}_99_dollars"),
        dollars + 0.99f,
        QeltBankProductType.Consumable);
}
