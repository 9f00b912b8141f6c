namespace Storylamp.Game.Content;

/// <summary>The full ids of all books that ever stood in the lobby; their progress is kept.</summary>
public sealed class AllPresentedBooksManifest
{
    public List<string> books = [];
}
