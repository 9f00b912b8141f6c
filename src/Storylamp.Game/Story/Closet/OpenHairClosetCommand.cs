/*
 * Offers the haircuts of the set that the story names, shown with the heroine's present phenotype
 * and outfit. The block stays until a haircut is confirmed and ClosetChosenCommand continues the
 * story.
 */
namespace Storylamp.Game.Story;

public sealed class OpenHairClosetCommand(IFacade facade)
    : StoryCommand<OpenHairClosetCmdDataVO>(OpenHairClosetCmdDataVO.CmdName, facade)
{
    protected override void Execute(OpenHairClosetCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var haircuts = facade.GetCurrentChapterHaircutsManifestProxy().GetHaircutsForSet(command.setName);
        // An empty closet would leave nothing to confirm and the story waiting, so it is skipped.
        if (haircuts.Count == 0)
        {
            Ovrix.LogError($"The closet {command.setName} has no haircuts to offer");
            block.LiftAndContinue();
            return;
        }
        var look = CurrentLook.Of(facade);
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(
            () => facade.GetLookCloset().ShowHaircuts(haircuts, look.phenotype, look.outfit, command.haircutName),
            change: PlaceChange.BehindWindow);
    }
}
