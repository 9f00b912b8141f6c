using System.Numerics;
using SkiaSharp;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>Finds out how a place lights people: by its colours, and by the brightest spot of what is seen of it.</summary>
public static class LightFinder
{
    /// <summary>So many units of a place's picture are one pixel here.</summary>
    private const int Grain = 30;

    /// <summary>How far a place's own colour falls on people, and how far its darkness.</summary>
    private const float Tint = 0.45f;
    private const float Gloom = 0.5f;

    /// <summary>The strongest lamp adds that much.</summary>
    private const float Strongest = 0.55f;

    /// <param name="place">The whole picture, as it is stored.</param>
    /// <param name="seen">The part that a view shows.</param>
    public static PlaceLight Find(byte[] place, SKRectI seen)
    {
        using var whole = SKBitmap.Decode(place);
        using var part = new SKBitmap();
        whole.ExtractSubset(part, seen);
        using var small = part.Resize(new SKImageInfo(Math.Max(seen.Width / Grain, 3), Math.Max(seen.Height / Grain, 3), SKColorType.Bgra8888), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var colours = small.Pixels.Select(colour => new Vector3(colour.Red, colour.Green, colour.Blue) / 255).ToArray();
        var mean = colours.Aggregate(Vector3.Zero, (sum, colour) => sum + colour) / colours.Length;
        var around = Vector3.Lerp(Vector3.One, mean / Brightest(mean), Tint) * (1 - (Gloom * (1 - Math.Min(Brightness(mean) * 1.6f, 1))));

        // The lamp is where it is brightest, together with what glows around it.
        var peak = colours.Index().MaxBy(one => Brightness(one.Item)).Index;
        var (glow, at, weight) = (Vector3.Zero, Vector2.Zero, 0f);
        foreach (var (index, colour) in colours.Index())
        {
            var spot = PlaceOf(index);
            var share = Math.Max(Brightness(colour) - Brightness(mean), 0) * MathF.Exp(-Vector2.DistanceSquared(spot, PlaceOf(peak)) / 60);
            (glow, at, weight) = (glow + (colour * share), at + (spot * share), weight + share);
        }
        var strength = Math.Clamp((Brightness(colours[peak]) - Brightness(mean)) * 1.1f, 0, Strongest);
        var lamp = weight == 0 ? Vector3.Zero : Vector3.Lerp(Vector3.One, glow / Brightest(glow), 0.7f) * strength;
        if (weight > 0)
            at /= weight;
        return new PlaceLight
        {
            around = ToArray(around),
            lamp = ToArray(lamp),
            x = seen.Left + ((at.X + 0.5f) * seen.Width / small.Width),
            y = seen.Top + ((at.Y + 0.5f) * seen.Height / small.Height),
        };

        Vector2 PlaceOf(int index) => new(index % small.Width, index / small.Width);
    }

    private static float Brightness(Vector3 colour) => Vector3.Dot(colour, new Vector3(0.3f, 0.59f, 0.11f));

    private static float Brightest(Vector3 colour) => Math.Max(Math.Max(colour.X, colour.Y), Math.Max(colour.Z, 0.01f));

    private static float[] ToArray(Vector3 colour) => [MathF.Round(colour.X, 3), MathF.Round(colour.Y, 3), MathF.Round(colour.Z, 3)];
}
