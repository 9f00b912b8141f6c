/*
 * Counts frames and unscaled seconds and, whenever half a second has gathered, writes the average
 * frame rate and the memory in use, then starts over. Measure does not ask whether the badges are
 * visible.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;

namespace Storylamp.Game.DevTools;

/// <summary>Tells twice a second how many frames are drawn and how much memory the game takes.</summary>
public sealed class PerformanceMonitor : StackPanel
{
    private const double Interval = 0.5;
    private const double Megabyte = 1024 * 1024;

    private readonly TextBlock _fps = new();
    private readonly TextBlock _memory = new();
    private double _seconds;
    private int _frames;

    public PerformanceMonitor()
    {
        Children.Add(new Border { Classes = { "badge" }, Child = _fps, IsVisible = false });
        Children.Add(new Border { Classes = { "badge" }, Child = _memory, IsVisible = false });
        this.EachFrame(Measure);
    }

    /// <summary>
    /// Child 0 is the frame rate and child 1 the memory, in the order in which the constructor adds
    /// them.
    /// </summary>
    public void SetFpsVisible(bool isVisible) => Children[0].IsVisible = isVisible;

    public void SetMemoryVisible(bool isVisible) => Children[1].IsVisible = isVisible;

    private void Measure(FrameLoop loop)
    {
        _frames++;
        _seconds += loop.UnscaledDeltaTime;
        if (_seconds < Interval)
            return;
        // Divided by the time really gathered, not by the interval: 31 frames in 0.51 s give 61
        // frames/s.
        _fps.Text = $"{_frames / _seconds:0} frames/s";
        _memory.Text = $"{Environment.WorkingSet / Megabyte:0} MB, {GC.GetTotalMemory(false) / Megabyte:0} MB managed";
        (_frames, _seconds) = (0, 0);
    }
}
