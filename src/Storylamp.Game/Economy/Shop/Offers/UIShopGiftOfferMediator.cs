using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>Something for nothing, such as diamonds for a video; it stands over the cards of the shop.</summary>
public abstract class UIShopGiftOfferMediator<T>(T ui, string name, IFacade facade) : UIShopOfferMediator<T>(ui, name, facade)
    where T : Control
{
    protected override void AddInternal(IUIShopOfferMediator offer) => Shop.AddGiftOffer(offer);

    protected override void RemoveInternal(IUIShopOfferMediator offer) => Shop.RemoveGiftOffer(offer);
}
