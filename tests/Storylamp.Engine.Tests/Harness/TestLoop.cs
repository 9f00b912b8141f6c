/*
 * Ties a FrameLoop to a fake clock and collects the exceptions of its failed routines, so that
 * tests settle how long a frame lasts and see what broke.
 */
using Microsoft.Extensions.Time.Testing;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Tests.Harness;

/// <summary>A frame loop that the test steps.</summary>
public sealed class TestLoop
{
    public TestLoop()
    {
        Loop = new FrameLoop(Clock);
        Loop.RoutineFailed += Failures.Add;
    }

    public FakeTimeProvider Clock { get; } = new();

    public FrameLoop Loop { get; }

    public List<Exception> Failures { get; } = [];

    public void Step(double seconds = 0.1, int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            // The clock goes first, so that the frame already sees the time as passed.
            Clock.Advance(TimeSpan.FromSeconds(seconds));
            Loop.Step();
        }
    }
}
