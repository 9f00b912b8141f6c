/*
 * Binds the shared promo window to its own template, button id and mediator, so it can be loaded
 * separately.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIQuorvanePromoWindow")]
public sealed class UIQuorvanePromoWindow : UICrossPromoWindow
{
    public UIQuorvanePromoWindow() => ButtonId.SetId(this, "quorvane_promo");

    public override IMediator GetMediator(IFacade facade) => new UIQuorvanePromoWindowMediator(this, facade);
}
