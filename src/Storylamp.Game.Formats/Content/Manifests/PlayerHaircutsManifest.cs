namespace Storylamp.Game.Content;

/// <summary>The haircuts of a book and the closets that offer them.</summary>
public sealed class PlayerHaircutsManifest
{
    public string bookId = "";
    public CommonSetMapping[] haircutSetMappings = [];
    public ReplaceIdMapping[] replaceIdMappings = [];
}
