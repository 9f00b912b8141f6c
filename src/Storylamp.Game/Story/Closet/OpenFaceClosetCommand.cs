/*
 * Offers the loaded phenotypes with the heroine's present haircut and outfit, once the character
 * on screen is hidden. The block stays in place here; OnPhenotypeChosenCommand continues the
 * story.
 */
namespace Storylamp.Game.Story;

public sealed class OpenFaceClosetCommand(IFacade facade)
    : StoryCommand<OpenFaceClosetCmdData>(OpenFaceClosetCmdData.CmdName, facade)
{
    protected override void Execute(OpenFaceClosetCmdData command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var look = CurrentLook.Of(facade);
        var phenotypes = facade.GetLoadedPlayerPhenotypesProxy().phenotypes;
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(
            () => facade.GetLookCloset().ShowPhenotypes(phenotypes, look.haircut, look.outfit, look.phenotype.id),
            change: PlaceChange.BehindWindow);
    }
}
