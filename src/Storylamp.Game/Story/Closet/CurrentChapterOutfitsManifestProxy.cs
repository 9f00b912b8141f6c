using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>Which outfits the book has, and which closets offer them.</summary>
public sealed class CurrentChapterOutfitsManifestProxy : Proxy
{
    public const string Name = "CurrentChapterOutfitsManifestProxy";

    private readonly Dictionary<string, List<PlayerOutfitAsset>> _setToOutfits = [];

    public CurrentChapterOutfitsManifestProxy(PlayerOutfitsManifest manifest, IFacade facade)
        : base(Name, facade)
    {
        data = manifest;
    }

    public PlayerOutfitsManifest manifest => (PlayerOutfitsManifest)data!;

    /// <summary>What the heroine wears when nothing else is said; null when the manifest names none.</summary>
    public CommonSetMapping? defaultOutfit { get; private set; }

    /// <summary>The story variable that takes the id of the next outfit chosen; empty for none.</summary>
    public string saveNextChosenOutfitToInkVariable { get; set; } = "";

    /// <summary>Sorts the loaded outfits into their sets and finds the default one.</summary>
    public void Initialize()
    {
        var loaded = facade.GetLoadedPlayerOutfitsProxy();
        foreach (var mapping in manifest.outfitSetMappings)
        {
            if (loaded.GetOutfitOrDefault(mapping.id, showErrorIfNotFound: false) is not { } outfit)
                continue;
            foreach (var set in mapping.belongsToSets)
                SetOf(set.ToLowerInvariant()).Add(outfit);
        }
        defaultOutfit = Array.Find(manifest.outfitSetMappings, mapping => mapping.isDefault);
        if (defaultOutfit == null)
            Ovrix.LogError("No default outfit was found. Double check outfits manifest");
        else
            loaded.SetDefaultOutfitAsset(loaded.GetOutfitOrDefault(defaultOutfit.id));
    }

    /// <summary>The outfits of a set; none for a set that does not exist.</summary>
    public IReadOnlyList<PlayerOutfitAsset> GetOutfitsForSet(string setName)
    {
        if (_setToOutfits.TryGetValue(setName, out var outfits))
            return outfits;
        Ovrix.LogError($"No outfit set {setName} was found");
        return [];
    }

    /// <summary>The outfits of the heroine's own closet.</summary>
    public IReadOnlyList<PlayerOutfitAsset> GetSeenOutfits() =>
    [
        .. facade.GetLoadedPlayerOutfitsProxy()
            .GetOutfitsFromOutfitIds(facade.GetPlayerOverallDataProxy().GetSeenOutfitIds())
            .Where(outfit => GetOutfitByIdOrNull(outfit.id) is { isSpecial: false }),
    ];

    public List<string> GetStarterPackOutfits() => manifest.GetStarterPackOutfits();

    public CommonSetMapping? GetOutfitByIdOrNull(string id) =>
        Array.Find(manifest.outfitSetMappings, mapping => mapping.id.IsId(id));

    private List<PlayerOutfitAsset> SetOf(string name) =>
        _setToOutfits.TryGetValue(name, out var outfits) ? outfits : _setToOutfits[name] = [];
}
