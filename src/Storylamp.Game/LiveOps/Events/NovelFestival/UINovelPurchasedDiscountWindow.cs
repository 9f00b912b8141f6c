/*
 * Gives the offer popup its special offer id and palette; the mediator it creates decides what is
 * sold.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UINovelPurchasedDiscountWindow")]
public sealed class UINovelPurchasedDiscountWindow() : OfferPopup("festival_special_offer", OfferPalette.Midnight)
{
    public override IMediator GetMediator(IFacade facade) => new UINovelPurchasedDiscountWindowMediator(this, facade);
}
