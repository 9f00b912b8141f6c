/*
 * Records that an item was shown as a plain "[item]", without its name.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentItemPanel(SilentStage stage, IFacade facade) : Mediator(IItemPanel.MediatorName, facade), IItemPanel
{
    public void ShowItem(string name, ShowItemAsset item) => stage.Show("[item]");
}
