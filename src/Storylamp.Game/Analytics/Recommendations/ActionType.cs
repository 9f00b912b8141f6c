namespace Storylamp.Game.Analytics;

/// <summary>What the player did with an offer.</summary>
public enum ActionType
{
    View = 0,
    Click = 1,
    Purchase = 2,
}
