/*
 * Runs SQL on a connection for its callers: Execute and Select both pass their values through
 * Prepare, which binds them by position.
 */
using Microsoft.Data.Sqlite;

namespace Storylamp.Backend.Storage;

/// <summary>Statements with their values, which stand in the text as $1, $2 and so on.</summary>
public static class SqlExtensions
{
    /// <summary>The number of rows changed.</summary>
    public static int Execute(this SqliteConnection connection, string sql, params object[] values)
    {
        using var command = Prepare(connection, sql, values);
        return command.ExecuteNonQuery();
    }

    /// <summary>
    /// Calls read once per row while the reader is open and collects the results before returning;
    /// no rows give an empty list, on which a caller's Single() throws.
    /// </summary>
    public static List<T> Select<T>(
        this SqliteConnection connection, Func<SqliteDataReader, T> read, string sql, params object[] values)
    {
        using var command = Prepare(connection, sql, values);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    }

    private static SqliteCommand Prepare(SqliteConnection connection, string sql, object[] values)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        // Names count from 1, the array from 0: values[0] is bound as $1.
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i + 1}", values[i]);
        return command;
    }
}
