using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Ads;

/// <summary>A video for who lacks a few diamonds.</summary>
[Broadcast("instant_ads_offer_config")]
public sealed class InstantAdsOfferConfigVO : ICheckedRecord
{
    public const string BroadcastType = "instant_ads_offer_config";

    /// <summary>How many times a day.</summary>
    public int availableCount = 2;

    /// <summary>In diamonds.</summary>
    public int reward = 3;

    public IEnumerable<string?> FindSlips() => [Slip.OfAmount(reward)];
}
