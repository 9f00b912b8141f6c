namespace Storylamp.Content.Sources;

/// <summary>A group of the lobby.</summary>
public sealed class GroupSource
{
    /// <summary>The text key of the group's name.</summary>
    public string key = "";

    public string icon = "";
}
