using System.Text.Json;
using Storylamp.Backend.Api;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Synchronization;

/// <summary>
/// The progress of the players. Each has one state that holds. One that a game sent while another device had gone on is
/// kept beside it as an offer, until the game says which of the two it shall be.
/// </summary>
internal sealed class PlayerStates
{
    private readonly Database _database;

    public PlayerStates(Database database)
    {
        _database = database;
        // Each names the state whose place it took, or would take; 0 stands for none.
        database.AddTable("player_states (state_id integer primary key autoincrement, user_id text not null, "
            + "device text not null, content text not null, is_offer integer not null, replaces integer not null)");
    }

    public PlayerState? Find(string userId) => Select("user_id = $1 and not is_offer", userId);

    /// <summary>Takes the place of the player's state. Offers that were made for that one are void.</summary>
    /// <param name="userId">The player.</param>
    /// <param name="device">Who sent the state.</param>
    /// <param name="values">What is in it.</param>
    public PlayerState Put(string userId, string device, Dictionary<string, string> values)
    {
        var former = Find(userId)?.Id ?? 0;
        Delete(userId);
        return Add(userId, device, values, isOffer: false, former);
    }

    /// <summary>The player's latest offer; one that was not taken is forgotten.</summary>
    public PlayerState Offer(string userId, string device, Dictionary<string, string> values)
    {
        _database.Run(connection => connection.Execute("delete from player_states where user_id = $1 and is_offer", userId));
        return Add(userId, device, values, isOffer: true, Find(userId)?.Id ?? 0);
    }

    /// <summary>Makes a state the one that holds; null when it is unknown, or another has come in the place that it was for.</summary>
    public PlayerState? Choose(string userId, string stateId)
    {
        var current = Find(userId);
        if (current?.Id.ToString() == stateId)
            return current;
        var offer = Select(
            "user_id = $1 and is_offer and cast(state_id as text) = $2 and replaces = $3", userId, stateId, current?.Id ?? 0);
        return offer == null ? null : Put(userId, offer.Device, offer.Values);
    }

    public void Delete(string userId) =>
        _database.Run(connection => connection.Execute("delete from player_states where user_id = $1", userId));

    private PlayerState Add(string userId, string device, Dictionary<string, string> values, bool isOffer, long replaces) =>
        _database.Run(connection => connection.Select(
            row => new PlayerState(row.GetInt64(0), userId, device, replaces, values),
            "insert into player_states (user_id, device, content, is_offer, replaces) values ($1, $2, $3, $4, $5) returning state_id",
            userId, device, JsonSerializer.Serialize(values, ApiJson.Options), isOffer, replaces).Single());

    private PlayerState? Select(string condition, params object[] values) => _database.Run(connection => connection
        .Select(
            row => new PlayerState(
                row.GetInt64(0), row.GetString(1), row.GetString(2), row.GetInt64(3),
                JsonSerializer.Deserialize<Dictionary<string, string>>(row.GetString(4))!),
            "select state_id, user_id, device, replaces, content from player_states where " + condition, values)
        .SingleOrDefault());
}
