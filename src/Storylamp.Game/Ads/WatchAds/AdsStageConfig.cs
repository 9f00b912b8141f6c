namespace Storylamp.Game.Ads;

public sealed class AdsStageConfig
{
    /// <summary>In diamonds.</summary>
    public int reward;

    /// <summary>Seconds before the video may be watched.</summary>
    public int cooldown;
}
