namespace Storylamp.Game.Story;

/// <summary>Opens a closet with every outfit that the heroine was ever offered in this book.</summary>
public sealed class OpenOutfitClosetAllAvailableCommand(IFacade facade)
    : StoryCommand<OpenClosetAllAvailableCmdDataVO>(OpenClosetAllAvailableCmdDataVO.CmdName, facade)
{
    protected override void Execute(OpenClosetAllAvailableCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block) =>
        OutfitCloset.Open(
            facade, block, facade.GetCurrentChapterOutfitsManifestProxy().GetSeenOutfits(),
            facade.GetPlayerOverallDataProxy().playerData.outfit);
}
