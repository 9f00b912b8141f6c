using Storylamp.Game.Operator;

namespace Storylamp.Game.Analytics;

/// <summary>At which totals of a player's life a milestone stands.</summary>
[OperatorValue("special_analytics_config", Default = """{"diamonds":[50,75],"chapters":[1,2,3]}""")]
public sealed class MilestonesMap
{
    /// <summary>Diamonds spent.</summary>
    public int[] diamonds = [];

    /// <summary>Chapters read.</summary>
    public int[] chapters = [];
}
