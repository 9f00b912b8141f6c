namespace Storylamp.Game.Ads;

/// <summary>The advertisements between chapters.</summary>
[Inactive]
public sealed class InterstitialAdsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "InterstitialAdsProxy";

    /// <summary>Whether players who have never paid see one at the start of a chapter.</summary>
    public bool IsForced() => false;

    public void LoadInterstitialIfNeeded()
    {
    }
}
