using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

public sealed class LoadedPlayerOutfitsProxy : Proxy
{
    public const string Name = "LoadedPlayerOutfitsProxy";

    private PlayerOutfitAsset? _defaultOutfit;

    public LoadedPlayerOutfitsProxy(IReadOnlyList<PlayerOutfitAsset> outfits, IFacade facade)
        : base(Name, facade)
    {
        data = outfits;
    }

    public IReadOnlyList<PlayerOutfitAsset> outfits => (IReadOnlyList<PlayerOutfitAsset>)data!;

    /// <summary>The outfit with the id, else the default one; null only when the book has no default.</summary>
    public PlayerOutfitAsset? GetOutfitOrDefault(string outfitName, bool showErrorIfNotFound = true)
    {
        if (outfits.FirstOrDefault(outfit => outfit.id.IsId(outfitName)) is { } found)
            return found;
        if (showErrorIfNotFound)
            Ovrix.LogError($"Outfit with id of {outfitName} not found");
        return _defaultOutfit;
    }

    public void SetDefaultOutfitAsset(PlayerOutfitAsset? outfit) => _defaultOutfit = outfit;

    /// <summary>The outfits of the ids, each once.</summary>
    public List<PlayerOutfitAsset> GetOutfitsFromOutfitIds(IEnumerable<string> ids) =>
        [.. ids.Select(id => GetOutfitOrDefault(id)).OfType<PlayerOutfitAsset>().Distinct()];
}
