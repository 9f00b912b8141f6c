/*
 * Fixes the id and button text of the release window, which can also be left.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UINovelReleasedWindow")]
public sealed class UINovelReleasedWindow() : NovelWindow("festival_released", "#festival_fetch", canBeLeft: true)
{
    public override IMediator GetMediator(IFacade facade) => new UINovelReleasedWindowMediator(this, facade);
}
