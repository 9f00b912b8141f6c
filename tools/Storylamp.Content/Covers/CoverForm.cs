namespace Storylamp.Content.Covers;

/// <summary>One of the shapes that a cover is needed in.</summary>
public sealed record CoverForm(string Asset, int Width, int Height)
{
    /// <summary>On the shelves of the lobby.</summary>
    public static readonly CoverForm Lobby = new("lobby.png", 420, 630);

    /// <summary>At the head of the lobby and of a book's preview.</summary>
    public static readonly CoverForm Preview = new("preview.png", 900, 1200);

    /// <summary>Over the whole stage, while a chapter loads.</summary>
    public static readonly CoverForm Loading = new("loading.png", 810, 1440);
}
