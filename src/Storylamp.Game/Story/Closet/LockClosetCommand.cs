/*
 * Locks the player's own closet, so that OpenUserClosetCommand refuses to open it, and continues
 * the story at once.
 */
namespace Storylamp.Game.Story;

public sealed class LockClosetCommand(IFacade facade) : StoryCommand<LockClosetCmdDataVO>(LockClosetCmdDataVO.CmdName, facade)
{
    protected override void Execute(LockClosetCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        facade.GetPlayerOverallDataProxy().SetClosetLocked(true);
        block.LiftAndContinue();
    }
}
