using Storylamp.Game.Localization;

namespace Storylamp.Content.Sources;

/// <summary>Everything that is written: the languages, the texts and all books.</summary>
public sealed class Catalogue
{
    private Catalogue(string content)
    {
        Folder = content;
        Languages = SourceReader.Read<AuthoredLanguages>(Path.Combine(content, "texts", "languages.json"));
        Groups = SourceReader.Read<GroupsSource>(Path.Combine(content, "books", "groups.json")).groups;
        Speakers = SourceReader.Read<Dictionary<string, Dictionary<string, string>>>(SpeakersPath);
        Books =
        [
            .. Directory.GetFiles(Path.Combine(content, "books"), "book.json", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
                .Select(file => new Book(Path.GetDirectoryName(file)!)),
        ];
    }

    public string Folder { get; }

    public AuthoredLanguages Languages { get; }

    public IReadOnlyList<GroupSource> Groups { get; }

    /// <summary>The names shown for the speakers of all stories, by speaker and language.</summary>
    public IReadOnlyDictionary<string, Dictionary<string, string>> Speakers { get; }

    public IReadOnlyList<Book> Books { get; }

    public string SpeakersPath => Path.Combine(Folder, "books", "speakers.json");

    public static Catalogue Read(string content) => new(content);

    /// <summary>Where the words of a recorded call stand.</summary>
    public string CallPath(string call) => Path.Combine(Folder, "calls", call + ".json");

    /// <summary>The interface texts of a language, by key.</summary>
    public Dictionary<string, string> ReadTexts(string language) =>
        SourceReader.Read<Dictionary<string, string>>(TextsPath(language));

    public string TextsPath(string language) => Path.Combine(Folder, "texts", language + ".json");
}
