using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Finds the progress offer that a player can start now.</summary>
internal sealed class ProgressOfferChoice(IFacade facade)
{
    private const string BroadcastType = "progress_offer";

    /// <param name="usedBroadcasts">The broadcasts that this player had an offer from already.</param>
    public (string BroadcastId, ProgressOfferProxy.Config Config)? Find(IReadOnlyCollection<string> usedBroadcasts)
    {
        var broadcast = facade.GetBroadcastsProxy().GetNewBroadcasts(BroadcastType).FirstOrDefault(one => !usedBroadcasts.Contains(one.id));
        return broadcast != null && broadcast.TryParsePayload<ProgressOfferProxy.Config>(out var config)
            && facade.GetPlayerPlaythroughProgressProxy().totalChaptersPlayed >= config.totalChaptersToActivate
            ? (broadcast.id, config)
            : null;
    }
}
