/*
 * Changes the heroine's outfit on the story's order, once the character on screen is hidden, and
 * then continues.
 */
namespace Storylamp.Game.Story;

public sealed class ForceWearOutfitCommand(IFacade facade)
    : StoryCommand<ForceWearOutfitCmdDataVO>(ForceWearOutfitCmdDataVO.CmdName, facade)
{
    protected override void Execute(ForceWearOutfitCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block) =>
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            var player = facade.GetPlayerOverallDataProxy();
            // Remembered before SetOutfit replaces it, so that ForceWearFormerOutfitCommand can
            // put it back.
            player.SetSomePreviousOutfit(player.playerData.outfit);
            player.SetOutfit(command.outfitName);
            block.LiftAndContinue();
        });
}
