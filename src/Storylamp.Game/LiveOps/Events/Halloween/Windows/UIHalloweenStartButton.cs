/*
 * Configures an offer button purely through constructor arguments; the mediator it creates decides
 * when it is active and what it opens.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenStartButton")]
public sealed class UIHalloweenStartButton() : OfferButton("quiz_icon", OfferPalette.Midnight, "PumpkinPicture", "#hlw_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIHalloweenStartButtonMediator(this, facade);
}
