/*
 * Fixes the id and button text of the cooldown window, which offers no other choice.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UINovelCooldownWindow")]
public sealed class UINovelCooldownWindow() : NovelWindow("festival_cooldown", "#button_ok", canBeLeft: false)
{
    public override IMediator GetMediator(IFacade facade) => new UINovelCooldownWindowMediator(this, facade);
}
