using System.Security.Cryptography;
using System.Text;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Synchronization;

/// <summary>
/// Which social profile belongs to which player. The networks are simulated: whoever comes first with a profile's id sets
/// its secret, and nobody gets in without it later.
/// </summary>
internal sealed class Profiles
{
    private readonly Database _database;

    public Profiles(Database database)
    {
        _database = database;
        database.AddTable("profile_secrets (network integer, id text, secret_hash text not null, primary key (network, id))");
        database.AddTable("forgotten_secrets (network integer, id text, user_id text not null, primary key (network, id))");
        database.AddTable("profiles (network integer, id text, user_id text not null unique, primary key (network, id))");
        database.AddTable("signed_out (user_id text primary key)");
    }

    /// <param name="profile">The profile that somebody names.</param>
    /// <param name="secret">Their proof that it is theirs.</param>
    /// <param name="userId">Who they are.</param>
    /// <param name="isWeak">Whether the secret is too easy to guess for a new one. Old ones hold.</param>
    public bool IsSecretRight(Profile profile, string secret, string userId, bool isWeak) => _database.Run(connection =>
    {
        var hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
        if (!isWeak)
        {
            if (connection.Execute(
                "delete from forgotten_secrets where network = $1 and id = $2 and user_id = $3", profile.Network, profile.Id, userId) > 0)
                connection.Execute("delete from profile_secrets where network = $1 and id = $2", profile.Network, profile.Id);
            connection.Execute("insert or ignore into profile_secrets values ($1, $2, $3)", profile.Network, profile.Id, hash);
        }
        return connection.Select(
            _ => true, "select 1 from profile_secrets where network = $1 and id = $2 and secret_hash = $3",
            profile.Network, profile.Id, hash).Count > 0;
    });

    /// <summary>
    /// Lets a player set a new secret for the profiles of a name, with their next sign-in. Nobody else can.
    /// </summary>
    /// <returns>Whether there is such a profile.</returns>
    public bool ForgetSecret(string id, string userId) => _database.Run(connection => connection.Execute(
        "insert or replace into forgotten_secrets select network, id, $2 from profile_secrets where id = $1", id, userId)) > 0;

    public string? FindUser(Profile profile) => _database.Run(connection => connection
        .Select(row => row.GetString(0), "select user_id from profiles where network = $1 and id = $2", profile.Network, profile.Id)
        .SingleOrDefault());

    public Profile? Find(string userId) => _database.Run(connection => connection
        .Select(row => new Profile(row.GetInt32(0), row.GetString(1)), "select network, id from profiles where user_id = $1", userId)
        .SingleOrDefault());

    /// <summary>Gives the player the profile, in place of one that they had. Whoever had it before is signed out.</summary>
    public void Bind(Profile profile, string userId) => _database.Run(connection =>
    {
        if (FindUser(profile) is { } former && former != userId)
            connection.Execute("insert or ignore into signed_out values ($1)", former);
        connection.Execute("delete from profiles where user_id = $1", userId);
        return connection.Execute("insert or replace into profiles values ($1, $2, $3)", profile.Network, profile.Id, userId);
    });

    /// <summary>Whether another player took this one's profile, and the game has not heard of it yet.</summary>
    public bool IsSignedOut(string userId) => _database.Run(connection =>
        connection.Select(_ => true, "select 1 from signed_out where user_id = $1", userId).Count > 0);

    public void SetSignOutKnown(string userId) =>
        _database.Run(connection => connection.Execute("delete from signed_out where user_id = $1", userId));

    /// <summary>Forgets the player, their profile and its secret.</summary>
    public void Delete(string userId) => _database.Run(connection =>
    {
        if (Find(userId) is { } profile)
        {
            connection.Execute("delete from profile_secrets where network = $1 and id = $2", profile.Network, profile.Id);
            connection.Execute("delete from forgotten_secrets where network = $1 and id = $2", profile.Network, profile.Id);
        }
        connection.Execute("delete from forgotten_secrets where user_id = $1", userId);
        connection.Execute("delete from signed_out where user_id = $1", userId);
        return connection.Execute("delete from profiles where user_id = $1", userId);
    });
}
