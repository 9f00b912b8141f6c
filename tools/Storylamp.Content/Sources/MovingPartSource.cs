using System.Numerics;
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

    private float _scale = 1;

    /// <summary>The same in a drawing that shows this one.</summary>
    /// <param name="way">Leads there.</param>
    public MovingPartSource On(Matrix3x2 way)
    {
        var pivot = Vector2.Transform(new Vector2(x, y), way);
        return new MovingPartSource { part = part, duration = duration, motion = motion, x = pivot.X, y = pivot.Y, _scale = _scale * MathF.Sqrt(MathF.Abs(way.GetDeterminant())) };
    }

    /// <param name="keys">The motion, whose times are shares of its duration.</param>
    public SkeletonData ToMovement(IEnumerable<BoneKey> keys) => new()
    {
        bones = [new BoneData { name = part, x = x, y = y }],
        slots = [new SlotData { name = part, bone = part }],
        animations = [new AnimationData { name = part, duration = duration, bones = [new BoneTrack { bone = part, keys = [.. keys.Select(key => key with { time = key.time * duration, x = key.x * _scale, y = key.y * _scale })] }] }],
    };
}
