namespace Storylamp.Engine.Skeletons;

/// <summary>When a hidden slot shows its picture.</summary>
public sealed class SlotTrack
{
    public string slot = "";

    /// <summary>Pairs of times, in seconds: seen from the first to the second, and so on.</summary>
    public float[] shown = [];
}
