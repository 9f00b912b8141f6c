namespace Storylamp.Game.Core;

/// <summary>
/// Fits the instants of one record to the clock, so that rules can simply compare them with now: what has happened never
/// lies in the future, and nobody waits for longer than they ever have to. What was moved only because the clock was set
/// back for a while returns to its place.
/// </summary>
/// <param name="server">What time it is, in UTC.</param>
/// <param name="device">What the clock says by which the record was kept; the same, unless it was the device's.</param>
/// <param name="earlier">What was moved in this record before.</param>
/// <param name="taken">When that was taken which the record gives again and again, as far as it is known.</param>
public sealed class ClockChange(
    DateTime server, DateTime device, IReadOnlyList<MovedTime>? earlier = null, IReadOnlyCollection<long>? taken = null)
{
    private readonly List<MovedTime> _moved = [];
    private int _number;

    public DateTime Now => server;

    /// <summary>Whether the record is only asked when something was taken last; all its instants stay as they are.</summary>
    public bool OnlyLooks { get; init; }

    /// <summary>When something was taken last, by the record; null if it knows of nothing that comes again.</summary>
    public DateTime? Taken { get; private set; }

    /// <summary>Whether the record has to be saved.</summary>
    public bool HasChanged { get; private set; }

    /// <summary>What is not in its own place now.</summary>
    public IReadOnlyList<MovedTime> Moved => _moved;

    /// <summary>The stored instant, or the latest that it can be: now, for what has happened.</summary>
    public DateTime NotAhead(DateTime stored, DateTime? latest = null)
    {
        if (OnlyLooks)
            return stored;
        var number = _number++;
        var limit = latest ?? server;
        var original = earlier?.FirstOrDefault(moved => moved.number == number && moved.IsAt(stored))?.from.ToUtcDate() ?? stored;
        if (original <= limit)
            return Note(stored, original);
        var fitting = stored <= limit ? stored : limit;
        _moved.Add(new MovedTime { number = number, from = original.Ticks, to = fitting.Ticks });
        return Note(stored, fitting);
    }

    /// <summary>Whether something runs on that has ended: the clock was ahead then, and its end is still to come.</summary>
    public bool TakesBackEnd(DateTime end)
    {
        if (OnlyLooks || end <= server)
            return false;
        return HasChanged = true;
    }

    /// <summary>
    /// When that was last taken which can be had once in a while, such as once a day; a gift of a day is taken at its beginning.
    /// What was taken while the clock was ahead counts when its time comes, and until then what was taken before it.
    /// </summary>
    /// <param name="hours">After so many it comes again, if players see a countdown: none ends on a day that had its gift already.</param>
    public DateTime LastTaken(DateTime stored, double hours = 0)
    {
        if (stored == default)
            return stored;
        Taken = stored;
        if (OnlyLooks)
            return stored;
        if (device != server)
            return GetTimeAfterMigration(stored);
        List<long> all = [.. (taken ?? []).Append(stored.Ticks).Order()];
        var last = all.Where(ticks => ticks <= server.Ticks).DefaultIfEmpty(server.Ticks).Max().ToUtcDate();
        foreach (var ticks in all)
        {
            if (ticks > last.Ticks && ticks <= last.PlusHours(hours).Ticks)
                last = ticks.ToUtcDate();
        }
        return Note(stored, last);
    }

    /// <summary>The same for a record that says when the thing comes again, so many hours after it was taken.</summary>
    public DateTime NextTime(DateTime stored, double hours) =>
        stored.PlusHours(-hours) is var last && last == default ? stored : LastTaken(last, hours).PlusHours(hours);

    /// <summary>
    /// Where an instant of the device's clock lies on the server's: earlier by what the device was ahead, and never in the
    /// future. One that was never set stays so.
    /// </summary>
    public DateTime GetTimeAfterMigration(DateTime old)
    {
        var offset = device - server;
        if (old == default || offset == TimeSpan.Zero)
            return NotAhead(old);
        if (old - DateTime.MinValue < offset)
        {
            Ovrix.LogError($"Trying to substract {offset} from non default date {old}");
            return old;
        }
        var shifted = old - offset;
        return Note(old, shifted >= server ? server : server < device ? shifted : old);
    }

    private DateTime Note(DateTime before, DateTime after)
    {
        HasChanged |= before != after;
        return after;
    }
}
