using Storylamp.Game.Analytics;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Finds the piggy bank that a player can start now.</summary>
internal sealed class PiggyBankChoice(IFacade facade)
{
    private const string BroadcastType = "piggy_bank";

    /// <param name="usedBroadcasts">The broadcasts that this player had a bank from already.</param>
    public Found? Find(IReadOnlyCollection<string> usedBroadcasts)
    {
        if (facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed < 1)
            return null;
        var broadcast = facade.GetBroadcastsProxy().GetNewBroadcasts(BroadcastType).FirstOrDefault(one => !usedBroadcasts.Contains(one.id));
        if (broadcast == null || !broadcast.TryParsePayload<PiggyBankConfigVO>(out var config))
            return null;
        var test = facade.GetABTestsProxy().Get<PiggyBankAbTest>();
        if (test.IsActive())
        {
            var group = facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup();
            if (!test.TryGetConfig(group, out var variant))
                return null;
            config = variant!;
        }
        if (config is { totalSize: > 0, checkpoints.Length: > 0, purchasingSkus: not null }
            && config.checkpoints.Length == config.checkpointRewards?.Length
            && StoreProducts.PriceOf(config.defaultPurchaseSku ?? "") != null
            && (test.IsActive() || IsPackOfShop(config.defaultPurchaseSku!)))
            return new Found(broadcast.id, config, HasBonus: !test.IsActive());
        Ovrix.LogError($"Invalid piggy bank config loaded {broadcast.id}\n{config.ToJson()}", PiggyBankProxy.LogChannel);
        return null;
    }

    /// <summary>A bank that comes on top of a pack needs one.</summary>
    private bool IsPackOfShop(string sku) => facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(sku, canUseMultiplier: false) != null;

    /// <param name="BroadcastId">What started the bank.</param>
    /// <param name="Config">What it holds and pays.</param>
    /// <param name="HasBonus">Whether it comes on top of a purchase in the shop.</param>
    public sealed record Found(string BroadcastId, PiggyBankConfigVO Config, bool HasBonus);
}
