/*
 * Lists reward and cooldown for each video of a day; AdsShowSaveDataProxy picks the stage by the
 * number already watched.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Ads;

[Broadcast("ads_config")]
public sealed class AdsConfig : ICheckedRecord
{
    public const string BroadcastType = "ads_config";

    /// <summary>One for each video of a day.</summary>
    public AdsStageConfig[] stages = [];

    /// <summary>
    /// Five videos of 4 diamonds, 20 a day: the first without a wait, the others 300 seconds after
    /// the one before.
    /// </summary>
    public static AdsConfig GetDefault()
    {
        const int pause = 300;
        return new AdsConfig
        {
            stages = [.. Enumerable.Range(0, 5).Select(stage => new AdsStageConfig { reward = 4, cooldown = stage == 0 ? 0 : pause })],
        };
    }

    public IEnumerable<string?> FindSlips() => [Slip.OfList(stages)];
}
