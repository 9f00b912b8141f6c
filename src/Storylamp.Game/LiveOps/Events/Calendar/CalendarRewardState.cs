namespace Storylamp.Game.LiveOps.Events;

/// <summary>How it stands with the gift of one day.</summary>
public enum CalendarRewardState
{
    /// <summary>Its day is yet to come.</summary>
    Pending = 0,

    /// <summary>It can be taken now.</summary>
    Available = 1,
    Claimed = 2,

    /// <summary>Its day passed; a video brings it back.</summary>
    Missed = 3,

    /// <summary>Its day has none.</summary>
    Empty = 5,
}
