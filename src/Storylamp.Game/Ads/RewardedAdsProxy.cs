namespace Storylamp.Game.Ads;

/// <summary>The videos that were loaded to be watched for a reward.</summary>
[Inactive]
public sealed class RewardedAdsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "RewardedAdsProxy";
}
