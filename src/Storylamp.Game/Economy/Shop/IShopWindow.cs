namespace Storylamp.Game.Economy;

/// <summary>The shop, as others open it.</summary>
public interface IShopWindow
{
    const string MediatorName = "UIShopWindowMediator";

    /// <summary>Sent when the shop closes.</summary>
    const string StoreClosed = "StoreClosed";

    /// <summary>False when the shop cannot open at this moment.</summary>
    bool TryShow(string storeOpenedSource);

    /// <summary>Brings a product's card into view.</summary>
    void FocusProduct(string productId);

    bool ContainsProduct(string productId);
}
