/*
 * Answers, by sku, which packs carry a popular or discounted mark and which amount is crossed out.
 * The lists come from the remote value shop_v2, read once at initialization, with a built-in
 * configuration to fall back on. The nested classes also check their own contents through
 * FindSlips.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Analytics;

/// <summary>Which packs of the shop are marked as popular or as cheaper than they were.</summary>
public sealed class ShopV2AbTest : ABTest
{
    /// <summary>
    /// The skus include the application id, and lookups compare the whole string, so a bare
    /// "120_diamonds" would match nothing here.
    /// </summary>
    private static readonly Config DefaultConfig = new()
    {
        popular = [StoreProducts.ApplicationId + ".120_diamonds"],
        discounted = [new DiscountedProduct { sku = StoreProducts.ApplicationId + ".700_diamonds", crossedAmount = 600 }],
    };

    /// <summary>
    /// Until InitializeAbTest runs, the lookups answer from the built-in configuration.
    /// </summary>
    private Config _config = DefaultConfig;

    public bool IsPopular(string sku) => _config.popular.Contains(sku);

    public bool IsDiscounted(string sku) => _config.discounted.Any(product => product.sku == sku);

    /// <summary>The amount that is crossed out; 0 when none is.</summary>
    public int GetCrossedAmount(string sku) =>
        _config.discounted.FirstOrDefault(product => product.sku == sku)?.crossedAmount ?? 0;

    protected override void InitializeAbTest() => _config = remoteConfig.GetObjectFromRemoteConfig("shop_v2", DefaultConfig);

    [OperatorValue("shop_v2")]
    public sealed class Config : ICheckedRecord
    {
        public string[] popular = [];
        public DiscountedProduct[] discounted = [];

        /// <summary>
        /// Checks the popular list alone; each discounted product has its own FindSlips.
        /// </summary>
        public IEnumerable<string?> FindSlips() => popular.Select(sku => Slip.OfProduct(sku, nameof(popular)));
    }

    public sealed class DiscountedProduct : ICheckedRecord
    {
        public string sku = "";
        public int crossedAmount;

        /// <summary>
        /// The crossed-out amount must be smaller than what the pack holds: 600 passes for a pack
        /// of 700, but 700 does not.
        /// </summary>
        public IEnumerable<string?> FindSlips() =>
        [
            Slip.OfProduct(sku), Slip.OfAmount(crossedAmount),
            Slip.If(PurchaseExecutorsProxy.AmountOf(sku) <= crossedAmount, $"the pack holds no more than the {crossedAmount} that are crossed out"),
        ];
    }
}
