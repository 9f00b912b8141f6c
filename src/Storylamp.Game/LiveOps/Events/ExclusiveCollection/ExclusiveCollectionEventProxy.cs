namespace Storylamp.Game.LiveOps.Events;

/// <summary>The days on which a book of the exclusive collection costs less.</summary>
[Inactive]
public sealed class ExclusiveCollectionEventProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "ExclusiveCollectionEventProxy";

    public bool IsEventActiveFor(string fullBookId) => false;
}
