using System.Collections.Concurrent;

namespace Storylamp.Engine.Loop;

/// <summary>Brings awaited work back to the thread that steps the frame loop.</summary>
internal sealed class FrameContext : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Current != this)
            throw new InvalidOperationException("The main thread is never waited for; post to it.");
        d(state);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Makes this the context of what runs until the result is disposed.</summary>
    public Scope Enter()
    {
        var previous = Current;
        SetSynchronizationContext(this);
        return new Scope(previous);
    }

    /// <summary>Runs what was posted, also what is posted meanwhile; a failure does not drop the rest.</summary>
    public void RunPosted(Action<Exception> onFailure)
    {
        while (_posted.TryDequeue(out var work))
        {
            try
            {
                work.Callback(work.State);
            }
            catch (Exception exception)
            {
                onFailure(exception);
            }
        }
    }

    public readonly struct Scope(SynchronizationContext? previous) : IDisposable
    {
        public void Dispose() => SetSynchronizationContext(previous);
    }
}
