using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Asks how the name of a profile is written that the player has typed; the same if there is none yet.</summary>
public sealed class FindProfileRequest : ClientRequestWithToken<FoundProfile>
{
    /// <summary>The number of a <see cref="SyncSNType"/>.</summary>
    public int network;

    public string id = "";

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/findProfile";
}
