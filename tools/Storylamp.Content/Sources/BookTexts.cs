namespace Storylamp.Content.Sources;

/// <summary>A book's titles in one language.</summary>
public sealed class BookTexts
{
    public string lobbyBookName = "";
    public string previewBookName = "";
}
