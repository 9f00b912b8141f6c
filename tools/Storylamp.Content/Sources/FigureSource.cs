using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>What is to be known about a figure besides its drawings.</summary>
public sealed class FigureSource
{
    public string storyNameId = "";
    public CharacterType characterType;

    /// <summary>Whether the figure breathes and moves its head.</summary>
    public bool hasAnimation;

    /// <summary>Whether they sit at something that cannot go with them.</summary>
    public bool isSeated;

    /// <summary>What they hold in the picture of their usual pose.</summary>
    public string thing = "";

    public FigurePivots pivots = new();
}
