namespace Storylamp.Game.Ads;

public sealed class AdsConfig
{
    /// <summary>One for each video of a day.</summary>
    public AdsStageConfig[] stages = [];
}
