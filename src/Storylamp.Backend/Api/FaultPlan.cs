using Storylamp.Backend.Settings;

namespace Storylamp.Backend.Api;

/// <summary>The faults on demand: those of the settings file, and those that a test adds while the backend runs.</summary>
public sealed class FaultPlan
{
    private readonly BackendServices _services;
    private readonly Lazy<List<Fault>> _faults;
    private readonly Lock _lock = new();
    private int _delayed;

    internal FaultPlan(BackendServices services)
    {
        _services = services;
        _faults = new Lazy<List<Fault>>(() => [.. services.Settings.Faults.Select(settings => new Fault(settings))]);
    }

    /// <summary>How many requests are being let wait; a test's clock may go on while it does.</summary>
    public int Delayed => Volatile.Read(ref _delayed);

    public void Add(FaultSettings settings)
    {
        lock (_lock)
            _faults.Value.Add(new Fault(settings));
    }

    public void Clear()
    {
        lock (_lock)
            _faults.Value.Clear();
    }

    internal async Task Apply(HttpContext context, RequestDelegate next)
    {
        if (Take(context.Request.Path) is not { } fault)
        {
            await next(context);
            return;
        }
        if (fault.DelaySeconds > 0)
            await Delay(TimeSpan.FromSeconds(fault.DelaySeconds), context.RequestAborted);
        if (fault.LosesAnswer)
        {
            context.Response.Body = Stream.Null;
            await next(context);
        }
        if (fault.Offline || fault.LosesAnswer)
            context.Abort();
        else if (fault.Status > 0)
            await Fail(context.Response, fault);
        else
            await next(context);
    }

    private static async Task Fail(HttpResponse response, FaultSettings fault)
    {
        response.StatusCode = fault.Status;
        await response.WriteAsJsonAsync(new ApiError { code = fault.Code, httpCode = fault.Status }.ToJson(), ApiJson.Wire.JsonObject);
    }

    private FaultSettings? Take(string path)
    {
        lock (_lock)
            return _faults.Value.Find(fault => fault.Hits(path))?.Settings;
    }

    private async Task Delay(TimeSpan time, CancellationToken cancel)
    {
        var passed = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Interlocked.Increment(ref _delayed);
        // The count goes down within the timer's call, so that a test's clock does not run on while the answer is made.
        using var timer = _services.Clock.CreateTimer(_ => End(), null, time, Timeout.InfiniteTimeSpan);
        using var aborted = cancel.Register(End);
        await passed.Task;

        void End()
        {
            if (passed.TrySetResult())
                Interlocked.Decrement(ref _delayed);
        }
    }
}
