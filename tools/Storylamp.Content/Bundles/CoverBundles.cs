/*
 * Plans the bundles that hold a book's painted covers. Plan yields one job with the loading and
 * preview covers, then one job for each shelf cover. The jobs share the cover, the bytes of its
 * files and the shelf painting without a title, and every picture goes through the work cache, so
 * that painting is left to the function that the cache is given.
 */
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Content.Covers;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Game.Books;
using Storylamp.Game.Content;

namespace Storylamp.Content.Bundles;

/// <summary>A book's covers: one with the title for the shelves of each language, and two without words for everybody.</summary>
public static class CoverBundles
{
    public static IEnumerable<BundleJob> Plan(Catalogue catalogue, Book book, ArtFolder art, WorkCache cache)
    {
        var cover = new BookCover(book, art.Drawings);
        var inputs = new Lazy<byte[][]>(() => [.. cover.Files.Select(File.ReadAllBytes)]);
        // Shared by all languages, so the picture under the titles is painted at most once, and
        // only when a titled cover has to be made.
        var onShelves = new Lazy<SKBitmap>(() => cover.Paint(CoverForm.Lobby));
        var manifest = book.Source.ToManifest(catalogue.Languages.languages[0]);

        yield return new BundleJob(BookCovers.GetLoadingAndPreviewCoversBundleName(manifest), book.CoverPath, () =>
            new[] { CoverForm.Loading, CoverForm.Preview }.Select(form => (form.Asset, cache.Get(
                $"cover 3 {form}", inputs.Value, () => WebP.Encode(cover.Paint(form))))));

        foreach (var language in book.Source.isExclusiveCollectionBook ? [""] : catalogue.Languages.languages)
        {
            // The title is part of the cache name, so a changed title makes this language's cover
            // anew though no drawing has changed.
            yield return new BundleJob(BookCovers.GetLobbyCoversBundleName(manifest, language), book.CoverPath, () =>
            [
                (CoverForm.Lobby.Asset, cache.Get(
                    $"shelf cover 3 {CoverForm.Lobby} {language} {cover.TitleIn(language)}",
                    inputs.Value,
                    () => WebP.Encode(cover.AddTitle(onShelves.Value, language)))),
            ]);
        }
    }
}
