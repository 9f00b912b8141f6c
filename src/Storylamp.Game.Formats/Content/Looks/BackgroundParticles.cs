namespace Storylamp.Game.Content;

/// <summary>Many small things that move before a place.</summary>
public sealed class BackgroundParticles
{
    /// <summary>What they are; a class of the theme's particles, such as "rain".</summary>
    public string kind = "";

    /// <summary>The part of the place's picture that they come from.</summary>
    public Placement place;
}
