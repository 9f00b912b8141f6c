using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Content.Bundles;

/// <summary>The places where stories happen, and the things that lie about there.</summary>
public static class PlaceBundles
{
    private const int Width = 1620;
    private const int Height = 1920;
    private const int ItemSize = 600;

    public static BundleJob Background(string bookId, string set, string user, ArtFolder art) =>
        new($"{bookId}/backgrounds/{set}", () =>
        {
            var path = art.PathOf("backgrounds", set, "set.json");
            if (!art.Exists(path, user, set))
                return [AssetJson.Record(set, new BackgroundSet())];
            var views = SourceReader.Read<BackgroundSource>(path).views;
            var pictures = views.Select(view => view.picture).Distinct()
                .ToDictionary(picture => picture, Path.GetFileNameWithoutExtension);
            var record = new BackgroundSet
            {
                views =
                [
                    .. views.Select(view => new BackgroundView
                    {
                        name = view.name,
                        size = view.size,
                        x = view.x,
                        y = view.y,
                        sprite = Sprite.Named(pictures[view.picture]!),
                    }),
                ],
            };
            return
            [
                AssetJson.Record(set, record),
                .. pictures.Select(picture => (picture.Value + ".png",
                    art.Picture(art.PathOf("backgrounds", set, picture.Key), Width, Height, path, picture.Key))),
            ];
        });

    public static BundleJob Item(string bookId, string item, string user, ArtFolder art) => new($"{bookId}/items/{item}.hd", () =>
    [
        AssetJson.Record("asset", new ShowItemAsset { sprite = Sprite.Named(item) }),
        (item + ".png", art.Picture(art.PathOf("items", item + ".svg"), ItemSize, ItemSize, user, item)),
    ]);
}
