namespace Storylamp.Game.Content;

/// <summary>The id of a look that was renamed.</summary>
public sealed class ReplaceIdMapping
{
    public string oldValue = "";
    public string newValue = "";
}
