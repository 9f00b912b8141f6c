namespace Storylamp.Engine.Loop;

/// <summary>
/// The heartbeat of a game: counts frames and time, runs what was posted to the main thread, and wakes those who wait.
/// Whoever owns the loop calls <see cref="Step"/> once per frame; a test does so by hand, with a clock of its own.
/// </summary>
public sealed class FrameLoop
{
    /// <summary>The longest scaled step of one frame, so that a hiccup does not throw animations to their end.</summary>
    private const double MaximumDeltaTime = 1.0 / 3.0;

    /// <summary>How many seconds of a frame go to work that could also be done in the next one.</summary>
    private const double SecondsForWork = 0.01;

    private readonly TimeProvider _clock;
    private readonly FrameContext _context = new();
    private readonly long _start;
    private readonly List<Action> _endOfFrame = [];
    private readonly Queue<TaskCompletionSource> _work = [];
    private List<Waiter> _waiters = [];
    private List<Waiter> _waking = [];
    private long _lastFrame;
    private readonly List<(long Number, Action Finish)> _arrived = [];
    private long _outsideCount;
    private int _outsideWork;
    private bool _isOver;

    public FrameLoop(TimeProvider? clock = null)
    {
        _clock = clock ?? TimeProvider.System;
        _start = _lastFrame = _clock.GetTimestamp();
    }

    /// <summary>Raised once per frame, before those who wait are woken; widgets and tweens move here.</summary>
    public event Action? Updating;

    /// <summary>Raised on another thread when work there has ended; whoever owns the loop may then call <see cref="BringBack"/>.</summary>
    public event Action? OutsideWorkEnded;

    /// <summary>Raised with the failure of a routine that nobody awaits.</summary>
    public event Action<Exception>? RoutineFailed;

    public TimeProvider Clock => _clock;

    /// <summary>The number of the current frame; 0 before the first.</summary>
    public long FrameCount { get; private set; }

    /// <summary>How fast the game's own time runs: 1 is normal, 0 stands still.</summary>
    public double TimeScale { get; set; } = 1;

    public double DeltaTime { get; private set; }

    public double UnscaledDeltaTime { get; private set; }

    /// <summary>Seconds of game time up to the current frame.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of real time up to the current frame.</summary>
    public double UnscaledTime { get; private set; }

    /// <summary>Seconds since the loop was made, read at this very moment.</summary>
    public double RealtimeSinceStartup => _clock.GetElapsedTime(_start).TotalSeconds;

    /// <summary>How many pieces of work that this loop awaits are under way on other threads (files, network).</summary>
    public int OutsideWork => Volatile.Read(ref _outsideWork);

    public void Step()
    {
        if (_isOver)
            return;
        var now = _clock.GetTimestamp();
        UnscaledDeltaTime = _clock.GetElapsedTime(_lastFrame, now).TotalSeconds;
        _lastFrame = now;
        DeltaTime = Math.Min(UnscaledDeltaTime, MaximumDeltaTime) * TimeScale;
        UnscaledTime += UnscaledDeltaTime;
        Time += DeltaTime;
        FrameCount++;

        using var scope = _context.Enter();
        Work();
        BringBackOutsideWork();
        _context.RunPosted(ReportFailure);
        foreach (var handler in Updating?.GetInvocationList() ?? [])
            Guard((Action)handler);
        WakeWaiters();
        _context.RunPosted(ReportFailure);
        RunEndOfFrame();
    }

    /// <summary>Goes on with what waited for other threads, without waiting for the next frame.</summary>
    public void BringBack()
    {
        if (_isOver)
            return;
        using var scope = _context.Enter();
        BringBackOutsideWork();
        _context.RunPosted(ReportFailure);
    }

    /// <summary>Nothing goes on after this; who still waits finds no game that is half taken down.</summary>
    public void End() => _isOver = true;

    /// <summary>
    /// Starts a routine that nobody awaits. It runs at once up to its first wait; its failure is raised through
    /// <see cref="RoutineFailed"/> and never lost. A cancelled routine ends silently.
    /// </summary>
    public void Start(Func<Task> routine)
    {
        using var scope = _context.Enter();
        _ = Watch();

        async Task Watch()
        {
            try
            {
                await routine();
            }
            catch (OperationCanceledException)
            {
            }
            catch (Exception exception)
            {
                ReportFailure(exception);
            }
        }
    }

