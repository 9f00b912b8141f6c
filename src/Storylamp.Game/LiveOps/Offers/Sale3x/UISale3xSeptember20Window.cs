/*
 * A packs popup for the sale, whose content and behaviour come from its own mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISale3xSeptember20Window")]
public sealed class UISale3xSeptember20Window() : PacksPopup("sale")
{
    public override IMediator GetMediator(IFacade facade) => new UISale3xSeptember20WindowMediator(this, facade);
}
