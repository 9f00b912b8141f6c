namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The sale that gives three times as much.</summary>
[Inactive]
public sealed class Sale3xProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "Sale3xProxy";
}
