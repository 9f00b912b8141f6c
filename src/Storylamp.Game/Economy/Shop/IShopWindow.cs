namespace Storylamp.Game.Economy;

/// <summary>The shop, as others open it.</summary>
public interface IShopWindow
{
    const string MediatorName = "UIShopWindowMediator";

    /// <summary>Where the shop was opened from: a bar with diamonds.</summary>
    const string Regular = "shop";

    /// <summary>Where the shop was opened from: its icon in the lobby.</summary>
    const string LobbyIcon = "icon_store";

    /// <summary>Sent when the shop opens.</summary>
    const string StoreOpened = "StoreOpened";

    /// <summary>Sent when the shop closes.</summary>
    const string StoreClosed = "StoreClosed";

    /// <summary>False when the shop cannot open at this moment.</summary>
    bool TryShow(string storeOpenedSource);

    /// <summary>Brings a product's card into view.</summary>
    void FocusProduct(string productId);

    bool ContainsProduct(string productId);
}
