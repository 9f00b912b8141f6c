using Avalonia.Controls;

namespace Storylamp.Game.Economy;

/// <summary>An offer in the carousel at the head of the shop.</summary>
public abstract class UIShopCarouselOfferMediator<T>(T ui, string name, IFacade facade) : UIShopOfferMediator<T>(ui, name, facade)
    where T : Control
{
    protected override void AddInternal(IUIShopOfferMediator offer) => Shop.AddCarouselOffer(offer);

    protected override void RemoveInternal(IUIShopOfferMediator offer) => Shop.RemoveCarouselOffer(offer);
}
