using System.Globalization;

namespace Storylamp.Backend.Synchronization;

/// <summary>What the games are told of a player and their states.</summary>
internal static class PlayerAnswers
{
    /// <summary>The player as the server knows them now, and the token that stands for them.</summary>
    public static object DescribePlayer(this BackendServices services, string userId, string token, bool knowsSecret = false) =>
        new { token, knowsSecret, playerState = services.DescribeState(userId, services.States.Find(userId)) };

    /// <summary>The state that came of an upload, and whose it is: the game may not have heard of the player's last sign-in or -out.</summary>
    public static object DescribeUpload(this BackendServices services, PlayerState state) =>
        new { stateId = state.Id, userId = state.UserId, sn = services.DescribeProfile(state.UserId) };

    /// <summary>Lets the game choose between states of different players, or between one player's state and an offer for it.</summary>
    /// <param name="own">The one that the asking game goes by; the first of them.</param>
    public static object DescribeConflict(this BackendServices services, PlayerState own, params PlayerState[] others) => new
    {
        conflictChoices = others.Prepend(own).ToDictionary(Key, state => services.DescribeState(state.UserId, state)),
        clientStateId = Key(own),
    };

    private static string Key(PlayerState state) => state.Id.ToString(CultureInfo.InvariantCulture);

    private static object DescribeState(this BackendServices services, string userId, PlayerState? state) => new
    {
        userId,
        stateId = state?.Id ?? 0,
        playerState = state?.Values ?? [],
        sn = services.DescribeProfile(userId),
    };

    private static object? DescribeProfile(this BackendServices services, string userId) =>
        services.Profiles.Find(userId) is { } profile ? new { id = profile.Id, type = profile.Network } : null;
}
