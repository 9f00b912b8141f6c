/*
 * Opens a book's folder at once: the constructor reads book.json and opens each folder in
 * "chapters", so a Book that exists has been read. A book without that folder simply has no
 * chapters. The other members are worked out from Source and Chapters when asked for.
 */
using System.Globalization;
using Storylamp.Content.Build;
using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>A book's folder: its description, its cover and its chapters.</summary>
public sealed class Book
{
    public Book(string folder)
    {
        Folder = folder;
        Path = System.IO.Path.Combine(folder, "book.json");
        Source = SourceReader.Read<BookSource>(Path);
        var chapters = System.IO.Path.Combine(folder, "chapters");
        // Sorted as numbers, so chapter 10 comes after chapter 2.
        Chapters = Directory.Exists(chapters)
            ? [.. Directory.GetDirectories(chapters).Select(Open).OrderBy(chapter => chapter.Number)]
            : [];
    }

    public string Folder { get; }

    /// <summary>The file that <see cref="Source"/> stands in.</summary>
    public string Path { get; }

    public string CoverPath => System.IO.Path.Combine(Folder, "cover.json");

    public BookSource Source { get; }

    public IReadOnlyList<Chapter> Chapters { get; }

    /// <summary>
    /// Stays unambiguous because BookRules refuses a bookId that ends in a digit: "ml1" with 2 and
    /// "ml" with 12 would both give "ml12".
    /// </summary>
    public string FullId => $"{Source.bookId}{Source.bookInSeries}";

    /// <summary>The folder of the book's own bundles, such as "ml/book1".</summary>
    public string BundleRoot => $"{Source.bookId}/book{Source.bookInSeries}";

    /// <summary>The languages that at least one chapter is written in.</summary>
    public IEnumerable<string> StoryLanguages => Chapters.SelectMany(chapter => chapter.StoryLanguages).Distinct();

    public LocalizedBookManifest ToManifest(string language)
    {
        var manifest = Source.ToManifest(language);
        // The first chapter with a story speaks for the whole book: if it lacks the language asked
        // for, the manifest names the original language for the story.
        var story = Chapters.FirstOrDefault(chapter => chapter.HasStory);
        if (story != null && !story.StoryLanguages.Contains(language))
            manifest.storyLanguage = story.OriginalLanguage;
        return manifest;
    }

    /// <summary>
    /// NumberStyles.None takes digits alone, so "-1" or "1 old" stops the book from opening.
    /// </summary>
    private Chapter Open(string folder) =>
        int.TryParse(System.IO.Path.GetFileName(folder), NumberStyles.None, CultureInfo.InvariantCulture, out var number)
            ? new Chapter(Source, folder, number)
            : throw new ContentException(folder, 0, "a chapter's folder is named by its number");
}
