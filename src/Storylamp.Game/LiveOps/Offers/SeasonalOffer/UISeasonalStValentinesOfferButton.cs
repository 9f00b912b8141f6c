/*
 * Gives the button its Valentine's look and leaves its behaviour to the mediator shared with the
 * other season.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISeasonalStValentinesOfferButton")]
public sealed class UISeasonalStValentinesOfferButton() : OfferButton("seasonal_offer_icon", OfferPalette.Rose, "LovePicture", "#valentines_offer_title")
{
    public override IMediator GetMediator(IFacade facade) => new UISeasonalOfferButtonMediator(this, facade);
}
