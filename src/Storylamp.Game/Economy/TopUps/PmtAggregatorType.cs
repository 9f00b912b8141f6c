namespace Storylamp.Game.Economy;

/// <summary>Who takes the payments of the web shop.</summary>
public enum PmtAggregatorType
{
    QELT = 0,
}
