/*
 * Gives the offer popup its festival id and palette; the mediator it creates decides what is sold.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UINovelNotPurchasedDiscountWindow")]
public sealed class UINovelNotPurchasedDiscountWindow() : OfferPopup("festival_discount", OfferPalette.Midnight)
{
    public override IMediator GetMediator(IFacade facade) => new UINovelNotPurchasedDiscountWindowMediator(this, facade);
}
