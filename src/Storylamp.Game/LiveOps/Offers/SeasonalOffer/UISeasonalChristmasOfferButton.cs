/*
 * Gives the button its Christmas look and leaves its behaviour to the mediator shared with the
 * other season.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISeasonalChristmasOfferButton")]
public sealed class UISeasonalChristmasOfferButton() : OfferButton("seasonal_offer_icon", OfferPalette.Pine, "FirPicture", "#christmas_offer_title")
{
    public override IMediator GetMediator(IFacade facade) => new UISeasonalOfferButtonMediator(this, facade);
}
