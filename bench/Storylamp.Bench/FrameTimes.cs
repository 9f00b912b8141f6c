using Storylamp.Engine.Loop;

namespace Storylamp.Bench;

/// <summary>Notes how long frames take, and what they take of the processor on all threads.</summary>
internal sealed class FrameTimes(FrameLoop loop)
{
    private readonly List<double> _frames = [];
    private double _work;

    public async Task Measure(string name, double seconds, Action<double> onFrame)
    {
        _frames.Clear();
        var workBefore = Environment.CpuUsage.TotalTime;
        for (var end = loop.UnscaledTime + seconds; loop.UnscaledTime < end;)
        {
            await loop.NextFrame();
            _frames.Add(loop.UnscaledDeltaTime * 1000);
            onFrame(loop.UnscaledDeltaTime);
        }
        _work = (Environment.CpuUsage.TotalTime - workBefore).TotalMilliseconds / _frames.Count;
        _frames.Sort();
        Figures.Report(name + " half", _frames[_frames.Count / 2]);
        Figures.Report(name + " most", _frames[(int)(0.95 * _frames.Count)]);
        Figures.Report(name + " longest", _frames[^1]);
        Figures.Report(name + " work", _work);
    }
}
