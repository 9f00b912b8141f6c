/*
 * Publishes two tiny books into a test game, with records built in code and a story text embedded
 * in the test assembly. Publish writes the catalogue first, with a manifest and an info record for
 * each available chapter, and then each book's story, names, pictures and looks. The manifests
 * refer to those assets by plain strings, so an id changed in Chapter must also be changed in
 * PublishBook or PublishLooks.
 */
using System.Text;
using Storylamp.Engine.Records;
using Storylamp.Game.Content;

namespace Storylamp.Game.Tests.Story.Probe;

/// <summary>
/// A catalogue of two small books without pictures: "probe1" with two chapters of the same story, probe.ink, and "gem1",
/// which costs 40 diamonds.
/// </summary>
internal static class ProbeBook
{
    public const string Id = "probe1";
    public const string Exclusive = "gem1";

    /// <summary>Publishes the books, or a new version of them.</summary>
    public static void Publish(TestGame game, Version? version = null)
    {
        // The version ends up in the chapter manifests alone; the assets published for a new
        // version are the same as before.
        PublishCatalogue(game, version ?? new Version(1, 0, 0));
        foreach (var book in new[] { "probe", "gem" })
            PublishBook(game, book);
    }

    private static void PublishCatalogue(TestGame game, Version version)
    {
        // The constants Id and Exclusive are these book ids followed by the number in the series,
        // so "probe" and 1 make "probe1".
        LocalizedBookManifest[] books =
        [
            new() { bookId = "probe", bookInSeries = 1, availableChapters = 2 },
            new() { bookId = "gem", bookInSeries = 1, availableChapters = 1, isExclusiveCollectionBook = true, diamondsPrice = 40 },
        ];
        // One book list and two records for each available chapter: two chapters of probe and one
        // of gem make 1 + 3 * 2 = 7 records.
        game.Publish("lobby_book_lists/v2/en",
        [
            Record("book_list", new BookListManifest { books = [.. books] }),
            .. books.SelectMany(book => Enumerable.Range(1, book.availableChapters).SelectMany(chapter => new[]
            {
                Record($"{book.bookId}_book1_manifest_{chapter}", Chapter(book.bookId, chapter, version)),
                Record($"{book.bookId}_book1_chapter_info_{chapter}", new LocalizedChapterInfo { language = "en" }),
            })),
        ]);
    }

    private static ChapterManifest Chapter(string book, int chapter, Version version) => new()
    {
        bookId = book,
        bookInSeries = 1,
        chapterNumber = chapter,
        version = version,
        characterStoryIdNames = ["Mira"],
        backgrounds = ["house"],
        phenotypes = ["face_a"],
        haircuts = ["hr1_short"],
        outfits = ["of1_plain", "of2_silk", "of3_cape"],
        showItems = ["lamp"],
    };

    private static void PublishBook(TestGame game, string book)
    {
        for (var chapter = 1; chapter <= 2; chapter++)
        {
            game.Publish($"{book}/book1/localized/en/chapters/{chapter}", ("story.json", ReadStory()));
            game.Publish($"{book}/book1/localized/en/names/{chapter}", "names", new ChapterDisplayNames
            {
                stageNameIds = ["Mira"], displayNames = ["Mira"], usualNames = ["Nora", "نورا"],
            });
        }
        game.Publish($"{book}/characters/Mira.hd", "asset", new NpcAsset { storyNameId = "Mira" });
        // The story changes to a view, "room" or "yard", and not to the set "house";
        // SilentBackgrounds checks the view names.
        game.Publish($"{book}/backgrounds/house", "house", new BackgroundSet { views = [new BackgroundView { name = "room" }, new BackgroundView { name = "yard" }] });
        game.Publish($"{book}/phenotypes/face_a.hd", "asset", new FullPlayerAsset());
        game.Publish($"{book}/items/lamp.hd", "asset", new ShowItemAsset());
        PublishLooks(game, book);
    }

    private static void PublishLooks(TestGame game, string book)
    {
        game.Publish($"{book}/book1/haircuts/manifest", "manifest", new PlayerHaircutsManifest
        {
            haircutSetMappings = [new CommonSetMapping { id = "hr1_short", isDefault = true }],
        });
        game.Publish($"{book}/book1/haircuts/hr1_short.hd", "asset", new PlayerHaircutAsset());
        // The outfits differ on purpose-relevant marks: of1_plain is the default and shares the
        // set "Party" with of2_silk, while of3_cape is special and in no set.
        game.Publish($"{book}/book1/outfits/manifest", "manifest", new PlayerOutfitsManifest
        {
            outfitSetMappings =
            [
                new CommonSetMapping { id = "of1_plain", isDefault = true, isInStarterPack = true, belongsToSets = ["Party"] },
                new CommonSetMapping { id = "of2_silk", belongsToSets = ["Party"] },
                new CommonSetMapping { id = "of3_cape", isSpecial = true },
            ],
        });
        game.Publish($"{book}/book1/outfits/of1_plain.hd", "asset", new PlayerOutfitAsset());
        // The only outfit here given a price tier; KillTests expects putting it on to take 50
        // diamonds down to 33.
        game.Publish($"{book}/book1/outfits/of2_silk.hd", "asset", new PlayerOutfitAsset { priceTier = 2 });
        game.Publish($"{book}/book1/outfits/of3_cape.hd", "asset", new PlayerOutfitAsset());
    }

    private static (string, byte[]) Record(string name, object record) =>
        (name + ".json", Encoding.UTF8.GetBytes(RecordJson.Write(record)));

    private static string ReadStory()
    {
        // The resource is found by its bare name. If it is not embedded under that name, the
        // stream is null and the StreamReader constructor throws.
        using var stream = new StreamReader(typeof(ProbeBook).Assembly.GetManifestResourceStream("probe.json")!);
        return stream.ReadToEnd();
    }
}
