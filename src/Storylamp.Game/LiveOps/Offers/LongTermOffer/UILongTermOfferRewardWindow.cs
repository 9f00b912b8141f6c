/*
 * Pairs the popup that hands out a day's diamonds with its mediator, which fills it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UILongTermOfferRewardWindow")]
public sealed class UILongTermOfferRewardWindow() : OfferPopup("daily_diamonds_reward", OfferPalette.Midnight)
{
    public override IMediator GetMediator(IFacade facade) => new UILongTermOfferRewardWindowMediator(this, facade);
}
