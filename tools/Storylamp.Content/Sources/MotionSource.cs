/*
 * Joins movements that are the same for everybody with one figure's pivots. ToSkeleton hangs head
 * and arms on the torso, and hair, brows and mouth on the head, so these follow it. Slots and
 * animations are passed on uncopied, so all skeletons made here share them.
 */
using Storylamp.Engine.Skeletons;

namespace Storylamp.Content.Sources;

/// <summary>How people move, by expression. Everybody moves alike, about pivots of their own.</summary>
public sealed class MotionSource
{
    private const float TemplesAboveNeck = 180;

    /// <summary>The height at which everybody's eyes are.</summary>
    private const float Eyes = 380;

    private const float SwingOfHair = 1.1f;

    public SlotData[] slots = [];
    public AnimationData[] animations = [];

    /// <summary>
    /// Pivots need x and y each. A head at 450, 500 puts the hair at 450, 320.
    /// </summary>
    public SkeletonData ToSkeleton(FigurePivots pivots) => new()
    {
        bones =
        [
            new BoneData { name = "torso", x = pivots.torso[0], y = pivots.torso[1] },
            new BoneData { name = "head", parent = "torso", x = pivots.head[0], y = pivots.head[1] },
            new BoneData { name = "hair", parent = "head", x = pivots.head[0], y = pivots.head[1] - TemplesAboveNeck, swing = SwingOfHair },
            new BoneData { name = "brows", parent = "head", x = pivots.head[0], y = Eyes },
            new BoneData { name = "mouth", parent = "head" },
            new BoneData { name = "arms", parent = "torso" },
        ],
        slots = slots,
        animations = animations,
    };
}
