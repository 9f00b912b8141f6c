using Avalonia;

namespace Storylamp.Engine.Pictures;

/// <summary>A picture on a surface.</summary>
/// <param name="Picture">The picture.</param>
/// <param name="Place">Leads from the picture's pixels to the surface.</param>
/// <param name="Opacity">From 0 to 1.</param>
public readonly record struct PlacedPicture(PixelPicture Picture, Matrix Place, double Opacity)
{
    /// <summary>Where the part of the picture begins and ends that is drawn, from its top in pixels.</summary>
    public (double Begin, double End) Rows { get; init; } = (-PixelPicture.Margin, Picture.Size.Height + PixelPicture.Margin);

    /// <summary>The same from its left.</summary>
    public (double Begin, double End) Columns { get; init; } = (-PixelPicture.Margin, Picture.Size.Width + PixelPicture.Margin);

    /// <summary>What moves within it, in its pixels.</summary>
    public Push[] Pushes { get; init; } = [];

    /// <summary>What it covers of the surface.</summary>
    public Rect Area => new Rect(Columns.Begin, Rows.Begin, Columns.End - Columns.Begin, Rows.End - Rows.Begin).TransformToAABB(Place);
}
