namespace Storylamp.Game.Content;

/// <summary>
/// Where a picture lies on its figure's canvas, from the upper left. All layers of all figures share one canvas, 900 units
/// wide and 2040 high.
/// </summary>
public struct Placement(float x, float y, float width, float height)
{
    public float x = x;
    public float y = y;
    public float width = width;
    public float height = height;
}
