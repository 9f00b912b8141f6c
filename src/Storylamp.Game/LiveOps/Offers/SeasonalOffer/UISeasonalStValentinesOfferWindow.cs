/*
 * Gives the popup its Valentine's look and starts the hearts, while texts and goods come from the
 * mediator shared by both seasons.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISeasonalStValentinesOfferWindow")]
public sealed class UISeasonalStValentinesOfferWindow : OfferPopup
{
    public UISeasonalStValentinesOfferWindow()
        : base("seasonal_offer", OfferPalette.Rose)
    {
        Weather.Classes.Add("hearts");
        Weather.Play();
    }

    public override IMediator GetMediator(IFacade facade) => new UISeasonalOfferWindowMediator(this, facade);
}
