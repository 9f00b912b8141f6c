/*
 * Stands in for the closet of outfits, haircuts and faces. Each of the three choices goes through
 * Open, which leaves on the stage the ids on offer and the notification that answers them, and
 * StoryReader.PutOn sends that notification with one of the ids.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentLookCloset(SilentStage stage, IFacade facade) : Mediator(ILookCloset.MediatorName, facade), ILookCloset
{
    /// <summary>
    /// True after the story has offered looks and false after the user's own closet was opened;
    /// Hide does not change it.
    /// </summary>
    public bool isProgramCloset { get; private set; }

    public void ShowOutfits(
        IReadOnlyList<PlayerOutfitAsset> outfits, FullPlayerAsset phenotype, PlayerHaircutAsset? haircut, string selectedId) =>
        Open(OnOutfitChosenCommand.OutfitSelected, outfits.Select(outfit => outfit.id));

    public void ShowHaircuts(
        IReadOnlyList<PlayerHaircutAsset> haircuts, FullPlayerAsset phenotype, PlayerOutfitAsset? outfit, string selectedId) =>
        Open(OnHaircutChosenCommand.HairSelected, haircuts.Select(haircut => haircut.id));

    public void ShowPhenotypes(
        IReadOnlyList<FullPlayerAsset> phenotypes, PlayerHaircutAsset? haircut, PlayerOutfitAsset? outfit, string selectedId) =>
        Open(OnPhenotypeChosenCommand.PhenotypeSelected, phenotypes.Select(phenotype => phenotype.id));

    public void ShowUserCloset()
    {
        isProgramCloset = false;
        stage.Show("[closet]");
    }

    public void Hide(Action? onComplete = null)
    {
        // With no looks left, StoryReader has nothing to put on by itself while the story is
        // blocked.
        stage.Looks = [];
        onComplete?.Invoke();
    }

    public void CheckPaidButtons()
    {
    }

    /// <summary>
    /// Calls back only after half a second of tween time, whereas Hide does so at once.
    /// </summary>
    public void PlayConfirmEffect(Action? onComplete = null) => facade.host.Tweens.Call(0.5, () => onComplete?.Invoke());

    public void SetButtonsRaycastTarget(bool isOn) => stage.Show("[closet] takes input again");

    private void Open(string answer, IEnumerable<string> looks)
    {
        isProgramCloset = true;
        // The answer and the looks are set before Show, so whoever waits for a new stage entry
        // finds them ready.
        stage.LookAnswer = answer;
        stage.Looks = [.. looks];
        stage.Show("[closet] " + string.Join(' ', stage.Looks));
    }
}
