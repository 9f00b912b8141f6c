using Storylamp.Engine.Loop;

namespace Storylamp.Game.Platform;

/// <summary>
/// Brings the answers of outside services to the main thread: all that was given to it runs in the next frame, in that
/// order. One action that fails does not stop the others.
/// </summary>
public sealed class QeltDoOnMainThread
{
    private readonly Action<Exception> _report;
    private readonly Lock _lock = new();
    private List<Action> _queue = [];

    public QeltDoOnMainThread(FrameLoop loop, Action<Exception> report)
    {
        _report = report;
        loop.Updating += Run;
    }

    /// <summary>May be called from any thread.</summary>
    public void Execute(Action action)
    {
        lock (_lock)
            _queue.Add(action);
    }

    private void Run()
    {
        List<Action> work;
        lock (_lock)
            (work, _queue) = (_queue, []);
        foreach (var action in work)
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                _report(exception);
            }
        }
    }
}
