/*
 * Answers three requests: for broadcasts, for a player's messages, and to note which of them the
 * player has consumed. Both lists come from the operator's settings, pass through IsMeantFor and
 * are written by Describe. Messages must also have begun and not be among those that
 * ConsumedMessages holds for the player. Dates are compared with the settings' clock, not with the
 * one for accounts.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;
using Storylamp.Backend.Settings;

namespace Storylamp.Backend.Broadcasts;

/// <summary>Hands out what the operators tell the games.</summary>
internal sealed class BroadcastsFeature : IFeature
{
    /// <summary>Games act on these at once, without a look at their dates, as they do on messages.</summary>
    private static readonly string[] Orders = ["force_update", "clear_bundles_cache"];

    public void Map(ApiRoutes api)
    {
        var services = api.Services;
        // A broadcast that starts tomorrow is already sent today, with its start date, but a
        // "force_update" is held back until its start has come.
        api.Post("broadcasts/getBroadcasts", call => List(services.Settings.Broadcasts
            .Where(IsMeantFor(call, services))
            .Where(broadcast => HasBegun(broadcast) || !Orders.Contains(broadcast.Type))));
        api.PostToDatabase("broadcasts/getPersonalizedMessages", call =>
        {
            var consumed = services.Messages.Of(call.UserId);
            return List(services.Settings.Messages
                .Where(IsMeantFor(call, services))
                .Where(message => HasBegun(message) && !consumed.Contains(message.Id)));
        });
        api.PostToDatabase("broadcasts/consumeMessageOrBroadcastId", call =>
        {
            // Repeated IDs do no harm, since the store ignores pairs that it has.
            services.Messages.Add(call.UserId, call.Json("consumedIds", ApiJson.Wire.StringArray));
            return new JsonObject();
        });

        bool HasBegun(BroadcastSettings broadcast) => broadcast.From <= services.Options.SettingsClock.GetUtcNow();
    }

    private static Func<BroadcastSettings, bool> IsMeantFor(ApiCall call, BackendServices services)
    {
        // Taken once, so that one list is judged by one moment. The end is exclusive, and a game
        // that already has NewVersion is left out; without a NewVersion, the game's version
        // doesn't matter.
        var now = services.Options.SettingsClock.GetUtcNow();
        return broadcast => broadcast.To > now && (broadcast.NewVersion == null || call.ClientVersion < broadcast.NewVersion);
    }

    private static JsonObject List(IEnumerable<BroadcastSettings> broadcasts) =>
        new() { ["broadcasts"] = ApiJson.List(broadcasts.Select(Describe)) };

    /// <summary>
    /// The payload travels as JSON text inside a string, not as a nested object, and the dates are
    /// strings too.
    /// </summary>
    private static JsonObject Describe(BroadcastSettings broadcast) => new()
    {
        ["type"] = broadcast.Type,
        ["id"] = broadcast.Id,
        ["payload"] = broadcast.Payload is { } payload ? JsonSerializer.Serialize(payload, ApiJson.Wire.JsonElement) : "",
        ["startDate"] = Milliseconds(broadcast.From),
        ["finishDate"] = Milliseconds(broadcast.To),
    };

    private static string Milliseconds(DateTimeOffset date) =>
        date.ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture);
}
