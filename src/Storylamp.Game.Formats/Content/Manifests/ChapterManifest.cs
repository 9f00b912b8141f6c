namespace Storylamp.Game.Content;

/// <summary>What one chapter is made of, in every language. Each name leads to a bundle of the book.</summary>
public sealed class ChapterManifest
{
    public string bookId = "";
    public int bookInSeries;

    /// <summary>A saved story is dropped when the major or minor number has changed.</summary>
    public Version version;

    /// <summary>From 1.</summary>
    public int chapterNumber;

    /// <summary>The characters by the names that the story calls them.</summary>
    public string[] characterStoryIdNames = [];

    public string[] backgrounds = [];
    public string[] musicTracks = [];
    public string[] phenotypes = [];
    public string[] haircuts = [];
    public string[] outfits = [];
    public string[] showItems = [];
    public AudioCall[] audioCalls = [];

    /// <summary>The lowest version of the game that can play the chapter.</summary>
    public Version requiredAppVersion = Version.Default;

    private string? _fullId;

    /// <summary>The full id of the chapter's book.</summary>
    public string GetFullId() => _fullId ??= $"{bookId}{bookInSeries}";
}
