/*
 * A result window that differs from its base by the mediator it creates, which adds the price
 * note.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIPurchaseCompletedWindowNovelFestival")]
public sealed class UIPurchaseCompletedWindowNovelFestival : ItemsResultWindow
{
    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowNovelFestivalMediator(this, facade);
}
