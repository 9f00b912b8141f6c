using Storylamp.Game.Content;

namespace Storylamp.Content.Sources;

/// <summary>The points about which a figure moves.</summary>
public sealed class FigurePivots
{
    public float[] head = [450, 500];
    public float[] torso = [450, 1100];

    public CanvasPoint Head => new(head[0], head[1]);

    public CanvasPoint Torso => new(torso[0], torso[1]);
}
