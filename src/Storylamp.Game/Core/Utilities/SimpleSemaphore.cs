namespace Storylamp.Game.Core;

/// <summary>Lets one routine at a time through, in the order of their asking. Whoever was let through calls <see cref="Release"/> once.</summary>
public sealed class SimpleSemaphore
{
    // The oldest belongs to the routine that is through; each later one waits for the one before it.
    private readonly Queue<TaskCompletionSource> _sources = new();
    private readonly Lock _lock = new();
    private Task _last = Task.CompletedTask;

    public Task WaitAsync()
    {
        lock (_lock)
        {
            var previous = _sources.Count > 0 ? _last : Task.CompletedTask;
            var source = new TaskCompletionSource();
            _sources.Enqueue(source);
            _last = source.Task;
            return previous;
        }
    }

    public void Release()
    {
        TaskCompletionSource source;
        lock (_lock)
        {
            if (_sources.Count == 0)
                throw new InvalidOperationException("You're trying to release semaphore without awaiting it first. This is not allowed.");
            source = _sources.Dequeue();
        }
        source.SetResult();
    }
}
