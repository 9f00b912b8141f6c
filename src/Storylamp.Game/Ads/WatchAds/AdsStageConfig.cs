using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Ads;

public sealed class AdsStageConfig : ICheckedRecord
{
    /// <summary>In diamonds.</summary>
    public int reward;

    /// <summary>Seconds before the video may be watched.</summary>
    public int cooldown;

    public IEnumerable<string?> FindSlips() => [Slip.OfAmount(reward), cooldown == 0 ? null : Slip.OfHours(cooldown / 3600.0, nameof(cooldown))];
}
