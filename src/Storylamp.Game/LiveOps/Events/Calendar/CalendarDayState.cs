namespace Storylamp.Game.LiveOps.Events;

/// <summary>How a day looks in the month: as its gift stands, and a special one shows that before its time.</summary>
public enum CalendarDayState
{
    Pending = 0,
    Available = 1,
    Claimed = 2,
    Missed = 3,
    Special = 4,
    Empty = 5,
}
