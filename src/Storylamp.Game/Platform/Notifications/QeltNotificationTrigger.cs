namespace Storylamp.Game.Platform;

/// <summary>When a notification appears, by the device's clock.</summary>
/// <param name="TimeInterval">In how many seconds.</param>
/// <param name="FireDate">The same as an instant in UTC.</param>
public sealed record QeltNotificationTrigger(long TimeInterval, DateTime FireDate)
{
    public static QeltNotificationTrigger TriggerWithTimeInterval(long seconds, TimeProvider clock) =>
        new(seconds, clock.GetUtcNow().UtcDateTime.AddSeconds(seconds));
}
