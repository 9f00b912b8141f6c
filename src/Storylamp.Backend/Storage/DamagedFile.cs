using Microsoft.Data.Sqlite;

namespace Storylamp.Backend.Storage;

/// <summary>A database that a broken disk has damaged.</summary>
internal sealed class DamagedFile(string path)
{
    private const int Corrupt = 11;
    private const int NoDatabase = 26;

    /// <summary>The file is older than the table, or the list of tables is lost.</summary>
    private const int NoTable = 1;

    /// <summary>The file, and what was written last beside it.</summary>
    private static readonly string[] Parts = ["", "-wal", "-shm"];

    private string Kept => path + ".bad";

    private string Replacement => path + ".new";

    public static bool IsMeantBy(SqliteException exception) => exception.SqliteErrorCode is Corrupt or NoDatabase;

    /// <summary>
    /// Puts a new file in its place, with what can still be read; the rest the games bring again. The damaged one is kept as
    /// ".bad", the last one wins.
    /// </summary>
    /// <param name="connect">Makes a database with all tables.</param>
    /// <param name="tables">Their names.</param>
    /// <param name="canBeEmpty">Whether it is replaced also when nothing of it can be read.</param>
    /// <returns>Where the damaged one is now.</returns>
    /// <exception cref="DamageException">Nothing can be read, and so nothing was done.</exception>
    public string Replace(Func<string, SqliteConnection> connect, IEnumerable<string> tables, bool canBeEmpty)
    {
        Delete(Replacement);
        try
        {
            using var target = connect(Replacement);
            if (CopyTo(target, tables) == 0 && !canBeEmpty)
            {
                throw new DamageException(
                    $"{path} is damaged, and nothing of it can be read: the server would know nobody any more. Put a backup in its place, "
                    + "or move the file away to begin with an empty one.");
            }
        }
        catch
        {
            // On a full disk it would take the room that the next attempt needs.
            Delete(Replacement);
            throw;
        }
        DeleteKept();
        Exchange();
        return Kept;
    }

    /// <summary>Ends a replacement that a kill has cut short between the two files.</summary>
    public void EndReplacement()
    {
        if (!File.Exists(path) && File.Exists(Replacement))
            Exchange();
    }

    /// <summary>Deletes what was kept of an earlier damage.</summary>
    public void DeleteKept() => Delete(Kept);

    private static void Delete(string file)
    {
        foreach (var part in Parts)
            File.Delete(file + part);
    }

    /// <remarks>The damaged file goes first, so that its absence tells that the rest is to be done.</remarks>
    private void Exchange()
    {
        foreach (var part in Parts.Where(part => File.Exists(path + part)))
            File.Move(path + part, Kept + part, overwrite: true);
        File.Move(Replacement, path);
    }

    /// <returns>How many rows there are now.</returns>
    private int CopyTo(SqliteConnection target, IEnumerable<string> tables)
    {
        var place = new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, Mode = SqliteOpenMode.ReadOnly };
        using var source = new SqliteConnection(place.ToString());
        using var transaction = target.BeginTransaction();
        // From both ends, each up to where the damage is.
        var rows = 0;
        foreach (var table in tables)
        {
            _ = Copy(source, target, table, "rowid") || Copy(source, target, table, "rowid desc");
            rows += target.Select(row => row.GetInt32(0), $"select count(*) from {table}").Single();
        }
        transaction.Commit();
        return rows;
    }

    /// <summary>Whether nothing of the table is missing.</summary>
    private static bool Copy(SqliteConnection source, SqliteConnection target, string table, string order)
    {
        try
        {
            source.Open();
            source.Select(row => Insert(target, table, row), $"select * from {table} order by {order}");
            return true;
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode is Corrupt or NoDatabase or NoTable)
        {
            return false;
        }
    }

    private static int Insert(SqliteConnection target, string table, SqliteDataReader row)
    {
        var values = new object[row.FieldCount];
        row.GetValues(values);
        return target.Execute($"insert or ignore into {table} values ({string.Join(", ", values.Select((_, i) => $"${i + 1}"))})", values);
    }
}
