/*
 * Opens the closet with the outfits of the set that the story names, passing on the outfit to
 * preselect and the variable name for the choice.
 */
namespace Storylamp.Game.Story;

public sealed class OpenOutfitClosetCommand(IFacade facade)
    : StoryCommand<OpenClosetCmdDataVO>(OpenClosetCmdDataVO.CmdName, facade)
{
    protected override void Execute(OpenClosetCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block) =>
        OutfitCloset.Open(
            facade, block, facade.GetCurrentChapterOutfitsManifestProxy().GetOutfitsForSet(command.setName),
            command.defaultSelectedOutfitName, command.saveToVariableName);
}
