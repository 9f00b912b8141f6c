using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>A picture of the studio, as it is part of a drawing.</summary>
/// <param name="Place">Where it lies there.</param>
/// <param name="File">As the studio has written it.</param>
/// <param name="Light">The colour matrix of the light that falls on it there; empty for none.</param>
public sealed record PaintedPicture(SKRectI Place, byte[] File, float[] Light)
{
    /// <summary>How much of its red, green and blue it keeps in that light; null if they mix.</summary>
    public float[]? Colours => Light switch
    {
        [] => [1, 1, 1],
        [var red, 0, 0, 0, 0, 0, var green, 0, 0, 0, 0, 0, var blue, 0, 0, 0, 0, 0, 1, 0] => [red, green, blue],
        _ => null,
    };

    private bool IsPlain => Colours is [1, 1, 1];

    /// <summary>The picture as it was painted, without that light.</summary>
    public Layer ToLayer() => new(new(Place.Left, Place.Top, Place.Width, Place.Height), File);

    /// <summary>Lays pictures over one another, the hindmost first. One alone stays as it is.</summary>
    public static Layer ToLayer(IReadOnlyList<PaintedPicture> pictures)
    {
        if (pictures is [{ IsPlain: true } only])
            return only.ToLayer();
        var whole = pictures.Select(picture => picture.Place).Aggregate(SKRectI.Union);
        using var bitmap = new SKBitmap(whole.Width, whole.Height);
        using var canvas = new SKCanvas(bitmap);
        foreach (var picture in pictures)
        {
            using var filter = picture.IsPlain ? null : SKColorFilter.CreateColorMatrix(picture.Light);
            using var paint = new SKPaint { ColorFilter = filter };
            using var image = SKImage.FromEncodedData(picture.File);
            var place = picture.Place;
            place.Offset(-whole.Left, -whole.Top);
            canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
        return LayerPainter.Cut(bitmap).MovedBy(whole.Left, whole.Top);
    }
}
