using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>A picture of the studio, as it is part of a drawing.</summary>
/// <param name="Place">Where it lies there.</param>
/// <param name="File">As the studio has written it.</param>
/// <param name="Light">The colour matrix of the light that falls on it there; empty for none.</param>
public sealed record PaintedPicture(SKRectI Place, byte[] File, float[] Light)
{
    private static readonly float[] PlainLight = [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];

    private bool IsPlain => Light.Length == 0 || Light.SequenceEqual(PlainLight);

    /// <summary>Lays pictures over one another, the hindmost first. One alone stays as it is.</summary>
    public static Layer ToLayer(IReadOnlyList<PaintedPicture> pictures)
    {
        if (pictures is [{ IsPlain: true } only])
            return new Layer(new(only.Place.Left, only.Place.Top, only.Place.Width, only.Place.Height), only.File);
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
