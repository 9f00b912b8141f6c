/*
 * Gathers durations from many tasks at once and sums them up as a rate and as shares. Time runs
 * from construction, and End must come before the rate is read, which divides by the span End
 * stores.
 */
using System.Collections.Concurrent;

namespace Storylamp.Backend.Bench;

/// <summary>How long the requests of a crowd took.</summary>
internal sealed class Times
{
    private readonly TimeProvider _clock = TimeProvider.System;
    private readonly ConcurrentBag<double> _milliseconds = [];
    private readonly long _begin = TimeProvider.System.GetTimestamp();
    private TimeSpan _end;
    private int _failures;

    public int ASecond => (int)(_milliseconds.Count / _end.TotalSeconds);

    public TimeSpan Passed => _clock.GetElapsedTime(_begin);

    public async Task Take(Func<Task> request)
    {
        var begin = _clock.GetTimestamp();
        // A request that throws leaves no time behind.
        await request();
        _milliseconds.Add(_clock.GetElapsedTime(begin).TotalMilliseconds);
    }

    public void NoteFailure() => Interlocked.Increment(ref _failures);

    public void End() => _end = Passed;

    public override string ToString()
    {
        var sorted = _milliseconds.Order().ToList();
        return $"half in {Share(0.5):0} ms, 95% in {Share(0.95):0} ms, all in {sorted[^1]:0} ms{(_failures > 0 ? $", {_failures} failed" : "")}";

        // Of 200 sorted times, 0.95 picks index 190.
        double Share(double part) => sorted[(int)(sorted.Count * part)];
    }
}
