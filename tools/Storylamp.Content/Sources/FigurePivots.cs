namespace Storylamp.Content.Sources;

/// <summary>The points about which a figure moves.</summary>
public sealed class FigurePivots
{
    public float[] head = [450, 500];
    public float[] torso = [450, 1100];
}
