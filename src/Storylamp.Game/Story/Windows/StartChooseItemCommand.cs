/*
 * Opens the item window with its caption only; the items come later, through the window's
 * TryShowChoices. The block is not lifted here once the window is open.
 */
namespace Storylamp.Game.Story;

/// <summary>Opens the window in which the choices that follow are shown as items.</summary>
public sealed class StartChooseItemCommand(IFacade facade)
    : StoryCommand<StartChooseItemCmdDataVO>(StartChooseItemCmdDataVO.CmdName, facade)
{
    protected override void Execute(StartChooseItemCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        // With no choices there would be no item to take, so the window stays shut and the story
        // goes on.
        if (facade.GetInkStoryProxy().story.CurrentChoices.Count == 0)
        {
            Ovrix.LogError("No choices follow «" + command.caption + "»");
            block.LiftAndContinue();
            return;
        }
        facade.GetStoryScreen().HideCurrentCharacterIfPresent();
        facade.GetChooseItemWindow().Show(command.caption);
    }
}
