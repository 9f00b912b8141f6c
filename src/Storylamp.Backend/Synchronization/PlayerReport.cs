using Microsoft.Data.Sqlite;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Synchronization;

/// <summary>Tells an operator in the terminal what the server holds for its players. It reads alone, also beside a running server.</summary>
public static class PlayerReport
{
    private const int LongestValue = 160;

    /// <summary>So begins the date of a game that has not saved anything yet.</summary>
    private const string Never = "0001-01-01";

    private const string Query = """
        select user_id, state_id, content,
            (select count(*) from devices where devices.user_id = saved_states.user_id),
            (select id from profiles where profiles.user_id = saved_states.user_id)
        from saved_states where not is_offer and ($1 = '' or user_id = $1) order by state_id desc
        """;

    /// <param name="dataFolder">Where the server keeps its data.</param>
    /// <param name="userId">The player whose state is written out; all players are listed when it is empty.</param>
    /// <param name="output">The terminal.</param>
    /// <returns>Whether there is anybody to tell about.</returns>
    public static bool Write(string dataFolder, string userId, TextWriter output)
    {
        using var connection = Database.OpenToRead(dataFolder);
        return connection.Select(row => Write(row, isWhole: userId.Length > 0, output), Query, userId).Count > 0;
    }

    private static bool Write(SqliteDataReader row, bool isWhole, TextWriter output)
    {
        var state = StateText.Read(row.GetFieldValue<byte[]>(2)) ?? new Dictionary<string, string> { ["damaged"] = "the game brings it again" };
        var profile = row.IsDBNull(4) ? "no profile" : "profile " + row.GetString(4);
        var saved = state.GetValueOrDefault("last_saved");
        var change = saved?.StartsWith(Never, StringComparison.Ordinal) == true ? "has only just started" : $"last changed {saved}";
        WriteLine($"{row.GetString(0)}  state {row.GetInt64(1)}, {state.Count} entries, {change}, {row.GetInt32(3)} device(s), {profile}");
        foreach (var (key, value) in isWhole ? state : [])
            WriteLine($"  {key}: {(value.Length <= LongestValue ? value : $"{value[..LongestValue]}... ({value.Length} letters)")}");
        return true;

        // What players send must not command the terminal.
        void WriteLine(string line) =>
            output.WriteLine(string.Concat(line.Select(letter => char.IsControl(letter) ? '?' : letter)));
    }
}
