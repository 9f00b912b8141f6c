namespace Storylamp.Engine.Skeletons;

/// <summary>A movement. What it does not mention rests.</summary>
public sealed class AnimationData
{
    public string name = "";

    /// <summary>In seconds.</summary>
    public float duration;

    public BoneTrack[] bones = [];
    public SlotTrack[] slots = [];
}
