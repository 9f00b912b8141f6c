/*
 * Hands the duration and default choice of a story command to the choice timer and lets the story
 * go on at once.
 */
namespace Storylamp.Game.Story;

public sealed class PrepareTimerCommand(IFacade facade) : StoryCommand<TimerStartCmdDataVO>(TimerStartCmdDataVO.CmdName, facade)
{
    protected override void Execute(TimerStartCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        facade.GetChoiceTimer().PrepareTimer(command.duration, command.defaultChoiceIndex);
        block.LiftAndContinue();
    }
}
