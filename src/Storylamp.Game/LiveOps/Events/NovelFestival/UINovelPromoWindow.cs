/*
 * Fixes the promo window's id and button text, and lets the player leave without following it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UINovelPromoWindow")]
public sealed class UINovelPromoWindow() : NovelWindow("festival_promo", "#festival_learn", canBeLeft: true)
{
    public override IMediator GetMediator(IFacade facade) => new UINovelPromoWindowMediator(this, facade);
}
