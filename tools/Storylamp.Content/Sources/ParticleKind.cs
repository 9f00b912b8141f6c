namespace Storylamp.Content.Sources;

/// <summary>The particles that places can have; the game's theme has a style for each.</summary>
public enum ParticleKind
{
    rain,
    glitter,
    embers,
    dust,
    glass,
    snow,
    glow,
    smoke,
    lights_left,
    lights_right,
}
