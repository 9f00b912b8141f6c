namespace Storylamp.Game.Economy;

public static class ShopExtensions
{
    /// <summary>The shop. Null while no lobby or chapter has loaded its windows.</summary>
    public static IShopWindow? FindShop(this IFacade facade) => facade.GetMediator(IShopWindow.MediatorName) as IShopWindow;
}
