/*
 * Puts on the haircut that the story names and continues at once, without hiding the character
 * first.
 */
namespace Storylamp.Game.Story;

public sealed class ForceWearHaircutCommand(IFacade facade)
    : StoryCommand<ForceWearHaircutCmdDataVO>(ForceWearHaircutCmdDataVO.CmdName, facade)
{
    protected override void Execute(ForceWearHaircutCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var player = facade.GetPlayerOverallDataProxy();
        // Has to come before SetHaircut, or the new haircut would be remembered as the former one.
        player.SetSomePreviousHaircut(player.playerData.haircut);
        player.SetHaircut(command.haircutName);
        block.LiftAndContinue();
    }
}
