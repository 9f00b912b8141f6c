namespace Storylamp.Game.Server;

/// <summary>The way from the device's clock to the server's, both in UTC at the moment of the change.</summary>
public sealed record ClockChange(DateTime server, DateTime device)
{
    /// <summary>
    /// Where a stored instant lies on the server's clock: earlier by what the device was ahead, and never in the future.
    /// One that was never set stays so.
    /// </summary>
    public DateTime GetTimeAfterMigration(DateTime old)
    {
        if (old == default)
            return old;
        var offset = device - server;
        if (old - DateTime.MinValue < offset)
        {
            Ovrix.LogError($"Trying to substract {offset} from non default date {old}");
            return old;
        }
        var shifted = old - offset;
        return shifted >= server ? server : server < device ? shifted : old;
    }
}
