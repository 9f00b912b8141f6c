using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>
/// The closet window; the mediator "LookClosetWindowMediator". The look that the player confirms comes as
/// "PhenotypeSelected", "HairSelected" or "OutfitSelected", after which the window takes no input until it is told to.
/// </summary>
public interface ILookCloset
{
    const string MediatorName = "LookClosetWindowMediator";

    /// <summary>The story has opened the closet; else the player has.</summary>
    bool isProgramCloset { get; }

    /// <summary>Opens the closet for the story, with the other parts of the current look on every figure.</summary>
    /// <param name="selectedId">The look selected at first; the first one when there is none of that id.</param>
    void ShowOutfits(
        IReadOnlyList<PlayerOutfitAsset> outfits, FullPlayerAsset phenotype, PlayerHaircutAsset? haircut, string selectedId);

    /// <inheritdoc cref="ShowOutfits"/>
    void ShowHaircuts(
        IReadOnlyList<PlayerHaircutAsset> haircuts, FullPlayerAsset phenotype, PlayerOutfitAsset? outfit, string selectedId);

    /// <inheritdoc cref="ShowOutfits"/>
    void ShowPhenotypes(
        IReadOnlyList<FullPlayerAsset> phenotypes, PlayerHaircutAsset? haircut, PlayerOutfitAsset? outfit, string selectedId);

    /// <summary>Opens the player's own closet at its outfits, on the stack of closable windows.</summary>
    void ShowUserCloset();

    /// <summary>Closes the closet of the story, if it is open.</summary>
    void Hide(Action? onComplete = null);

    /// <summary>Shows the selected look as worn, now that it is.</summary>
    void CheckPaidButtons();

    void PlayConfirmEffect(Action? onComplete = null);

    /// <summary>Whether the window takes input.</summary>
    void SetButtonsRaycastTarget(bool isOn);
}
