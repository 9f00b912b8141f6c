using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;
using Storylamp.Backend.Storage;

namespace Storylamp.Backend.Synchronization;

/// <summary>
/// Which social profile belongs to which player. The networks are simulated: whoever comes first with a profile's id sets
/// its secret, and nobody gets in without it later.
/// </summary>
internal sealed class Profiles
{
    /// <summary>Who may set a new secret. The second table is that of earlier versions, and holds for whoever the device is then.</summary>
    private static readonly string[] Permissions = ["new_secrets", "forgotten_secrets"];

    private readonly Database _database;

    /// <summary>Earlier versions did not write down the names.</summary>
    private bool _areNamesWhole;

    public Profiles(Database database)
    {
        _database = database;
        database.AddTable("profile_secrets (network integer, id text, secret_hash text not null, primary key (network, id))");
        database.AddTable("profile_names (name text, network integer, id text, primary key (network, id))", lookedUpBy: "name");
        database.AddTable("new_secrets (network integer, id text, device_hash text, primary key (network, id, device_hash))");
        database.AddTable("forgotten_secrets (network integer, id text, user_id text not null, primary key (network, id))");
        database.AddTable("profiles (network integer, id text, user_id text not null unique, primary key (network, id))");
        database.AddTable("signed_out (user_id text primary key)");
    }

    /// <summary>
    /// The profile that somebody means, however they write its name: capitals make no other one. Those that differ only so since
    /// earlier versions are each found by the exact writing.
    /// </summary>
    public Profile FindMeant(Profile typed) => _database.Run(connection =>
        FindMeant(connection, typed.Id).Find(profile => profile.Network == typed.Network) ?? typed);

    /// <param name="profile">The profile that somebody names.</param>
    /// <param name="secret">Their proof that it is theirs.</param>
    /// <param name="device">What they sign in from.</param>
    /// <param name="isWeak">Whether the secret is too easy to guess for a new one. Old ones hold.</param>
    public bool IsSecretRight(Profile profile, string secret, string device, bool isWeak) => _database.Run(connection =>
    {
        var hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
        if (!isWeak)
        {
            if (MaySetSecret(connection, profile, device))
                Delete(connection, profile, ["profile_secrets", .. Permissions]);
            connection.Execute("insert or ignore into profile_secrets values ($1, $2, $3)", profile.Network, profile.Id, hash);
            NoteName(connection, profile);
        }
        return connection.Select(
            _ => true, "select 1 from profile_secrets where network = $1 and id = $2 and secret_hash = $3",
            profile.Network, profile.Id, hash).Count > 0;
    });

    /// <summary>
    /// Lets a player set a new secret for the profiles of a name, with the next sign-in from a device that is theirs now. It stays
    /// allowed there when they sign out, and nowhere else.
    /// </summary>
    /// <returns>Whether there is such a profile.</returns>
    public bool ForgetSecret(string id, string userId) => _database.Run(connection =>
    {
        var profiles = FindMeant(connection, id);
        foreach (var profile in profiles)
        {
            Delete(connection, profile, Permissions);
            connection.Execute(
                "insert into new_secrets select $1, $2, device_hash from devices where user_id = $3", profile.Network, profile.Id, userId);
        }
        return profiles.Count > 0;
    });

    public string? FindUser(Profile profile) => _database.Run(connection => connection
        .Select(row => row.GetString(0), "select user_id from profiles where network = $1 and id = $2", profile.Network, profile.Id)
        .SingleOrDefault());

    public Profile? Find(string userId) => _database.Run(connection => connection
        .Select(ReadProfile, "select network, id from profiles where user_id = $1", userId)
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
            Delete(connection, profile, ["profile_secrets", "profile_names", .. Permissions]);
        }
        connection.Execute("delete from new_secrets where device_hash in (select device_hash from devices where user_id = $1)", userId);
        connection.Execute("delete from forgotten_secrets where user_id = $1", userId);
        connection.Execute("delete from signed_out where user_id = $1", userId);
        return connection.Execute("delete from profiles where user_id = $1", userId);
    });

    private static string NameOf(string id) => id.Trim().ToLowerInvariant();

    private static int NoteName(SqliteConnection connection, Profile profile) => connection.Execute(
        "insert or ignore into profile_names values ($1, $2, $3)", NameOf(profile.Id), profile.Network, profile.Id);

    private static bool MaySetSecret(SqliteConnection connection, Profile profile, string device) => connection.Select(
        _ => true,
        """
        select 1 from new_secrets where network = $1 and id = $2 and device_hash = $3
        union select 1 from forgotten_secrets join devices using (user_id) where network = $1 and id = $2 and device_hash = $3
        """,
        profile.Network, profile.Id, device).Count > 0;

    private static void Delete(SqliteConnection connection, Profile profile, IEnumerable<string> tables)
    {
        foreach (var table in tables)
            connection.Execute($"delete from {table} where network = $1 and id = $2", profile.Network, profile.Id);
    }

    /// <summary>The profile of this name at each network that knows one.</summary>
    private List<Profile> FindMeant(SqliteConnection connection, string id)
    {
        if (!_areNamesWhole)
        {
            foreach (var profile in connection.Select(ReadProfile, "select network, id from profile_secrets except select network, id from profile_names"))
                NoteName(connection, profile);
            _areNamesWhole = true;
        }
        return [.. connection
            .Select(ReadProfile, "select network, id from profile_names where name = $1 order by id = $2 desc, rowid", NameOf(id), id.Trim())
            .DistinctBy(profile => profile.Network)];
    }

    private static Profile ReadProfile(SqliteDataReader row) => new(row.GetInt32(0), row.GetString(1));
}
