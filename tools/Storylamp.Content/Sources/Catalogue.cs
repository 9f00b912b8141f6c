using Storylamp.Game.Localization;

namespace Storylamp.Content.Sources;

/// <summary>Everything that is written: the languages, the texts and all books.</summary>
public sealed class Catalogue
{
    private Catalogue(string content)
    {
        Folder = content;
        Languages = SourceReader.Read<AuthoredLanguages>(LanguagesPath);
        Groups = SourceReader.Read<GroupsSource>(GroupsPath).groups;
        Speakers = SourceReader.Read<Dictionary<string, Dictionary<string, string>>>(SpeakersPath);
        Books =
        [
            // A book without its description is one, too, and shall be told.
            .. Directory.GetFileSystemEntries(BooksFolder, "*", SearchOption.AllDirectories)
                .Where(entry => Path.GetFileName(entry) is "book.json" or "cover.json" or "chapters")
                .Select(entry => Path.GetDirectoryName(entry)!)
                .Distinct()
                .Order(StringComparer.Ordinal)
                .Select(folder => new Book(folder)),
        ];
    }

    public string Folder { get; }

    public AuthoredLanguages Languages { get; }

    public IReadOnlyList<GroupSource> Groups { get; }

    /// <summary>The names shown for the speakers of all stories, by speaker and language.</summary>
    public IReadOnlyDictionary<string, Dictionary<string, string>> Speakers { get; }

    public IReadOnlyList<Book> Books { get; }

    public string BooksFolder => Path.Combine(Folder, "books");

    public string GroupsPath => Path.Combine(BooksFolder, "groups.json");

    public string SpeakersPath => Path.Combine(BooksFolder, "speakers.json");

    public string LanguagesPath => Path.Combine(Folder, "texts", "languages.json");

    public static Catalogue Read(string content) => new(content);

    /// <summary>Where the words of a recorded call stand.</summary>
    public string CallPath(string call) => Path.Combine(Folder, "calls", call + ".json");

    /// <summary>The interface texts of a language, by key.</summary>
    public Dictionary<string, string> ReadTexts(string language) =>
        SourceReader.Read<Dictionary<string, string>>(TextsPath(language));

    public string TextsPath(string language) => Path.Combine(Folder, "texts", language + ".json");
}
