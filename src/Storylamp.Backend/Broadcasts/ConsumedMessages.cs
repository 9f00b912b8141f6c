/*
 * Remembers pairs of player and message in one table, whose primary key keeps each pair single.
 * The constructor adds the table, so the queries can count on it.
 */
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Broadcasts;

/// <summary>Which messages each player has had.</summary>
internal sealed class ConsumedMessages
{
    private readonly Database _database;

    public ConsumedMessages(Database database)
    {
        _database = database;
        database.AddTable("consumed_messages (user_id text, message_id text, primary key (user_id, message_id))");
    }

    public HashSet<string> Of(string userId) => _database.Run(connection => connection
        .Select(row => row.GetString(0), "select message_id from consumed_messages where user_id = $1", userId)
        .ToHashSet());

    /// <summary>
    /// Sum is what makes the lazy sequence run its inserts. A pair that is already there is
    /// ignored, so a game may report the same message again.
    /// </summary>
    public void Add(string userId, IEnumerable<string> messageIds) => _database.Run(connection => messageIds
        .Sum(id => connection.Execute("insert or ignore into consumed_messages values ($1, $2)", userId, id)));

    public void Delete(string userId) => _database.Run(connection =>
        connection.Execute("delete from consumed_messages where user_id = $1", userId));
}
