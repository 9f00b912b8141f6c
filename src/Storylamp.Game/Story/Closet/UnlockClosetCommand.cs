/*
 * Clears the closet lock in the player's overall data, then lifts the block, so the story goes on
 * without a tap.
 */
namespace Storylamp.Game.Story;

public sealed class UnlockClosetCommand(IFacade facade) : StoryCommand<UnlockClosetCmdDataVO>(UnlockClosetCmdDataVO.CmdName, facade)
{
    protected override void Execute(UnlockClosetCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        facade.GetPlayerOverallDataProxy().SetClosetLocked(false);
        block.LiftAndContinue();
    }
}
