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
