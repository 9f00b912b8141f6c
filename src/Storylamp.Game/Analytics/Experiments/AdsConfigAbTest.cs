using Storylamp.Game.Ads;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Analytics;

/// <summary>Which videos pay what, and under which name they are asked for.</summary>
public sealed class AdsConfigAbTest : ABTest
{
    /// <summary>Null for the built-in table.</summary>
    public Config? config { get; private set; }

    public bool TryGetAdsPlacementSuffix(out string suffix)
    {
        suffix = config?.placementSuffix ?? "";
        return suffix.Length > 0;
    }

    protected override void InitializeAbTest() => config = remoteConfig.GetObjectFromRemoteConfig<Config?>("balance_v4_ads", null);

    [OperatorValue("balance_v4_ads")]
    public sealed class Config
    {
        public string placementSuffix = "";
        public AdsConfig? adsConfig;
    }
}
