/*
 * Takes in progress from games, either whole or as changed keys, and settles conflicts between
 * devices. A whole state that cannot simply be stored is put on offer, and the answer ifConflict
 * describes it. The game then names its choice through resolveStateConflictWithFullState. Changes
 * alone are never offered: they fail with STATE_CONFLICT unless they build on the current state. A
 * player whose profile was taken stays in conflict on both paths until that choice clears the
 * mark.
 */
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;
using Storylamp.Backend.WebShop;

namespace Storylamp.Backend.Synchronization;

/// <summary>
/// Keeps the players' progress. A game names the state that it went on from: if that one holds no more, another device was
/// there in between, and the game must say which progress it shall be. Nothing is written over without that.
/// </summary>
internal sealed class SynchronizationFeature : IFeature
{
    public void Map(ApiRoutes api)
    {
        var services = api.Services;
        Post("install", call =>
        {
            var secret = call.OptionalText("deviceSecret");
            var (userId, token) = services.Accounts.Install(secret, call.OptionalText("syncToken"));
            return services.DescribePlayer(userId, token, knowsSecret: secret != null);
        });
        Post("setStateGzip", call => TakeWhole(call, services));
        Post("setPartialState", call => TakeChanges(call, services));
        Post("resolveStateConflictWithFullState", call =>
        {
            var userId = call.UserId;
            if (services.States.Choose(userId, call.Text("selectedStateId")) == null)
                throw new ApiException("STATE_CONFLICT");
            // Cleared only after Choose has found the selected state. A failed choice leaves the
            // player signed out, so the next upload still conflicts.
            services.Profiles.SetSignOutKnown(userId);
            return services.DescribePlayer(userId, call.Text("syncToken"));
        });
        api.Post("synchronization/sync/archiveMe", call =>
        {
            services.Forget(call.UserId);
            services.Database.EraseDeleted();
            return new JsonObject();
        });

        void Post(string method, Func<ApiCall, JsonObject> answer) =>
            api.PostToDatabase("synchronization/sync/" + method, answer);
    }

    private static JsonObject TakeWhole(ApiCall call, BackendServices services)
    {
        var (userId, states) = (call.UserId, services.States);
        var values = PackedState.Read(call.Bytes("state"));
        // The result is ignored here: an id that belongs to another player does not stop the
        // upload, whereas setQeltPushInfo answers it with an error.
        if (call.OptionalText("qeltPushInfo") != null)
            services.Payments.TrySetPayer(call.Device, call.Json("qeltPushInfo", ApiJson.Wire.PushInfo).userId);
        var current = states.Find(userId);
        if (services.Profiles.IsSignedOut(userId))
            return new JsonObject { ["ifConflict"] = services.DescribeConflict(states.Offer(userId, call.Device, values)) };
        // Compared before the ids, so a game that sends the same progress again succeeds even if
        // its lastStateId is out of date.
        if (current != null && current.Holds(values))
            return new JsonObject { ["ifBindOk"] = services.DescribeUpload(current) };
        if (current != null && current.Id != call.Number("lastStateId"))
            return new JsonObject { ["ifConflict"] = services.DescribeConflict(states.Offer(userId, call.Device, values), current) };
        // Reached with a matching lastStateId, or with no stored state at all, in which case
        // lastStateId is not looked at.
        return new JsonObject { ["ifBindOk"] = services.DescribeUpload(states.Put(userId, values)) };
    }

    private static JsonObject TakeChanges(ApiCall call, BackendServices services)
    {
        var userId = call.UserId;
        var changes = StateText.Read(call.Bytes("state")) ?? throw StateText.WrongForm();
        var current = services.States.Find(userId);
        // Changes need a state to build on, so a player's first upload cannot come this way.
        if (current == null || current.Id != call.Number("lastStateId") || services.Profiles.IsSignedOut(userId))
            throw new ApiException("STATE_CONFLICT");
        // Who sends nothing only wants to know that.
        if (changes.Count == 0)
            return services.DescribeUpload(current);
        // Keys that are not sent keep their values, and none can be removed: {a: 1, b: 2} with
        // changes {b: 3, c: 4} becomes {a: 1, b: 3, c: 4}.
        foreach (var (key, value) in changes)
            current.Values[key] = value;
        return services.DescribeUpload(services.States.Put(userId, current.Values));
    }
}
