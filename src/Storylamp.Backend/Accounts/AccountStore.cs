using System.Security.Cryptography;
using System.Text;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Accounts;

/// <summary>The players that the server knows, and the tokens by which their games prove who they are.</summary>
public sealed class AccountStore
{
    private readonly Database _database;

    internal AccountStore(Database database)
    {
        _database = database;
        database.AddTable("accounts (user_id text primary key, token_hash text not null unique)");
        database.AddTable("devices (device_hash text primary key, user_id text not null)");
    }

    /// <summary>A new player. Only the game keeps the token itself.</summary>
    public (string UserId, string Token) Create() => Install(Guid.NewGuid().ToString());

    /// <summary>The player of a device, new where the device is, with a new token; one that was given before ends.</summary>
    public (string UserId, string Token) Install(string deviceId)
    {
        var token = RandomNumberGenerator.GetHexString(32, lowercase: true);
        var userId = _database.Run(connection =>
        {
            var known = connection
                .Select(row => row.GetString(0), "select user_id from devices where device_hash = $1", Hash(deviceId))
                .SingleOrDefault();
            var user = known ?? Guid.NewGuid().ToString();
            if (known == null)
                connection.Execute("insert into devices values ($1, $2)", Hash(deviceId), user);
            connection.Execute("insert or replace into accounts values ($1, $2)", user, Hash(token));
            return user;
        });
        return (userId, token);
    }

    public string? FindUser(string token) => _database.Run(connection => connection
        .Select(row => row.GetString(0), "select user_id from accounts where token_hash = $1", Hash(token))
        .SingleOrDefault());

    /// <summary>Forgets the player. Their device is a new one then.</summary>
    public void Delete(string userId) => _database.Run(connection =>
        connection.Execute("delete from devices where user_id = $1", userId)
        + connection.Execute("delete from accounts where user_id = $1", userId));

    private static string Hash(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
