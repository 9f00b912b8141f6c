using Microsoft.Data.Sqlite;

namespace Storylamp.Backend.Storage;

/// <summary>A piece of work that waits for the database, and those who wait for its result.</summary>
internal abstract class QueuedWork
{
    /// <summary>Does all of them as one change of the file. Nobody hears of a success before it is on the disk.</summary>
    public static void Do(IReadOnlyList<QueuedWork> batch, Database database)
    {
        try
        {
            database.Run(connection =>
            {
                foreach (var work in batch)
                    work.DoAlone(connection);
                return 0;
            });
        }
        catch (Exception exception)
        {
            foreach (var work in batch)
                work.Fail(exception);
        }
        foreach (var work in batch)
            work.Tell();
    }

    protected abstract void Do();

    protected abstract void Fail(Exception exception);

    protected abstract void Tell();

    private void DoAlone(SqliteConnection connection)
    {
        connection.Execute("savepoint work");
        try
        {
            Do();
        }
        catch (Exception exception) when (!Database.IsOfFullDisk(exception) && (exception is not SqliteException damage || !DamagedFile.IsMeantBy(damage)))
        {
            Fail(exception);
            connection.Execute("rollback to work");
        }
        connection.Execute("release work");
    }
}

internal sealed class QueuedWork<T>(Func<T> work) : QueuedWork
{
    private readonly TaskCompletionSource<T> _result = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private Exception? _failure;
    private T? _value;

    public Task<T> Result => _result.Task;

    protected override void Do() => (_value, _failure) = (work(), null);

    protected override void Fail(Exception exception) => _failure = exception;

    protected override void Tell()
    {
        if (_failure == null)
            _result.SetResult(_value!);
        else
            _result.SetException(_failure);
    }
}
