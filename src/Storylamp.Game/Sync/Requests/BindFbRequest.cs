using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Binds the player's progress to their profile at the social network.</summary>
public sealed class BindFbRequest : ClientRequestWithToken<SyncRestBindResult>
{
    public SyncFbLoginParam? fbLoginParams;

    /// <inheritdoc cref="BindGoogle2Request.selectedState"/>
    [Optional]
    public string? selectedState;

    /// <inheritdoc cref="BindGoogle2Request.replacedState"/>
    [Optional]
    public string? replacedState;

    /// <inheritdoc cref="BindGoogle2Request.updateToken"/>
    public bool updateToken;

    /// <inheritdoc cref="SocialCredential.isPasswordShort"/>
    public bool isPasswordShort;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/bindFb";
}
