using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>Something that hangs in the air of one of a place's pictures, and drifts there.</summary>
public sealed class DriftingSource
{
    /// <summary>It keeps its shape, while the air around it gives way.</summary>
    private const float ReachOfAir = 1.9f;

    public string picture = "";

    /// <summary>Its middle.</summary>
    public float x;
    public float y;

    /// <summary>How far it reaches from there.</summary>
    public float size;

    public LivingPart ToRecord() => new()
    {
        does = LivingPart.Drifts, begin = new CanvasPoint(x, y), end = new CanvasPoint(x, y), reach = size * ReachOfAir,
    };
}
