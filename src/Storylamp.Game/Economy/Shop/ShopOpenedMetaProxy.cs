namespace Storylamp.Game.Economy;

/// <summary>Registered exactly while the shop covers the screen; the story waits for it.</summary>
public sealed class ShopOpenedMetaProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "ShopOpenedMetaProxy";
}
