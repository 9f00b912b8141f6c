using System.Security.Cryptography;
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
    }

    /// <summary>A new player. Only the game keeps the token itself.</summary>
    public (string UserId, string Token) Create()
    {
        var userId = Guid.NewGuid().ToString();
        var token = RandomNumberGenerator.GetHexString(32, lowercase: true);
        _database.Run(connection => connection.Execute("insert into accounts values ($1, $2)", userId, Hash(token)));
        return (userId, token);
    }

    public string? FindUser(string token) => _database.Run(connection => connection
        .Select(row => row.GetString(0), "select user_id from accounts where token_hash = $1", Hash(token))
        .SingleOrDefault());

    private static string Hash(string token) => Convert.ToHexString(SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(token)));
}
