namespace Storylamp.Game.Analytics;

/// <summary>At which totals of a player's life a milestone stands.</summary>
public sealed class MilestonesMap
{
    /// <summary>Diamonds spent.</summary>
    public int[] diamonds = [];

    /// <summary>Chapters read.</summary>
    public int[] chapters = [];
}
