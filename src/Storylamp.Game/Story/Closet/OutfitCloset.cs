using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>Opens a closet of outfits for the story.</summary>
internal static class OutfitCloset
{
    /// <param name="facade">The game.</param>
    /// <param name="block">Lifted at once when there is nothing to choose from.</param>
    /// <param name="outfits">What is offered; from now on it hangs in the heroine's own closet, too.</param>
    /// <param name="selectedId">The outfit selected at first.</param>
    /// <param name="variable">The story variable that takes the choice; empty for none.</param>
    public static void Open(
        IFacade facade, SomethingIsBlockingFurtherProgressProxy block, IReadOnlyList<PlayerOutfitAsset> outfits,
        string selectedId, string variable = "")
    {
        if (outfits.Count == 0)
        {
            Ovrix.LogError("The closet has no outfits to offer");
            block.LiftAndContinue();
            return;
        }
        facade.GetPlayerOverallDataProxy().AddSeenOutfits(outfits);
        facade.GetCurrentChapterOutfitsManifestProxy().saveNextChosenOutfitToInkVariable = variable;
        var look = CurrentLook.Of(facade);
        facade.GetStoryScreen().HideCurrentCharacterIfPresent(() =>
        {
            facade.GetLookCloset().ShowOutfits(outfits, look.phenotype, look.haircut, selectedId);
            // Whoever leaves now comes back behind the last line, with those who are there since then.
            facade.GetCurrentChapterCustomStateProxy().customData.company = facade.GetStoryScreen().people;
            facade.GetCurrentChapterCustomStateProxy().SetForceContinue(true);
            facade.SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
        }, change: PlaceChange.BehindWindow);
    }
}
