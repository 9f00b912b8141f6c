using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>A look that can be chosen, and the heroine as she would be in it.</summary>
/// <param name="Id">The look's id.</param>
/// <param name="Look">The outfit or haircut; null for a face, which never costs anything.</param>
public sealed record ClosetOption(
    string Id, IPlayerAsset? Look, FullPlayerAsset Phenotype, PlayerHaircutAsset? Haircut, PlayerOutfitAsset? Outfit)
{
    public bool IsPremium => Look is { isPremium: true };

    public static List<ClosetOption> Of(
        IEnumerable<PlayerOutfitAsset> outfits, FullPlayerAsset phenotype, PlayerHaircutAsset? haircut) =>
        [.. outfits.Select(outfit => new ClosetOption(outfit.id, outfit, phenotype, haircut, outfit))];

    public static List<ClosetOption> Of(
        IEnumerable<PlayerHaircutAsset> haircuts, FullPlayerAsset phenotype, PlayerOutfitAsset? outfit) =>
        [.. haircuts.Select(haircut => new ClosetOption(haircut.id, haircut, phenotype, haircut, outfit))];

    public static List<ClosetOption> Of(
        IEnumerable<FullPlayerAsset> phenotypes, PlayerHaircutAsset? haircut, PlayerOutfitAsset? outfit) =>
        [.. phenotypes.Select(phenotype => new ClosetOption(phenotype.id, null, phenotype, haircut, outfit))];

    /// <param name="canWearAgain">The story has its own closet for a look that is worn: there it can be confirmed again.</param>
    public ClosetButton ButtonFor(IFacade facade, bool canWearAgain)
    {
        if (Look == null)
            return ClosetButton.Confirm;
        var player = facade.GetPlayerOverallDataProxy().playerData;
        if (!canWearAgain && Id == (Look is PlayerHaircutAsset ? player.haircut : player.outfit))
            return ClosetButton.BlockedConfirm;
        if (!IsPremium)
            return ClosetButton.Confirm;
        return IsBought(facade) ? ClosetButton.AlreadyPaid : ClosetButton.Buy;
    }

    /// <summary>Whether the row marks it: one that is paid bears no diamond.</summary>
    public bool IsMarked(IFacade facade, bool hasGoldPass) => IsPremium && (hasGoldPass || !IsBought(facade));

    private bool IsBought(IFacade facade)
    {
        var bought = facade.GetPremiumContentSaveDataProxy();
        return Look!.playerAssetPriceTier == ChoicesV2Parser.FreePremiumPriceTier
            || (Look is PlayerHaircutAsset ? bought.IsHaircutAlreadyBought(Id) : bought.IsOutfitAlreadyBought(Id));
    }
}
