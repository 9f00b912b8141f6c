namespace Storylamp.Game.LiveOps.Events;

public sealed class ExclusiveCollectionBroadcastItemJsonModel
{
    /// <summary>The full id of a book that costs less.</summary>
    public string book = "";
}
