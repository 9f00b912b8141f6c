namespace Storylamp.Game.Content;

/// <summary>A list of books in one language, with the groups that it brings into the lobby.</summary>
public sealed class BookListManifest
{
    public List<LocalizedBookManifest> books = [];

    /// <summary>The text keys of the groups.</summary>
    public List<string> bookListGroups = [];

    /// <summary>The icon of each group, by its place.</summary>
    public List<string> bookListIcons = [];
}
