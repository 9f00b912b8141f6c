namespace Storylamp.Game.Core;

/// <summary>
/// The device's clock, which developers can set to another day. What counts frames and seconds does not notice.
/// </summary>
public sealed class GameClock(TimeProvider device) : TimeProvider
{
    public TimeSpan Offset { get; set; }

    public override TimeZoneInfo LocalTimeZone => device.LocalTimeZone;

    public override long TimestampFrequency => device.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() => device.GetUtcNow() + Offset;

    public override long GetTimestamp() => device.GetTimestamp();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        device.CreateTimer(callback, state, dueTime, period);
}
