namespace Storylamp.Game.Ads;

/// <summary>A video for who lacks a few diamonds.</summary>
public sealed class InstantAdsOfferConfigVO
{
    /// <summary>How many times a day.</summary>
    public int availableCount = 2;

    /// <summary>In diamonds.</summary>
    public int reward = 3;
}
