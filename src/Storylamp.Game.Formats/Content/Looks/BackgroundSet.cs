namespace Storylamp.Game.Content;

/// <summary>One place of a story with all views of it.</summary>
public sealed class BackgroundSet
{
    public BackgroundView[] views = [];
}
