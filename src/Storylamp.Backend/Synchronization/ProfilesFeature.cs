/*
 * Registers the calls that look up, bind and unbind a social profile. Both bind calls end in Bind,
 * which checks the secret first and then compares the player's state with that of the profile's
 * present owner. It moves the sync token to that owner, gives the profile to the player, or
 * returns both states for the game to choose from. Whichever player the token or profile has left
 * then goes to ForgetIfOutOfReach.
 */
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Synchronization;

/// <summary>Binds a player's progress to a social profile, so that it can be found from another device.</summary>
internal sealed class ProfilesFeature : IFeature
{
    private const int Google = 1;
    private const int Facebook = 3;

    public void Map(ApiRoutes api)
    {
        var services = api.Services;
        Post("findProfile", call =>
        {
            _ = call.UserId;
            // FindMeant falls back to the typed profile, so an unknown id comes back unchanged,
            // not as an error.
            return new JsonObject { ["id"] = services.Profiles.FindMeant(new Profile((int)call.Number("network"), call.Text("id"))).Id };
        });
        Post("bindGoogle2", call => Bind(call, services, new Profile(Google, call.Text("googleId")), call.Text("googleToken")));
        Post("bindFb", call =>
        {
            var login = call.Json("fbLoginParams", ApiJson.Wire.FacebookLogin);
            return Bind(call, services, new Profile(Facebook, login.faceBookUserId), login.facebookAccessToken);
        });
        Post("unBindSn", call =>
        {
            // The progress stays with the profile; the device goes on with a copy, as a player of its own.
            var (token, former, player) = (call.Text("syncToken"), call.UserId, Guid.NewGuid().ToString());
            if (services.States.Find(former) is { } state)
                services.States.Put(player, state.Values);
            // What a message gave is in the copy, too.
            services.Messages.Add(player, services.Messages.Of(former));
            // The new player has the state and messages before the token points to it, and the
            // former one is considered for forgetting only after that.
            services.Accounts.Move(token, player);
            services.ForgetIfOutOfReach(former);
            return services.DescribePlayer(player, token);
        });

        void Post(string method, Func<ApiCall, JsonObject> answer) =>
            api.PostToDatabase("synchronization/sync/" + method, answer);
    }

    private static JsonObject Bind(ApiCall call, BackendServices services, Profile profile, string secret)
    {
        var (token, player, states) = (call.Text("syncToken"), call.UserId, services.States);
        services.Guesses.Check(profile, call.Sender);
        // Only the exact text "True" counts as weak. IsSecretRight then stores nothing, so a
        // profile without a secret is refused, while a matching old secret still gets in.
        if (!services.Profiles.IsSecretRight(profile, secret, call.Device, isWeak: call.OptionalText("isPasswordShort") == "True"))
        {
            services.Guesses.NoteWrong(profile, call.Sender);
            throw new ApiException("CANT_LOGIN_USER_USING_SN");
        }
        var own = states.Find(player) ?? throw new ApiException("STATE_CONFLICT");
        var owner = services.Profiles.FindUser(profile) ?? player;
        // With own.Id 5 and theirs.Id 9, selectedState "9" takes the owner's progress, and "5"
        // goes on to Profiles.Bind if replacedState is "9" or absent. An owner without a state
        // causes no conflict.
        if (owner != player && states.Find(owner) is { } theirs)
        {
            var selected = call.OptionalText("selectedState");
            if (selected == theirs.Id.ToString())
            {
                services.Accounts.Move(token, owner);
                services.ForgetIfOutOfReach(player);
                return new JsonObject { ["ifBindOk"] = services.DescribePlayer(owner, token) };
            }
            // A choice between states that have changed since is asked for anew.
            if (selected != own.Id.ToString() || (call.OptionalText("replacedState") is { } seen && seen != theirs.Id.ToString()))
                return new JsonObject { ["ifConflict"] = services.DescribeConflict(own, theirs) };
        }
        services.Profiles.Bind(profile, player);
        services.ForgetIfOutOfReach(owner);
        return new JsonObject { ["ifBindOk"] = services.DescribePlayer(player, token) };
    }
}
