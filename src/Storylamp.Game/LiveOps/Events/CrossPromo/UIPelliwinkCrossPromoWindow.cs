/*
 * Binds the shared promo window to its own template, button id and mediator, so it can be loaded
 * separately.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIPelliwinkCrossPromoWindow")]
public sealed class UIPelliwinkCrossPromoWindow : UICrossPromoWindow
{
    public UIPelliwinkCrossPromoWindow() => ButtonId.SetId(this, "pelliwink_promo");

    public override IMediator GetMediator(IFacade facade) => new UIPelliwinkPromoWindowMediator(this, facade);
}
