namespace Storylamp.Game.Content;

/// <summary>The outfits of a book and the closets that offer them.</summary>
public sealed class PlayerOutfitsManifest
{
    public string bookId = "";
    public CommonSetMapping[] outfitSetMappings = [];
    public ReplaceIdMapping[] replaceIdMappings = [];

    /// <summary>The outfits that are in the wardrobe from the first chapter on, in lower case.</summary>
    public List<string> GetStarterPackOutfits() =>
        [.. outfitSetMappings.Where(mapping => mapping.isInStarterPack).Select(mapping => mapping.id.ToLowerInvariant())];
}
