/*
 * Gives the shared result mediator the name and the window type of the lucky offer.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIPurchaseCompletedWindowLuckyOfferMediator(UIPurchaseCompletedWindowLuckyOffer window, IFacade facade)
    : ItemsResultMediator<UIPurchaseCompletedWindowLuckyOffer>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowLuckyOfferMediator";
}
