/*
 * Gives the popup its Christmas look and starts the snow, while texts and goods come from the
 * mediator shared by both seasons.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISeasonalChristmasOfferWindow")]
public sealed class UISeasonalChristmasOfferWindow : OfferPopup
{
    public UISeasonalChristmasOfferWindow()
        : base("seasonal_offer", OfferPalette.Pine)
    {
        Weather.Classes.Add("snow");
        Weather.Play();
    }

    public override IMediator GetMediator(IFacade facade) => new UISeasonalOfferWindowMediator(this, facade);
}
