/*
 * Plans the bundles that the chapters need: what they show, the looks of each book, and for every
 * language the story and the names in it. Planning only lists names and functions; files are read
 * and pictures made when ContentBuild calls MakeAssets, on several threads at once. Several
 * chapters may plan a bundle of the same name, and only the first of these jobs stays.
 */
using System.Text;
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Content.Stories;
using Storylamp.Game.Content;
using Storylamp.Ink;

namespace Storylamp.Content.Bundles;

/// <summary>What the chapters of the books are made of. The books of one series share people, places and music.</summary>
public static class BookBundles
{
    public static IEnumerable<BundleJob> Plan(Catalogue catalogue, ArtFolder art) => catalogue.Books
        .SelectMany(book => book.Chapters.SelectMany(chapter => Shared(chapter, art)).Concat(LookBundles.Plan(book, art)))
        .Concat(catalogue.Books.SelectMany(book => book.Chapters.Where(chapter => chapter.HasStory)
            .SelectMany(chapter => Told(catalogue, book, chapter, art))))
        .DistinctBy(job => job.Name);

    /// <summary>
    /// Named by the bookId and not by the chapter, so that a place that two chapters use is planned
    /// twice under one name and made once by the DistinctBy in Plan.
    /// </summary>
    private static IEnumerable<BundleJob> Shared(Chapter chapter, ArtFolder art)
    {
        var id = chapter.Book.bookId;
        var source = chapter.Source;
        return
        [
            .. source.backgrounds.Select(set => PlaceBundles.Background(id, set, chapter.Path, art)),
            .. source.showItems.Select(item => PlaceBundles.Item(id, item, chapter.Path, art)),
            .. source.characterStoryIdNames.Select(speaker => PeopleBundles.Character(id, speaker, art)),
            .. source.phenotypes.Select(face => PeopleBundles.Phenotype(id, face, art)),
        ];
    }

    private static IEnumerable<BundleJob> Told(Catalogue catalogue, Book book, Chapter chapter, ArtFolder art)
    {
        // The jobs of all languages share this value. The first that needs it loads the stories,
        // while others on other threads wait for it. Where two languages call the heroine Anna and
        // a third Hanna, it holds two names.
        var usualNames = new Lazy<string[]>(() => [.. chapter.StoryLanguages.Select(told => NameOfHeroine(ReadStory(chapter, told))).Distinct()]);
        return catalogue.Languages.languages.SelectMany<string, BundleJob>(language =>
        [
            new($"{book.BundleRoot}/localized/{language}/chapters/{chapter.Number}", chapter.CompiledStoryFor(language),
                () => [("story.json", Encoding.UTF8.GetBytes(ReadStory(chapter, language)))]),
            new($"{book.BundleRoot}/localized/{language}/names/{chapter.Number}", chapter.Path,
                () => [AssetJson.Record("names", Names(catalogue, chapter, language, usualNames.Value, art))]),
        ]);
    }

    private static ChapterDisplayNames Names(Catalogue catalogue, Chapter chapter, string language, string[] usualNames, ArtFolder art)
    {
        // Union leaves out who is in both lists. The display names below are made from this array
        // in the same order, so that a name and its id have the same index.
        string[] speakers = [.. chapter.Source.characterStoryIdNames.Union(chapter.Source.speakers.Keys)];
        var storyLanguage = chapter.StoryLanguageFor(language);
        // Views without shows and calls without a file are left out here, not reported. Two views
        // of one name would make ToDictionary throw, which ends the job with a problem for the
        // chapter's file.
        return new ChapterDisplayNames
        {
            stageNameIds = speakers,
            displayNames = [.. speakers.Select(speaker => chapter.NamesOf(speaker, catalogue.Speakers).In(storyLanguage))],
            usualNames = usualNames,
            views = chapter.ReadViews(art.Drawings).Where(view => view.View.shows.Count > 0)
                .ToDictionary(view => view.View.name, view => view.View.shows.In(storyLanguage)),
            calls = chapter.Source.audioCalls.Where(call => File.Exists(catalogue.CallPath(call.bundle)))
                .ToDictionary(call => call.bundle, call => Words(catalogue.CallPath(call.bundle), call, storyLanguage)),
        };
    }

    private static string ReadStory(Chapter chapter, string language) => ThaiWords.Mark(File.ReadAllText(chapter.CompiledStoryFor(language)));

    /// <summary>
    /// The value that the variable has when the story is freshly loaded, before anything is told.
    /// </summary>
    private static string NameOfHeroine(string story) => $"{Story.Load(story).Variables["player_name"]}";

    /// <summary>
    /// The call counts as translated when the language of the story is not among those it is spoken
    /// in: with only "en" listed, a story in "de" gets true.
    /// </summary>
    private static CallWords Words(string path, AudioCall call, string language) => new()
    {
        isTranslated = !call.languages.Contains(language),
        lines = [.. SourceReader.Read<CallSource>(path).lines.Select(line => new CallLine { at = line.at, text = line.text.In(language) })],
    };
}
