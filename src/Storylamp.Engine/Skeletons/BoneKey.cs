namespace Storylamp.Engine.Skeletons;

/// <summary>A bone's pose at one time.</summary>
public struct BoneKey()
{
    public float time = 0;

    /// <summary>Degrees, clockwise.</summary>
    public float angle = 0;

    public float x = 0;
    public float y = 0;
    public float scaleX = 1;
    public float scaleY = 1;

    /// <summary>How much is seen of what moves alone.</summary>
    public float alpha = 1;

    /// <summary>The pose a share of the way to another one.</summary>
    internal readonly BoneKey Towards(BoneKey other, float share) => new()
    {
        angle = float.Lerp(angle, other.angle, share),
        x = float.Lerp(x, other.x, share),
        y = float.Lerp(y, other.y, share),
        scaleX = float.Lerp(scaleX, other.scaleX, share),
        scaleY = float.Lerp(scaleY, other.scaleY, share),
        alpha = float.Lerp(alpha, other.alpha, share),
    };

    /// <summary>Both poses at once.</summary>
    internal readonly BoneKey With(BoneKey other) => new()
    {
        angle = angle + other.angle,
        x = x + other.x,
        y = y + other.y,
        scaleX = scaleX * other.scaleX,
        scaleY = scaleY * other.scaleY,
        alpha = alpha * other.alpha,
    };
}
