using System.Threading.Channels;
using Microsoft.Data.Sqlite;

namespace Storylamp.Backend.Storage;

/// <summary>
/// What the backend remembers over restarts. The file is opened by the first who needs it; one piece of work at a time
/// has it, and either all or nothing of that work is kept. Work within work belongs to it. A file that a broken disk has
/// damaged is replaced by what can still be read of it, since otherwise no request would ever be answered.
/// </summary>
public sealed class Database : IDisposable
{
    /// <summary>What the file is called in the backend's data folder.</summary>
    public const string FileName = "backend.db";

    /// <summary>So many at most share one write to the disk; the first of them waits for the last.</summary>
    private const int LargestBatch = 100;

    /// <summary>The number that failures of a full disk have.</summary>
    private const int DiskIsFull = 13;

    /// <summary>The version since which nothing that was deleted stays in the file.</summary>
    private const int ErasesDeleted = 1;

    private readonly Lock _lock = new();
    private readonly List<string> _tables = [];
    private readonly List<string> _indexes = [];
    private readonly Channel<QueuedWork> _queue = Channel.CreateUnbounded<QueuedWork>(new UnboundedChannelOptions { SingleReader = true });
    private readonly string _path;
    private readonly BackendOptions _options;
    private SqliteConnection? _connection;
    private bool _isAtWork;

    internal Database(BackendOptions options)
    {
        (_path, _options) = (Path.Combine(options.DataFolder, FileName), options);
        _ = WorkOff();
    }

    private bool CanReplace => !_options.IsBesideServer;

    /// <summary>Whether there was no room on the disk. The file has then taken back the whole change by itself.</summary>
    public static bool IsOfFullDisk(Exception exception) => exception is SqliteException { SqliteErrorCode: DiskIsFull };

    /// <summary>Looks into a server's data, also while it runs.</summary>
    public static SqliteConnection OpenToRead(string dataFolder)
    {
        var path = Path.Combine(dataFolder, FileName);
        LeftoverLog.DeleteIfOfAnother(path);
        var source = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, Mode = SqliteOpenMode.ReadOnly };
        var connection = new SqliteConnection(source.ToString());
        connection.Open();
        return connection;
    }

    /// <summary>Declares a table and its columns, such as "accounts (user_id text primary key)", before the first work.</summary>
    /// <param name="definition">The table.</param>
    /// <param name="lookedUpBy">Columns by which rows are found besides the keys. Without it, each look would read the whole table.</param>
    public void AddTable(string definition, params string[] lookedUpBy)
    {
        _tables.Add(definition);
        var name = definition[..definition.IndexOf(' ')];
        _indexes.AddRange(lookedUpBy.Select(column => $"{name}_{column} on {name} ({column})"));
    }

    /// <summary>Does the work now; the thread waits for its turn.</summary>
    public T Run<T>(Func<SqliteConnection, T> work)
    {
        lock (_lock)
        {
            if (_isAtWork)
                return work(_connection!);
            try
            {
                return Transact(work);
            }
            catch (SqliteException exception) when (CanReplace && DamagedFile.IsMeantBy(exception))
            {
                Replace();
                return Transact(work);
            }
        }
    }

    /// <summary>Leaves no readable trace of what was deleted, neither in the file nor in anything beside it.</summary>
    public void EraseDeleted()
    {
        lock (_lock)
        {
            _connection?.Execute("pragma wal_checkpoint(truncate)");
            new DamagedFile(_path).DeleteKept();
        }
    }

    /// <summary>
    /// Does the work when its turn comes, without keeping a thread waiting. What is queued meanwhile shares one write to the
    /// disk, but each succeeds or fails by itself.
    /// </summary>
    public Task<T> Queue<T>(Func<T> work)
    {
        var queued = new QueuedWork<T>(work);
        return _queue.Writer.TryWrite(queued) ? queued.Result : throw new ObjectDisposedException(nameof(Database));
    }

    public void Dispose()
    {
        _queue.Writer.TryComplete();
        lock (_lock)
            _connection?.Dispose();
    }

    private async Task WorkOff()
    {
        var batch = new List<QueuedWork>();
        while (await _queue.Reader.WaitToReadAsync().ConfigureAwait(false))
        {
            while (batch.Count < LargestBatch && _queue.Reader.TryRead(out var work))
                batch.Add(work);
            QueuedWork.Do(batch, this);
            batch.Clear();
        }
    }

    private T Transact<T>(Func<SqliteConnection, T> work)
    {
        _connection ??= Open();
        using var transaction = _connection.BeginTransaction();
        _isAtWork = true;
        try
        {
            var result = work(_connection);
            transaction.Commit();
            return result;
        }
        finally
        {
            _isAtWork = false;
        }
    }

    private SqliteConnection Open()
    {
        if (CanReplace)
            new DamagedFile(_path).EndReplacement();
        return Connect(_path);
    }

    private SqliteConnection Connect(string path)
    {
        PrivateFile.Prepare(path);
        LeftoverLog.DeleteIfOfAnother(path);
        var source = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false };
        var connection = new SqliteConnection(source.ToString());
        try
        {
            connection.Open();
            connection.Execute("pragma journal_mode = wal");
            EraseOnDelete(connection);
            foreach (var table in _tables)
                connection.Execute("create table if not exists " + table);
            foreach (var index in _indexes)
                connection.Execute("create index if not exists " + index);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>A file of an earlier version may be full of what was deleted, and is written anew, once.</summary>
    private static void EraseOnDelete(SqliteConnection connection)
    {
        connection.Execute("pragma secure_delete = on");
        if (connection.Select(row => row.GetInt32(0), "pragma user_version").Single() >= ErasesDeleted)
            return;
        connection.Execute("vacuum");
        connection.Execute($"pragma user_version = {ErasesDeleted}");
    }

    private void Replace()
    {
        _connection?.Dispose();
        _connection = null;
        var kept = new DamagedFile(_path).Replace(Connect, _tables.Select(table => table[..table.IndexOf(' ')]), _options.MayForgetAll);
        _options.OnFailure(new DamageException($"The database was damaged. What could be read of it is in a new one; the damaged one is now {kept}. "
            + "While no server runs, a backup can take its place."));
    }
}
