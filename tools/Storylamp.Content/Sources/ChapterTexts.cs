namespace Storylamp.Content.Sources;

/// <summary>What players read about a chapter in one language.</summary>
public sealed class ChapterTexts
{
    public string description = "";
    public string popup_description = "";
}
