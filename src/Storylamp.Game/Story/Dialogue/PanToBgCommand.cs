/*
 * Pans to another background once the current character has left; the block is lifted through the
 * pan's callback, so the story waits until then.
 */
namespace Storylamp.Game.Story;

public sealed class PanToBgCommand(IFacade facade) : StoryCommand<PanToBgCmdDataVO>(PanToBgCmdDataVO.CmdName, facade)
{
    protected override void Execute(PanToBgCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        facade.GetInkStoryProxy().UpdateSavableState();
        // Recorded before anything moves, so that a chapter saved meanwhile already has the new
        // place.
        SendNotification(SaveCurrentBackgroundToCustomStateCommand.StoryBackgroundChanged, command.backgroundName);
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(
            () => facade.GetStoryBackgrounds().PanTo(command.backgroundName, block.LiftAndContinue), isForGood: true);
    }
}
