/*
 * Holds up the item that the story names once the people have left the picture, and leaves the
 * block until ShowItemCompleted reaches ContinueStoryAfterItemIsShownCommand.
 */
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

public sealed class DisplayShowItemPanelCommand(IFacade facade) : StoryCommand<ShowItemCmdDataVO>(ShowItemCmdDataVO.CmdName, facade)
{
    protected override void Execute(ShowItemCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        if (FindItem(command.itemName) is { } item)
        {
            facade.GetStoryScreen().HideCurrentCharacterIfPresent(() => facade.GetItemPanel().ShowItem(command.itemName, item));
            return;
        }
        // Without a panel no ShowItemCompleted would come, so the story goes on from here.
        Ovrix.LogError($"No item {command.itemName} was found");
        block.LiftAndContinue();
    }

    private ShowItemAsset? FindItem(string name) =>
        facade.FindLoadedChapterItemsProxy()?.GetItemAssetWithName(name);
}
