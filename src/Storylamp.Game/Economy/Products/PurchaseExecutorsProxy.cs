using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using static Storylamp.Game.Economy.PurchasedProductType;

namespace Storylamp.Game.Economy;

/// <summary>The packs that are sold: those of the shop, and those of its sales.</summary>
public sealed class PurchaseExecutorsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "PurchaseExecutorsProxy";

    /// <summary>What most choices and looks cost.</summary>
    private const int DiamondsOfTicket = 15;

    /// <summary>As much as some of them, which one meets in an hour.</summary>
    private const int DiamondsOfHourPass = 60;

    private static readonly PurchaseExecutor[] Catalogue =
    [
        Pack("20_diamonds", Diamonds, 20, OfferId.Diamonds20),
        Pack("60_diamonds", Diamonds, 60, OfferId.Diamonds60),
        Pack("250_diamonds", Diamonds, 250, OfferId.Diamonds250),
        Pack("550_diamonds", Diamonds, 550, OfferId.Diamonds550),
        Pack("1500_diamonds", Diamonds, 1500, OfferId.Diamonds1500),
        Pack("5_keys", Keys, 5, OfferId.Keys5),
        Pack("15_keys", Keys, 15, OfferId.Keys15),
        Pack("30_keys", Keys, 30, OfferId.Keys30),
        Pack("50_keys", Keys, 50, OfferId.Keys50),
        Pack("150_keys", Keys, 150, OfferId.Keys150),
        Pack("15_diamonds", Diamonds, 15, OfferId.Diamonds15),
        Pack("120_diamonds", Diamonds, 120, OfferId.Diamonds120),
        Pack("300_diamonds", Diamonds, 300, OfferId.Diamonds300),
        Pack("700_diamonds", Diamonds, 700, OfferId.Diamonds700),
        Pack("60_diamonds_3x_sale", Diamonds, 60),
        Pack("180_diamonds_3x_sale", Diamonds, 180),
        Pack("360_diamonds_3x_sale", Diamonds, 360),
        Pack("750_diamonds_3x_sale", Diamonds, 750),
        Pack("1650_diamonds_3x_sale", Diamonds, 1650),
        Pack("4500_diamonds_3x_sale", Diamonds, 4500),
        Pack("15_keys_3x_sale", Keys, 15),
        Pack("90_keys_3x_sale", Keys, 90),
        Pack("450_keys_3x_sale", Keys, 450),
        Pack("500_diamonds_2x_sale", Diamonds, 500),
        Pack("1100_diamonds_2x_sale", Diamonds, 1100),
        Pack("festival_diamonds", NovelFestivalDiamonds, 0, OfferId.NovelFestivalDiamonds),
        Pack("festival_discount_and_diamonds", NovelFestivalDiamondsAndDiscount, 0, OfferId.NovelFestivalDiamondsAndDiscount),
    ];

    /// <summary>How much is in a pack of diamonds or keys; 0 for another product.</summary>
    public static int AmountOf(string sku) => Array.Find(Catalogue, pack => pack.originalSku == sku) is { } pack ? Math.Max(pack.diamonds, pack.keys) : 0;

    /// <summary>How many times as much the goods are as what the shop gives for the same price, in dollars.</summary>
    public static float CompareWithShop(float price, int diamonds, int keys = 0) =>
        diamonds / GetShopAmount(Diamonds, price) + keys / GetShopAmount(Keys, price);

    /// <summary>The same with tickets and passes, for which the shop has no price: they count as the diamonds that they save.</summary>
    public static float CompareWithShop(float price, IEnumerable<PurchaseItemVO> items) => items.Sum(item => item.type switch
    {
        PurchaseItemVO.Type.Diamonds => CompareWithShop(price, item.amount),
        PurchaseItemVO.Type.Keys => CompareWithShop(price, diamonds: 0, item.amount),
        PurchaseItemVO.Type.HourPass => CompareWithShop(price, DiamondsOfHourPass * item.amount),
        _ => CompareWithShop(price, DiamondsOfTicket * item.amount),
    });

    /// <summary>A pack of its own for the caller.</summary>
    /// <param name="sku">The product's id.</param>
    /// <param name="canUseMultiplier">Whether new players get more, as they do in the shop.</param>
    public PurchaseExecutor? GetExecutorForSkuOrNull(string sku, bool canUseMultiplier)
    {
        var executor = Array.Find(Catalogue, pack => pack.originalSku == sku)?.Clone();
        if (executor == null)
        {
            Ovrix.LogError($"Executor for sku «{sku}» is not found");
            return null;
        }
        var multiplier = canUseMultiplier ? facade.GetPurchaseMultiplierProxy().GetItemMultiplier(sku) : 1;
        executor.multiplier = multiplier;
        executor.diamonds *= multiplier;
        executor.keys *= multiplier;
        return executor;
    }

    /// <summary>Between two packs, the smaller one tells what a dollar brings.</summary>
    private static float GetShopAmount(PurchasedProductType product, float price)
    {
        var packs = Catalogue.Where(pack => pack.product == product && pack.qeltRecommendationsOfferId != OfferId.Undefined)
            .Select(pack => (Price: StoreProducts.PriceOf(pack.originalSku)!.Value, Amount: AmountOf(pack.originalSku)))
            .OrderBy(pack => pack.Price).ThenByDescending(pack => pack.Amount).ToList();
        var nearest = packs.LastOrDefault(pack => pack.Price < price + 0.01f, packs[0]);
        return MathF.Round(nearest.Amount * price / nearest.Price);
    }

    private static PurchaseExecutor Pack(string suffix, PurchasedProductType product, int amount, OfferId offer = OfferId.Undefined) => new()
    {
        originalSku = $"{StoreProducts.ApplicationId}.{suffix}",
        product = product,
        diamonds = product == Diamonds ? amount : 0,
        keys = product == Keys ? amount : 0,
        qeltRecommendationsOfferId = offer,
    };
}
