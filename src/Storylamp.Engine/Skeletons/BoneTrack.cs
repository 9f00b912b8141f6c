namespace Storylamp.Engine.Skeletons;

/// <summary>Where a bone is at certain times; between them it glides.</summary>
public sealed class BoneTrack
{
    public string bone = "";

    /// <summary>In the order of their times, the first at 0.</summary>
    public BoneKey[] keys = [];
}
