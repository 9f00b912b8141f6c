using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

[Broadcast("exclusive_collection_event", Form = typeof(ExclusiveCollectionBroadcastItemJsonModel[]))]
public sealed class ExclusiveCollectionBroadcastItemJsonModel
{
    /// <summary>The full id of a book that costs less.</summary>
    public string book = "";
}
