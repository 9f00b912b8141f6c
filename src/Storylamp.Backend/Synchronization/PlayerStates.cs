using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Synchronization;

/// <summary>
/// The progress of the players. Each has one state that holds. One that a game sent while another device had gone on is
/// kept beside it as an offer, until the game says which of the two it shall be.
/// </summary>
internal sealed class PlayerStates
{
    private readonly Database _database;
    private readonly TimeProvider _clock;

    public PlayerStates(Database database, TimeProvider clock)
    {
        (_database, _clock) = (database, clock);
        // An offer names the state that it would replace; 0 stands for none.
        database.AddTable("saved_states (state_id integer primary key autoincrement, user_id text not null, "
            + "content text not null, is_offer integer not null, replaces integer not null)", lookedUpBy: "user_id");
        database.AddTable("offers (device_hash text primary key, state_id integer not null)", lookedUpBy: "state_id");
    }

    public PlayerState? Find(string userId) => Select("user_id = $1 and not is_offer", userId);

    /// <summary>Takes the place of the player's state. Offers that were made for that one are void.</summary>
    public PlayerState Put(string userId, Dictionary<string, string> values)
    {
        Delete(userId);
        return Add(userId, values, isOffer: false, replaces: 0);
    }

    /// <summary>The device's latest offer; one that was not taken is forgotten. Those of other devices stay.</summary>
    public PlayerState Offer(string userId, string device, Dictionary<string, string> values) => _database.Run(connection =>
    {
        connection.Execute("delete from saved_states where state_id = (select state_id from offers where device_hash = $1)", device);
        var offer = Add(userId, values, isOffer: true, Find(userId)?.Id ?? 0);
        connection.Execute("insert or replace into offers values ($1, $2)", device, offer.Id);
        return offer;
    });

    /// <summary>Makes a state the one that holds; null when it is unknown, or another has come in the place that it was for.</summary>
    public PlayerState? Choose(string userId, string stateId)
    {
        var current = Find(userId);
        if (current?.Id.ToString() == stateId)
            return current;
        var offer = Select(
            "user_id = $1 and is_offer and cast(state_id as text) = $2 and replaces = $3", userId, stateId, current?.Id ?? 0);
        return offer == null ? null : Put(userId, offer.Values);
    }

    public void Delete(string userId) => _database.Run(connection =>
    {
        connection.Execute("delete from offers where state_id in (select state_id from saved_states where user_id = $1)", userId);
        return connection.Execute("delete from saved_states where user_id = $1", userId);
    });

    /// <remarks>
    /// The id is the time, or the next free number. So no id comes twice even if the file was lost or a backup restored, and
    /// a game that names an old one is not taken for one that knows the newest state.
    /// </remarks>
    private PlayerState Add(string userId, Dictionary<string, string> values, bool isOffer, long replaces) =>
        _database.Run(connection => connection.Select(
            row => new PlayerState(row.GetInt64(0), userId, values),
            "insert into saved_states values (max($1, coalesce((select seq from sqlite_sequence where name = 'saved_states'), 0) + 1), "
            + "$2, $3, $4, $5) returning state_id",
            _clock.GetUtcNow().ToUnixTimeMilliseconds(), userId, StateText.Write(values), isOffer, replaces).Single());

    private PlayerState? Select(string condition, params object[] values) => _database.Run(connection => connection
        .Select(
            row => (Id: row.GetInt64(0), UserId: row.GetString(1), Values: StateText.Read(row.GetFieldValue<byte[]>(2))),
            "select state_id, user_id, content from saved_states where " + condition, values)
        // One that a broken disk has spoiled is none; the game brings it again.
        .Where(state => state.Values != null)
        .Select(state => new PlayerState(state.Id, state.UserId, state.Values!))
        .SingleOrDefault());
}
