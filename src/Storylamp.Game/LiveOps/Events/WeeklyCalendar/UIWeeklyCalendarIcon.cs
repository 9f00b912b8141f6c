/*
 * Sets up the weekly calendar's icon as a GiftButton with its own picture, palette and title, and
 * pairs it with its mediator.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIWeeklyCalendarIcon")]
public sealed class UIWeeklyCalendarIcon() : GiftButton("weekly_calendar_icon", OfferPalette.Lantern, "GiftPicture", "#weekly_calendar_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIWeeklyCalendarIconMediator(this, facade);
}
