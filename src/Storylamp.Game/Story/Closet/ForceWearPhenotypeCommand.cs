/*
 * Sets the phenotype that the story names and hides the look closet, which lifts the block through
 * the callback it is given.
 */
namespace Storylamp.Game.Story;

public sealed class ForceWearPhenotypeCommand(IFacade facade)
    : StoryCommand<ForceWearPhenotypeCmdDataVO>(ForceWearPhenotypeCmdDataVO.CmdName, facade)
{
    protected override void Execute(ForceWearPhenotypeCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        facade.GetPlayerOverallDataProxy().SetPhenotype(command.phenotypeName);
        facade.GetLookCloset().Hide(block.LiftAndContinue);
    }
}
