using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>A look that can be chosen, and the heroine as she would be in it.</summary>
/// <param name="Id">The look's id.</param>
/// <param name="Look">The outfit or haircut; null for a face, which never costs anything.</param>
public sealed record ClosetOption(
    string Id, IPlayerAsset? Look, FullPlayerAsset Phenotype, PlayerHaircutAsset? Haircut, PlayerOutfitAsset? Outfit)
{
    public bool IsPremium => Look is { isPremium: true };
}
