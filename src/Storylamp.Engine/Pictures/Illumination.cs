using System.Numerics;

namespace Storylamp.Engine.Pictures;

/// <summary>
/// The light that a picture of somebody is seen in: the colour that falls on all of it, and a lamp that brightens what is near
/// it, most of all the edges on its side.
/// </summary>
/// <param name="Around">How much of its red, green and blue each pixel keeps.</param>
/// <param name="Lamp">How much the lamp adds to them where it stands.</param>
/// <param name="At">Where the lamp is, in pixels of the picture.</param>
/// <param name="Reach">How many pixels away half of its light is left.</param>
/// <param name="Edge">How many pixels wide the edges are that it lights; 0 for what only lies upon somebody.</param>
public readonly record struct Illumination(Vector3 Around, Vector3 Lamp, Vector2 At, float Reach, float Edge)
{
    /// <summary>Pixels that share one look at how far away the lamp is.</summary>
    private const int Block = 8;

    /// <summary>How much of the lamp's light an edge takes, beside what lies flat.</summary>
    private const float Glance = 1.6f;

    /// <summary>How much of their own colour the brightest pixels keep, as in a film: faces stay warm where clothes take on the night.</summary>
    private const float Key = 0.62f;

    /// <summary>And how much warmer the light is that they lie in, where it is dark around.</summary>
    private static readonly Vector3 Warmth = new(0.16f, 0.03f, -0.2f);

    /// <summary>How much of its red, green and blue the picture has before any light falls on it.</summary>
    public Vector3 Own { get; init; } = Vector3.One;

    /// <param name="pixels">Blue, green, red and opacity, which the colours are multiplied by; what is around them is seen through.</param>
    /// <param name="width">Of a row.</param>
    internal unsafe void FallOn(uint* pixels, int width, int height)
    {
        for (var y = 0; y < height; y++)
        {
            for (var left = 0; left < width; left += Block)
            {
                var end = Math.Min(left + Block, width);
                if (new ReadOnlySpan<uint>(pixels + (y * width) + left, end - left).IndexOfAnyExcept(0u) < 0)
                    continue;
                var way = At - new Vector2(left + (Block / 2), y);
                var distance = way.Length();
                var lamp = Lamp / (1 + (distance * distance / (Reach * Reach)));
                var edge = distance < 1 ? Vector2.Zero : way / distance * Edge;
                var (across, down) = ((int)MathF.Round(edge.X), (int)MathF.Round(edge.Y));
                for (var x = left; x < end; x++)
                {
                    // Lit is what ends towards the lamp, but not what is as thin as a hair.
                    var ends = (OpacityAt(x, y) - OpacityAt(x + across, y + down)) * OpacityAt(x - across, y - down) / 255;
                    pixels[(y * width) + x] = Light(pixels[(y * width) + x], lamp, Math.Max(ends, 0) * Glance);
                }
            }
        }

        float OpacityAt(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height ? pixels[(y * width) + x] >> 24 : 0;
    }

    private uint Light(uint pixel, Vector3 lamp, float edge)
    {
        float opacity = pixel >> 24;
        if (opacity == 0)
            return pixel;
        var colour = Own * new Vector3((pixel >> 16) & 255, (pixel >> 8) & 255, pixel & 255);
        var brightness = MathF.Max(MathF.Max(colour.X, colour.Y), colour.Z) / opacity;
        var light = Around + lamp;
        var gloom = Math.Max(1 - ((light.X + light.Y + light.Z) / 3), 0);
        colour *= Vector3.Lerp(light, Vector3.Max(light, Vector3.One) + (Warmth * gloom), brightness * Key);
        colour += lamp * edge * (Vector3.One - (colour / opacity));
        colour = Vector3.Clamp(colour, Vector3.Zero, new Vector3(opacity)) + new Vector3(0.5f);
        return (pixel & 0xFF00_0000) | ((uint)colour.X << 16) | ((uint)colour.Y << 8) | (uint)colour.Z;
    }
}
