using System.Globalization;
using System.Text.Json.Nodes;

namespace Storylamp.Backend.Synchronization;

/// <summary>What the games are told of a player and their states.</summary>
internal static class PlayerAnswers
{
    /// <summary>The player as the server knows them now, and the token that stands for them.</summary>
    public static JsonObject DescribePlayer(this BackendServices services, string userId, string token, bool knowsSecret = false) =>
        new() { ["token"] = token, ["knowsSecret"] = knowsSecret, ["playerState"] = services.DescribeState(userId, services.States.Find(userId)) };

    /// <summary>The state that came of an upload, and whose it is: the game may not have heard of the player's last sign-in or -out.</summary>
    public static JsonObject DescribeUpload(this BackendServices services, PlayerState state) =>
        new() { ["stateId"] = state.Id, ["userId"] = state.UserId, ["sn"] = services.DescribeProfile(state.UserId) };

    /// <summary>Lets the game choose between states of different players, or between one player's state and an offer for it.</summary>
    /// <param name="own">The one that the asking game goes by; the first of them.</param>
    public static JsonObject DescribeConflict(this BackendServices services, PlayerState own, params PlayerState[] others) => new()
    {
        ["conflictChoices"] = new JsonObject(others.Prepend(own).Select(state =>
            KeyValuePair.Create(Key(state), (JsonNode?)services.DescribeState(state.UserId, state)))),
        ["clientStateId"] = Key(own),
    };

    private static string Key(PlayerState state) => state.Id.ToString(CultureInfo.InvariantCulture);

    private static JsonObject DescribeState(this BackendServices services, string userId, PlayerState? state) => new()
    {
        ["userId"] = userId,
        ["stateId"] = state?.Id ?? 0,
        ["playerState"] = new JsonObject((state?.Values ?? []).Select(pair => KeyValuePair.Create(pair.Key, (JsonNode?)pair.Value))),
        ["sn"] = services.DescribeProfile(userId),
    };

    private static JsonObject? DescribeProfile(this BackendServices services, string userId) =>
        services.Profiles.Find(userId) is { } profile ? new JsonObject { ["id"] = profile.Id, ["type"] = profile.Network } : null;
}
