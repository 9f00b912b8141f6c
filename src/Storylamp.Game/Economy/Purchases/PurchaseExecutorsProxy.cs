namespace Storylamp.Game.Economy;

/// <summary>The packs of diamonds and keys that the shop sells.</summary>
[Inactive]
public sealed class PurchaseExecutorsProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "PurchaseExecutorsProxy";
}
