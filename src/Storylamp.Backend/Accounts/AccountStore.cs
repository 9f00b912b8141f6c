using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Accounts;

/// <summary>
/// The devices that the server knows, the player of each, and the token by which its game proves who it is. Several
/// devices may play as one player.
/// </summary>
public sealed class AccountStore
{
    private readonly Database _database;

    internal AccountStore(Database database)
    {
        _database = database;
        database.AddTable("devices (device_hash text primary key, user_id text not null)", lookedUpBy: "user_id");
        database.AddTable("device_tokens (device_hash text primary key, token_hash text not null unique)");
        database.AddTable("device_secrets (secret_hash text primary key, device_hash text not null)", lookedUpBy: "device_hash");
    }

    /// <summary>
    /// The player of a device, new where the device is, with a token of its own; one that was given before ends. What the
    /// device is called in logs and to support opens nothing.
    /// </summary>
    /// <param name="secret">What only the device knows; null from games that have none yet.</param>
    /// <param name="token">The one that the device has, if any. It proves who it is until the secret is known.</param>
    public (string UserId, string Token) Install(string? secret = null, string? token = null) => _database.Run(connection =>
    {
        var device = (secret == null ? null : FindBySecret(connection, Hash(secret)))
            ?? (token == null ? null : FindDevice(token))
            ?? Hash(Guid.NewGuid().ToString());
        if (secret != null)
            connection.Execute("insert or ignore into device_secrets values ($1, $2)", Hash(secret), device);
        connection.Execute("insert or ignore into devices values ($1, $2)", device, Guid.NewGuid().ToString());
        if (token == null || FindDevice(token) != device)
        {
            token = RandomNumberGenerator.GetHexString(32, lowercase: true);
            connection.Execute("insert or replace into device_tokens values ($1, $2)", device, Hash(token));
        }
        return (FindUser(connection, token)!, token);
    });

    public string? FindUser(string token) => _database.Run(connection => FindUser(connection, token));

    /// <summary>The same text for a device as long as it is known.</summary>
    public string? FindDevice(string token) => _database.Run(connection => connection
        .Select(row => row.GetString(0), "select device_hash from device_tokens where token_hash = $1", Hash(token))
        .SingleOrDefault());

    public bool HasDevice(string userId) => _database.Run(connection =>
        connection.Select(_ => true, "select 1 from devices where user_id = $1 limit 1", userId).Count > 0);

    /// <summary>From now on the token's device plays as another player.</summary>
    public void Move(string token, string userId) => _database.Run(connection => connection.Execute(
        "update devices set user_id = $1 where device_hash = (select device_hash from device_tokens where token_hash = $2)",
        userId, Hash(token)));

    /// <summary>Forgets the player. Their devices are new ones then.</summary>
    public void Delete(string userId) => _database.Run(connection =>
    {
        foreach (var table in (string[])["device_tokens", "device_secrets"])
            connection.Execute($"delete from {table} where device_hash in (select device_hash from devices where user_id = $1)", userId);
        return connection.Execute("delete from devices where user_id = $1", userId);
    });

    private static string? FindBySecret(SqliteConnection connection, string secretHash) => connection
        .Select(row => row.GetString(0), "select device_hash from device_secrets where secret_hash = $1", secretHash)
        .SingleOrDefault();

    private static string? FindUser(SqliteConnection connection, string token) => connection
        .Select(
            row => row.GetString(0), "select user_id from devices join device_tokens using (device_hash) where token_hash = $1",
            Hash(token))
        .SingleOrDefault();

    private static string Hash(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
