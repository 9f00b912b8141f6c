namespace Storylamp.Content.Sources;

/// <summary>Particles before one of a place's pictures, and the part of it that they come from.</summary>
public sealed class ParticlesSource
{
    /// <summary>The picture that they belong to.</summary>
    public string picture = "";

    public ParticleKind kind;
    public float x;
    public float y;
    public float width;
    public float height;
}
