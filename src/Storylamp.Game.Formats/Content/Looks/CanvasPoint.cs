namespace Storylamp.Game.Content;

/// <summary>A point on a figure's canvas.</summary>
public struct CanvasPoint(float x, float y)
{
    public float x = x;
    public float y = y;
}