    /// <summary>Runs an action on the main thread in this frame or the next; may be called from any thread.</summary>
    public void Post(Action action) => _context.Post(static state => ((Action)state!)(), action);

    /// <summary>Runs an action when everything else of this frame is done, as the removal of a view is.</summary>
    public void AtEndOfFrame(Action action) => _endOfFrame.Add(action);

    public Task NextFrame(CancellationToken cancel = default) => Frames(1, cancel);

    public Task Frames(int count, CancellationToken cancel = default)
    {
        var due = FrameCount + count;
        return count <= 0 ? Task.CompletedTask : Until(() => FrameCount >= due, cancel);
    }

    /// <summary>
    /// Waits for a later frame with time left for a piece of work, so that many pieces take few frames and none of them
    /// long. They are done in their order; each frame has time for one, and what follows from it may go on at once.
    /// </summary>
    public Task RoomForWork()
    {
        var piece = new TaskCompletionSource();
        _work.Enqueue(piece);
        return piece.Task;
    }

    /// <summary>Waits for seconds of game time, which <see cref="TimeScale"/> stretches.</summary>
    public Task Seconds(double seconds, CancellationToken cancel = default)
    {
        var due = Time + seconds;
        return Until(() => Time >= due, cancel);
    }

    /// <summary>Waits for seconds of real time, whatever the time scale.</summary>
    public Task RealSeconds(double seconds, CancellationToken cancel = default)
    {
        var due = UnscaledTime + seconds;
        return Until(() => UnscaledTime >= due, cancel);
    }

    /// <summary>Waits until the condition holds; it is tested once per frame, from the next frame on.</summary>
    public Task Until(Func<bool> condition, CancellationToken cancel = default)
    {
        if (cancel.IsCancellationRequested)
            return Task.FromCanceled(cancel);
        var waiter = new Waiter(condition, cancel);
        _waiters.Add(waiter);
        return waiter.Task;
    }

    /// <summary>
    /// Awaits work on other threads and comes back on the main thread, at the latest at the beginning of a frame. What has
    /// ended meanwhile comes back in the order in which it was begun, so that a game on a stepped clock always goes the same way.
    /// </summary>
    public async Task<T> Outside<T>(Func<Task<T>> work)
    {
        var result = new TaskCompletionSource<T>();
        var number = Interlocked.Increment(ref _outsideCount);
        Interlocked.Increment(ref _outsideWork);
        _ = Task.Run(Work);
        return await result.Task;

        async Task Work()
        {
            Action finish;
            try
            {
                var value = await work();
                finish = () => result.SetResult(value);
            }
            catch (OperationCanceledException exception)
            {
                finish = () => result.SetCanceled(exception.CancellationToken);
            }
            catch (Exception exception)
            {
                finish = () => result.SetException(exception);
            }
            lock (_arrived)
                _arrived.Add((number, finish));
            Interlocked.Decrement(ref _outsideWork);
            OutsideWorkEnded?.Invoke();
        }
    }

    public Task Outside(Func<Task> work) => Outside(async () =>
    {
        await work();
        return true;
    });

    private void BringBackOutsideWork()
    {
        List<(long Number, Action Finish)> arrived;
        lock (_arrived)
        {
            arrived = [.. _arrived.OrderBy(work => work.Number)];
            _arrived.Clear();
        }
        foreach (var (_, finish) in arrived)
            finish();
    }

    private void WakeWaiters()
    {
        (_waking, _waiters) = (_waiters, _waking);
        foreach (var waiter in _waking)
        {
            if (!waiter.TryWake())
                _waiters.Add(waiter);
        }
        _waking.Clear();
    }

    private void Work()
    {
        while (_work.TryDequeue(out var piece))
        {
            piece.SetResult();
            _context.RunPosted(ReportFailure);
            if (RealtimeSinceStartup - UnscaledTime > SecondsForWork)
                return;
        }
    }

    private void RunEndOfFrame()
    {
        for (var i = 0; i < _endOfFrame.Count; i++)
            Guard(_endOfFrame[i]);
        _endOfFrame.Clear();
    }

    private void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            ReportFailure(exception);
        }
    }

    private void ReportFailure(Exception exception) => RoutineFailed?.Invoke(exception);
}
