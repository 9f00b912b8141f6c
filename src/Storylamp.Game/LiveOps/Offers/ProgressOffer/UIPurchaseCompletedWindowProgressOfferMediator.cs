/*
 * Runs the progress offer's result window with the behaviour of ItemsResultMediator, registered
 * under a name of its own.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIPurchaseCompletedWindowProgressOfferMediator(UIPurchaseCompletedWindowProgressOffer window, IFacade facade)
    : ItemsResultMediator<UIPurchaseCompletedWindowProgressOffer>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowProgressOfferMediator";
}
