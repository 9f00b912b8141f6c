using Storylamp.Backend.Storage;

namespace Storylamp.Backend;

/// <summary>Tells what requests broke. On a full disk nearly all of them fail, so that is one sentence, and once an hour.</summary>
internal sealed class FailureReport(BackendOptions options)
{
    private readonly Lock _lock = new();
    private DateTimeOffset _nextTime;

    public void Tell(Exception exception)
    {
        if (!Database.IsOfFullDisk(exception))
        {
            options.OnFailure(exception);
            return;
        }
        lock (_lock)
        {
            if (options.Clock.GetUtcNow() < _nextTime)
                return;
            _nextTime = options.Clock.GetUtcNow().AddHours(1);
        }
        options.OnFailure(new DamageException("The disk is full. The players' progress is not kept here until there is room again; their games hold it meanwhile."));
    }
}
