using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Binds the player's progress to their games profile.</summary>
public sealed class BindGoogle2Request : ClientRequestWithToken<SyncRestBindResult>
{
    public string? googleId;

    /// <summary>Proves that the profile is the player's.</summary>
    public string? googleToken;

    /// <summary>The state that the player chose, where another one was bound to the profile already.</summary>
    [Optional]
    public string? selectedState;

    /// <summary>The other state as the player saw it then. If it has gone on since, the player is asked anew: something may have been bought there.</summary>
    [Optional]
    public string? replacedState;

    /// <summary>Asks for another token. The game keeps the one that it has.</summary>
    public bool updateToken;

    /// <inheritdoc cref="SocialCredential.isPasswordShort"/>
    public bool isPasswordShort;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/bindGoogle2";
}
