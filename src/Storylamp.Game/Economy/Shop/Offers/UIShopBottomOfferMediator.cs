/*
 * Routes the base class's add and remove steps to the shop's bottom list, which places the panel
 * in that area by priority.
 */
using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>An offer under the cards of the shop.</summary>
public abstract class UIShopBottomOfferMediator<T>(T ui, string name, IFacade facade) : UIShopOfferMediator<T>(ui, name, facade)
    where T : Control
{
    protected override void AddInternal(IUIShopOfferMediator offer) => Shop.AddBottomOffer(offer);

    protected override void RemoveInternal(IUIShopOfferMediator offer) => Shop.RemoveBottomOffer(offer);
}
