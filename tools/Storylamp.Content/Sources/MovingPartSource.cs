using Storylamp.Engine.Skeletons;

namespace Storylamp.Content.Sources;

/// <summary>A part of one of a place's pictures that moves.</summary>
public sealed class MovingPartSource
{
    public string picture = "";

    /// <summary>The id of the element in the picture's drawing.</summary>
    public string part = "";

    /// <summary>The point that it turns and grows about.</summary>
    public float x;
    public float y;

    /// <summary>Seconds until the movement begins again.</summary>
    public float duration;

    /// <summary>How it moves, by a name of backgrounds/motions.json.</summary>
    public string motion = "";

    /// <param name="keys">The motion, whose times are shares of its duration.</param>
    public SkeletonData ToMovement(IEnumerable<BoneKey> keys) => new()
    {
        bones = [new BoneData { name = part, x = x, y = y }],
        slots = [new SlotData { name = part, bone = part }],
        animations = [new AnimationData { name = part, duration = duration, bones = [new BoneTrack { bone = part, keys = [.. keys.Select(key => key with { time = key.time * duration })] }] }],
    };
}
