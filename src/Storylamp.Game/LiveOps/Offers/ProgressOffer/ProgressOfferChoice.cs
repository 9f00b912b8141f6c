using Storylamp.Game.LiveOps.Broadcasts;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Finds the progress offer that a player can start now.</summary>
internal sealed class ProgressOfferChoice(IFacade facade)
{
    private const string BroadcastType = "progress_offer";

    /// <param name="usedBroadcasts">The broadcasts that this player had an offer from already.</param>
    public (string BroadcastId, ProgressOfferProxy.Config Config)? Find(IReadOnlyCollection<string> usedBroadcasts)
    {
        var broadcast = facade.GetBroadcastsProxy().GetBroadcasts(BroadcastType).FirstOrDefault(one => !usedBroadcasts.Contains(one.id));
        if (broadcast == null)
            return null;
        if (!broadcast.TryParsePayload<ProgressOfferProxy.Config>(out var config))
        {
            Ovrix.LogError($"Can't parse broadcast from payload: «{broadcast.payload}»", ProgressOfferProxy.LogChannel);
            return null;
        }
        return ConfigIsCorrect(config) && facade.GetPlayerPlaythroughProgressProxy().totalChaptersPlayed >= config.totalChaptersToActivate
            ? (broadcast.id, config)
            : null;
    }

    private static bool ConfigIsCorrect(ProgressOfferProxy.Config config)
    {
        var problems = new List<string>();
        if (config.diamondsForBuying <= 0)
            problems.Add("Diamonds for buying must be greater than zero");
        if (config.hoursOfActivity <= 0)
            problems.Add("Hours of activity value is not foung");
        if (string.IsNullOrEmpty(config.sku))
            problems.Add("Sku is null or empty");
        if (StoreProducts.PriceOf(config.sku ?? "") == null)
            problems.Add($"Price for sku «{config.sku}» is not found");
        if (config.checkpoints is not { Length: > 0 })
            problems.Add("Config doesn't have checkpoints");
        problems.ForEach(problem => Ovrix.LogError(problem, ProgressOfferProxy.LogChannel));
        return problems.Count == 0;
    }
}
