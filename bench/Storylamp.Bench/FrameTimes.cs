/*
 * Runs a frame loop for a given time and reports the cost of its frames, the pauses between them
 * and the processor time. Two sources add to one sum under a lock: the span from a frame's begin
 * to its end, and the times that the widget library publishes through its meter. Each new frame
 * takes the sum and sets it back to zero.
 */
using System.Diagnostics.Metrics;
using Storylamp.Engine.Loop;

namespace Storylamp.Bench;

/// <summary>Notes what each frame costs, from the game's step to the finished picture, and how evenly the frames come.</summary>
internal sealed class FrameTimes(FrameLoop loop)
{
    private readonly Lock _lock = new();
    private readonly List<double> _costs = [];
    private readonly List<double> _pauses = [];
    private double _cost;

    /// <summary>Makes the widget library tell how long it lays out and draws; for the very beginning of the program.</summary>
    public static void Prepare() => AppContext.SetSwitch("Avalonia.Diagnostics.Diagnostic.IsEnabled", true);

    public async Task Measure(string name, double seconds, Action<double> onFrame)
    {
        // The lists are reused, so one measurement has to end before the next begins.
        _costs.Clear();
        _pauses.Clear();
        using var library = ListenToLibrary();
        var workBefore = Environment.CpuUsage.TotalTime;
        for (var end = loop.UnscaledTime + seconds; loop.UnscaledTime < end;)
        {
            await loop.NextFrame();
            _pauses.Add(loop.UnscaledDeltaTime * 1000);
            // Taken as a frame begins, so this is what gathered since the last one; the callback
            // below adds to the next entry.
            _costs.Add(TakeCost());
            loop.AtEndOfFrame(() => AddCost((loop.RealtimeSinceStartup - loop.UnscaledTime) * 1000));
            onFrame(loop.UnscaledDeltaTime);
        }
        var work = (Environment.CpuUsage.TotalTime - workBefore).TotalMilliseconds / _costs.Count;
        Report(name, _costs);
        Report(name + " pause", _pauses);
        Figures.Report(name + " work", work);
    }

    private MeterListener ListenToLibrary()
    {
        var listener = new MeterListener
        {
            InstrumentPublished = (instrument, listener) =>
            {
                if (instrument.Meter.Name == "Avalonia.Diagnostic.Meter" && instrument.Name.EndsWith(".time", StringComparison.Ordinal))
                    listener.EnableMeasurementEvents(instrument);
            },
        };
        // A listener is called on whichever thread records the value, hence the lock in AddCost.
        listener.SetMeasurementEventCallback<double>((_, milliseconds, _, _) => AddCost(milliseconds));
        listener.Start();
        return listener;
    }

    private static void Report(string name, List<double> times)
    {
        // Sorting in place loses the order of the frames. Of 200, "half" is index 100 and "most"
        // index 190.
        times.Sort();
        Figures.Report(name + " half", times[times.Count / 2]);
        Figures.Report(name + " most", times[(int)(0.95 * times.Count)]);
        Figures.Report(name + " longest", times[^1]);
    }

    private void AddCost(double milliseconds)
    {
        lock (_lock)
            _cost += milliseconds;
    }

    private double TakeCost()
    {
        // The tuple reads the old sum before the assignment clears it.
        lock (_lock)
            return (_cost, _cost = 0).Item1;
    }
}
