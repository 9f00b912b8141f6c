using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>An offer that has a panel in the shop.</summary>
public interface IUIShopOfferMediator : IMediator
{
    /// <summary>Lower ones come first; of equal ones, the newest.</summary>
    int priority { get; }

    /// <summary>Called each time the shop opens.</summary>
    void OnShopShown();

    Control GetShopPanelObject();
}
