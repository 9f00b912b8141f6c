/*
 * Keeps a session's length and the moment focus was lost as tick counts.
 */
using Storylamp.Engine.Records;

namespace Storylamp.Game.Analytics;

public sealed class SessionDurationProxyVO
{
    [RecordField]
    private long _sessionDurationTicks;

    [RecordField]
    private long _focusLossTicks;

    public TimeSpan sessionDurationTime
    {
        get => new(_sessionDurationTicks);
        set => _sessionDurationTicks = value.Ticks;
    }

    /// <summary>
    /// Ticks hold no time zone: the setter converts nothing, so it needs UTC.
    /// </summary>
    public DateTime focusLossTimeUTC
    {
        get => _focusLossTicks.ToUtcDate();
        set => _focusLossTicks = value.Ticks;
    }
}
