using Microsoft.Extensions.Time.Testing;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Tests.Harness;

/// <summary>A frame loop that the test steps.</summary>
public sealed class TestLoop
{
    private readonly FakeTimeProvider _clock = new();

    public TestLoop()
    {
        Loop = new FrameLoop(_clock);
        Loop.RoutineFailed += Failures.Add;
    }

    public FrameLoop Loop { get; }

    public List<Exception> Failures { get; } = [];

    public void Step(double seconds = 0.1, int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            _clock.Advance(TimeSpan.FromSeconds(seconds));
            Loop.Step();
        }
    }
}
