namespace Storylamp.Engine.Loop;

/// <summary>One routine's wait for a condition.</summary>
internal sealed class Waiter(Func<bool> condition, CancellationToken cancel)
{
    private readonly TaskCompletionSource _source = new();

    public Task Task => _source.Task;

    /// <summary>Ends the wait when its time has come; the waiting routine goes on inside this call.</summary>
    public bool TryWake()
    {
        if (cancel.IsCancellationRequested)
            return _source.TrySetCanceled(cancel);
        try
        {
            return condition() && _source.TrySetResult();
        }
        catch (Exception exception)
        {
            return _source.TrySetException(exception);
        }
    }
}
