namespace Storylamp.Game.Sync;

/// <summary>The networks' names before and after the player's state was bound to another profile.</summary>
public sealed class AnalyticsBinderChangedVO
{
    public string oldNetworkTypeName = "";
    public string newNetworkTypeName = "";
}
