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

    /// <summary>The same with more that moves within it, which may go a little beyond its edges.</summary>
    /// <param name="pushes">The movements, on the surface.</param>
    public PlacedPicture With(IEnumerable<Push> pushes)
    {
        var onto = Place.Invert();
        Push[] added = [.. pushes.Select(push => push.On(onto))];
        if (added.Length == 0)
            return this;
        var room = added.Max(push => push.Length);
        var (width, height) = (Picture.Size.Width, Picture.Size.Height);
        return this with
        {
            Pushes = [.. Pushes, .. added],
            // A part ends within the picture where the next one begins.
            Rows = (Rows.Begin > 0 ? Rows.Begin : Rows.Begin - room, Rows.End < height ? Rows.End : Rows.End + room),
            Columns = (Columns.Begin > 0 ? Columns.Begin : Columns.Begin - room, Columns.End < width ? Columns.End : Columns.End + room),
        };
    }

    /// <summary>What it covers of the surface.</summary>
    public Rect Area => new Rect(Columns.Begin, Rows.Begin, Columns.End - Columns.Begin, Rows.End - Rows.Begin).TransformToAABB(Place);
}
