using Storylamp.Content.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>A chapter's folder: its description and its story in one or more languages.</summary>
public sealed class Chapter
{
    private readonly string _folder;

    public Chapter(BookSource book, string folder, int number)
    {
        _folder = folder;
        Book = book;
        Number = number;
        Path = System.IO.Path.Combine(folder, "chapter.json");
        Source = SourceReader.Read<ChapterSource>(Path);
    }

    public BookSource Book { get; }

    public int Number { get; }

    /// <summary>The file that <see cref="Source"/> stands in.</summary>
    public string Path { get; }

    public ChapterSource Source { get; }

    /// <summary>Whether there is a story yet, or only the news of one.</summary>
    public bool HasStory => StoryLanguages.Any();

    /// <summary>The languages that the story is written in.</summary>
    public IEnumerable<string> StoryLanguages => Directory.GetFiles(_folder, "*.ink")
        .Select(file => System.IO.Path.GetFileNameWithoutExtension(file))
        .Order(StringComparer.Ordinal);

    /// <summary>Compiled stories beside which nothing is written.</summary>
    public IEnumerable<string> CompiledStoriesAlone => Directory.GetFiles(_folder, "*.json")
        .Where(file => file != Path && !File.Exists(System.IO.Path.ChangeExtension(file, ".ink")));

    public string WrittenStory(string language) => System.IO.Path.Combine(_folder, language + ".ink");

    public string CompiledStory(string language) => System.IO.Path.Combine(_folder, language + ".json");

    /// <summary>The language that the others are compared with, and that is read where another is missing.</summary>
    public string OriginalLanguage =>
        File.Exists(WrittenStory(Translations.Usual)) ? Translations.Usual : StoryLanguages.First();

    /// <summary>The story that readers of a language get: their own, else the original.</summary>
    public string CompiledStoryFor(string language) => CompiledStory(StoryLanguageFor(language));

    /// <summary>The language of that story.</summary>
    public string StoryLanguageFor(string language) => File.Exists(WrittenStory(language)) ? language : OriginalLanguage;

    /// <summary>The views of the chapter's places, each with its set and the file that describes it. What is not drawn yet has none.</summary>
    public IEnumerable<(string Set, string File, ViewSource View)> ReadViews(Drawings art) => Source.backgrounds
        .Select(set => (set, file: art.PathOf("backgrounds", set, "set.json")))
        .Where(place => File.Exists(place.file))
        .SelectMany(place => SourceReader.Read<BackgroundSource>(place.file).views.Select(view => (place.set, place.file, view)));

    /// <summary>The names that players read for a speaker, by language; none when the speaker is unknown.</summary>
    /// <param name="usual">The names that hold in all stories.</param>
    public Dictionary<string, string> NamesOf(string speaker, IReadOnlyDictionary<string, Dictionary<string, string>> usual)
    {
        var names = new Dictionary<string, string>(usual.GetValueOrDefault(speaker) ?? []);
        foreach (var (language, name) in Source.speakers.GetValueOrDefault(speaker) ?? [])
            names[language] = name;
        return names;
    }

    public ChapterManifest ToManifest() => new()
    {
        bookId = Book.bookId,
        bookInSeries = Book.bookInSeries,
        version = Source.version,
        chapterNumber = Number,
        characterStoryIdNames = Source.characterStoryIdNames,
        backgrounds = Source.backgrounds,
        musicTracks = Source.musicTracks,
        phenotypes = Source.phenotypes,
        haircuts = Source.haircuts,
        outfits = Source.outfits,
        showItems = Source.showItems,
        audioCalls = Source.audioCalls,
        requiredAppVersion = Source.requiredAppVersion,
    };
}
