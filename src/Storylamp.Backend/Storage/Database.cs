using Microsoft.Data.Sqlite;

namespace Storylamp.Backend.Storage;

/// <summary>
/// What the backend remembers over restarts. The file is opened by the first who needs it; one piece of work at a time
/// has it, and either all or nothing of that work is kept. Work within work belongs to it. A file that a broken disk has left
/// unreadable is set aside as ".bad", since without a new one no request would ever be answered.
/// </summary>
public sealed class Database(string path, Action<Exception> onFailure) : IDisposable
{
    /// <summary>What the file is called in the backend's data folder.</summary>
    public const string FileName = "backend.db";

    private const int NoDatabase = 26;

    /// <summary>The version since which nothing that was deleted stays in the file.</summary>
    private const int ErasesDeleted = 1;

    private readonly Lock _lock = new();
    private readonly List<string> _tables = [];
    private SqliteConnection? _connection;
    private bool _isAtWork;

    /// <summary>Declares a table and its columns, such as "accounts (user_id text primary key)", before the first work.</summary>
    public void AddTable(string definition) => _tables.Add(definition);

    public T Run<T>(Func<SqliteConnection, T> work)
    {
        lock (_lock)
        {
            if (_isAtWork)
                return work(_connection!);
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
    }

    /// <summary>Leaves no readable trace of what was deleted, neither in the file nor in the journal beside it.</summary>
    public void EraseDeleted()
    {
        lock (_lock)
            _connection?.Execute("pragma wal_checkpoint(truncate)");
    }

    public void Dispose()
    {
        lock (_lock)
            _connection?.Dispose();
    }

    private SqliteConnection Open()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        try
        {
            return Connect();
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == NoDatabase)
        {
            onFailure(exception);
            SetAside();
            return Connect();
        }
    }

    private SqliteConnection Connect()
    {
        var source = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false };
        var connection = new SqliteConnection(source.ToString());
        try
        {
            connection.Open();
            connection.Execute("pragma journal_mode = wal");
            EraseOnDelete(connection);
            foreach (var table in _tables)
                connection.Execute("create table if not exists " + table);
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

    private void SetAside()
    {
        // What was written last lies beside the file, and would be taken for the new one's.
        foreach (var part in (string[])["-wal", "-shm", ""])
        {
            if (File.Exists(path + part))
                File.Move(path + part, path + ".bad" + part, overwrite: true);
        }
    }
}
