using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The things that the chapter shows; registered only when it has some.</summary>
public sealed class LoadedChapterItemsProxy : Proxy
{
    public const string Name = "LoadedChapterItemsProxy";

    public LoadedChapterItemsProxy(IReadOnlyDictionary<string, ShowItemAsset> assets, IFacade facade)
        : base(Name, facade)
    {
        data = assets;
    }

    /// <summary>The items by the names that the chapter's manifest gives them.</summary>
    public IReadOnlyDictionary<string, ShowItemAsset> assets => (IReadOnlyDictionary<string, ShowItemAsset>)data!;

    public ShowItemAsset? GetItemAssetWithName(string name) => assets.FirstOrDefault(item => item.Key.IsId(name)).Value;
}
