/*
 * Dresses the lobby's offer button as the festival's icon and opens its timer to the mediator,
 * which hides it when nothing is sold.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UINovellFestivallButton")]
public sealed class UINovellFestivallButton() : OfferButton("festival_icon", OfferPalette.Midnight, "FestivalPicture", "#festival_title")
{
    public override IMediator GetMediator(IFacade facade) => new UINovellFestivallButtonMediator(this, facade);

    public void SetTimerVisible(bool isVisible) => Timer.IsVisible = isVisible;
}
