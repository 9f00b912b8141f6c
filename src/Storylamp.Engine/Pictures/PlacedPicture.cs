using Avalonia;

namespace Storylamp.Engine.Pictures;

/// <summary>A picture on a surface.</summary>
/// <param name="Picture">The picture.</param>
/// <param name="Place">Leads from the picture's pixels to the surface.</param>
/// <param name="Opacity">From 0 to 1.</param>
public readonly record struct PlacedPicture(PixelPicture Picture, Matrix Place, double Opacity)
{
    /// <summary>What it covers of the surface.</summary>
    public Rect Area => new Rect(Picture.Size.ToSize(1)).TransformToAABB(Place);
}
