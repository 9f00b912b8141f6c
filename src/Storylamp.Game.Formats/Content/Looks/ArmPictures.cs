using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>
/// What the heroine's arms do while she talks, or the sleeves over them.
/// </summary>
public sealed class ArmPictures
{
    public Sprite? restingSprite;
    public Placement restingPosition;

    /// <summary>Each name contains the expression that the gesture goes with, or the thing that is held.</summary>
    public Sprite[] gestureSprites = [];
    public Placement gesturePosition;

    /// <summary>The arm with an expression, or null if it rests then.</summary>
    public Sprite? FindGesture(string expression) => gestureSprites.FindNamed(expression);
}
