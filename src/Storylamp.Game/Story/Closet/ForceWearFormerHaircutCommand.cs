namespace Storylamp.Game.Story;

/// <summary>Puts back on what the heroine wore before the story last forced another haircut.</summary>
public sealed class ForceWearFormerHaircutCommand(IFacade facade)
    : StoryCommand<ForceWearFormerHaircutCmdDataVO>(ForceWearFormerHaircutCmdDataVO.CmdName, facade)
{
    protected override void Execute(ForceWearFormerHaircutCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block) =>
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            var player = facade.GetPlayerOverallDataProxy();
            player.SetHaircut(player.playerData.somePreviousHaircut);
            block.LiftAndContinue();
        });
}
