namespace Storylamp.Game.Story;

/// <summary>Puts back on what the heroine wore before the story last forced another outfit.</summary>
public sealed class ForceWearFormerOutfitCommand(IFacade facade)
    : StoryCommand<ForceWearFormerOutfitCmdDataVO>(ForceWearFormerOutfitCmdDataVO.CmdName, facade)
{
    protected override void Execute(ForceWearFormerOutfitCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block) =>
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            var player = facade.GetPlayerOverallDataProxy();
            player.SetOutfit(player.playerData.somePreviousOutfit);
            block.LiftAndContinue();
        });
}
