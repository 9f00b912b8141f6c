/*
 * Reuses the play preview window, with its own button id and a mediator that narrows the series
 * list.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

[WindowTemplate("UIExclusiveBookPreviewWindow")]
public sealed class UIExclusiveBookPreviewWindow : PlayBookPreviewWindow
{
    public UIExclusiveBookPreviewWindow() => ButtonId.SetId(this, "exclusive_preview");

    public override IMediator GetMediator(IFacade facade) => new UIExclusiveBookPreviewWindowMediator(this, facade);
}
