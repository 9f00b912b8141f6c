/*
 * Describes one of the shop's own offers by product, goods and duration, and supplies the checks
 * of those values.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SpecialOfferConfig : ISoldRecord
{
    /// <summary>
    /// Of joins the application id, the price and a suffix, so "1_99" gives a sku that ends in
    /// ".1_99_dollars".
    /// </summary>
    public string? sku;
    public ExecutorConfig reward = new();
    public int durationHours;

    /// <param name="price">As the store's products have it: "1_99".</param>
    /// <param name="hours">How long it lasts.</param>
    /// <param name="goods">How much of each.</param>
    public static SpecialOfferConfig Of(
        string price, int hours, (int Diamonds, int Keys, int Choices, int Outfits, int Haircuts) goods) => new()
    {
        sku = $"{StoreProducts.ApplicationId}.{price}_dollars",
        durationHours = hours,
        reward = new()
        {
            diamonds = goods.Diamonds, keys = goods.Keys,
            choiceTickets = goods.Choices, outfitTickets = goods.Outfits, haircutTickets = goods.Haircuts,
        },
    };

    /// <summary>
    /// The arguments run outfits, haircuts, choices, while the tuple in Of runs choices, outfits,
    /// haircuts. All are plain integers, so a swapped pair would compile and sell the wrong goods.
    /// </summary>
    public List<PurchaseItemVO> GetItems() =>
        OfferGoods.Of(reward.diamonds, reward.keys, reward.outfitTickets, reward.haircutTickets, reward.choiceTickets);

    public IEnumerable<string?> FindSlips() => [Slip.OfProduct(sku), Slip.OfItems(GetItems()), Slip.OfHours(durationHours)];

    public string? FindOverprice() => Slip.OfPrice(sku, GetItems());

    public sealed class ExecutorConfig
    {
        public int diamonds;
        public int keys;
        public int choiceTickets;
        public int outfitTickets;
        public int haircutTickets;
    }
}
