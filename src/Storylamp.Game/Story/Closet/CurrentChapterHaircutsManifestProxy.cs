/*
 * Joins the book's haircut manifest with the loaded haircuts, so that closets are offered only
 * what both know. InitializeDefaultHaircut has to run before defaultHaircut is set. Both lists
 * come from Select, which reads the manifest and the loaded haircuts anew at each call.
 */
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>Which haircuts the book has, and which closets offer them.</summary>
public sealed class CurrentChapterHaircutsManifestProxy : Proxy
{
    public const string Name = "CurrentChapterHaircutsManifestProxy";

    public CurrentChapterHaircutsManifestProxy(PlayerHaircutsManifest manifest, IFacade facade)
        : base(Name, facade)
    {
        data = manifest;
    }

    public PlayerHaircutsManifest manifest => (PlayerHaircutsManifest)data!;

    /// <summary>What the heroine wears when nothing else is said; null when the manifest names none.</summary>
    public CommonSetMapping? defaultHaircut { get; private set; }

    /// <summary>
    /// Takes the first mapping marked as default and hands its loaded haircut on; if there is none,
    /// an error is logged and the loaded haircuts are left as they were.
    /// </summary>
    public void InitializeDefaultHaircut()
    {
        var loaded = facade.GetLoadedPlayerHaircutsProxy();
        defaultHaircut = Array.Find(manifest.haircutSetMappings, mapping => mapping.isDefault);
        if (defaultHaircut == null)
            Ovrix.LogError("No default haircut was found. Double check haircuts manifest");
        else
            loaded.SetDefaultHaircut(loaded.GetHaircut(defaultHaircut.id));
    }

    public IReadOnlyList<PlayerHaircutAsset> GetHaircutsForSet(string setName) =>
        Select(mapping => mapping.belongsToSets.ContainsIgnoreCase(setName));

    /// <summary>The haircuts of the heroine's own closet.</summary>
    public IReadOnlyList<PlayerHaircutAsset> GetHaircuts() => Select(_ => true);

    /// <summary>
    /// Keeps the order of the loaded haircuts. One without a mapping, or with a special one, is
    /// dropped before isMeant is asked, so a special haircut is missing even from a set that it
    /// belongs to.
    /// </summary>
    private List<PlayerHaircutAsset> Select(Func<CommonSetMapping, bool> isMeant) =>
    [
        .. facade.GetLoadedPlayerHaircutsProxy().GetAllHaircuts().Where(haircut =>
            Array.Find(manifest.haircutSetMappings, mapping => mapping.id == haircut.id) is { isSpecial: false } mapping
            && isMeant(mapping)),
    ];
}
