namespace Storylamp.Game.Content;

/// <summary>Many small things that move before a place.</summary>
public sealed class BackgroundParticles
{
    /// <summary>What they are; a class of the theme's particles, such as "rain".</summary>
    public string kind = "";

    /// <summary>The part of the place's picture that they come from.</summary>
    public Placement place;

    /// <summary>How many times as large they are, because the place is seen from nearer.</summary>
    public float scale = 1;

    /// <summary>Whether they belong to the place behind the people of a full picture; others are before them.</summary>
    public bool isBehind;
}
