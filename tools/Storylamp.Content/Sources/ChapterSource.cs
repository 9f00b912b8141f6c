using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>A chapter as its author describes it.</summary>
public sealed class ChapterSource
{
    public Game.Core.Version version = Game.Core.Version.Default;
    public Game.Core.Version requiredAppVersion = Game.Core.Version.Default;
    public string[] characterStoryIdNames = [];
    public string[] backgrounds = [];
    public string[] musicTracks = [];
    public string[] phenotypes = [];
    public string[] haircuts = [];
    public string[] outfits = [];
    public string[] showItems = [];
    public AudioCall[] audioCalls = [];
    public Dictionary<string, ChapterTexts> texts = [];

    /// <summary>Names that differ from the usual ones in this chapter, and those of people who only speak in pictures, by speaker and language.</summary>
    public Dictionary<string, Dictionary<string, string>> speakers = [];
}
