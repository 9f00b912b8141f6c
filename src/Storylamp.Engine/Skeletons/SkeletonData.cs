namespace Storylamp.Engine.Skeletons;

/// <summary>How a figure can move: its bones, the bone that carries each of its pictures, and its movements by name.</summary>
public sealed class SkeletonData
{
    /// <summary>Each bone after the one that it hangs on.</summary>
    public BoneData[] bones = [];

    public SlotData[] slots = [];

    public AnimationData[] animations = [];
}
