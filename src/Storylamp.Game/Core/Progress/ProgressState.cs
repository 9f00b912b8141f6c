namespace Storylamp.Game.Core;

/// <summary>A loading job: its share of the whole bar, and the part of that share that is done.</summary>
public sealed class ProgressState
{
    public float max;
    public float current;
}
