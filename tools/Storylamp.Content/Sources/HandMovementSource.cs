using Storylamp.Engine.Skeletons;

namespace Storylamp.Content.Sources;

/// <summary>
/// A movement of hands in full pictures, whose times are in seconds. A hand is 100 long, x goes on from its wrist, and y to
/// the lower side; it turns about the wrist. Fingers go to the right and down as they are seen.
/// </summary>
public sealed class HandMovementSource
{
    /// <summary>Until it begins again.</summary>
    public float duration;

    public BoneKey[] hand = [];
    public BoneKey[] forefinger = [];
    public BoneKey[] middleFinger = [];
    public BoneKey[] littleFinger = [];

    public static SkeletonData ToSkeleton(IReadOnlyDictionary<string, HandMovementSource> movements)
    {
        string[] parts = [nameof(hand), nameof(forefinger), nameof(middleFinger), nameof(littleFinger)];
        return new SkeletonData
        {
            bones = [.. parts.Select(part => new BoneData { name = part, x = part == nameof(hand) ? -50 : 0 })],
            slots = [.. parts.Select(part => new SlotData { name = part, bone = part })],
            animations = [.. movements.Select(movement => new AnimationData
            {
                name = movement.Key,
                duration = movement.Value.duration,
                bones = [.. parts.Zip([movement.Value.hand, movement.Value.forefinger, movement.Value.middleFinger, movement.Value.littleFinger])
                    .Where(part => part.Second.Length > 0).Select(part => new BoneTrack { bone = part.First, keys = part.Second })],
            })],
        };
    }
}
