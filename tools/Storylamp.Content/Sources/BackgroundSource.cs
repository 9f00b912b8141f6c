namespace Storylamp.Content.Sources;

/// <summary>A place with the views that stories use.</summary>
public sealed class BackgroundSource
{
    public ViewSource[] views = [];
    public MovingPartSource[] moving = [];
    public ParticlesSource[] particles = [];
    public DriftingSource[] drifting = [];
}
