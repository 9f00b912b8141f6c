using System.Numerics;
using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>
/// The light about each point of a place: what is darker than its surroundings looks darker still there, and the other way round.
/// Lamps and the sun fill the air around them with their glow.
/// </summary>
public sealed class SoftLight
{
    /// <summary>How many pixels a side one value stands for.</summary>
    private const int Coarse = 8;

    /// <summary>How bright something must be to glow where all else is black.</summary>
    private const float Dimmest = 0.4f;

    /// <summary>How far a glow reaches, and how strong it is: each lamp has one close to it and a wide one.</summary>
    private static readonly (int Reach, float Strength)[] Glows = [(3, 1.4f), (14, 2.4f)];

    private readonly int _width;
    private readonly int _height;

    /// <summary>The light close to each point, and that farther around it.</summary>
    private readonly Vector4[] _around;

    /// <summary>What shines into each point from lamps: blue, green and red.</summary>
    private readonly Vector4[] _glow;

    public SoftLight(SKBitmap drawn)
    {
        (_width, _height) = (drawn.Width / Coarse, drawn.Height / Coarse);
        using var small = drawn.Resize(new SKSizeI(_width, _height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var colours = small.Pixels;
        float[] lights = [.. colours.Select(colour => LightOf(colour.Red, colour.Green, colour.Blue))];
        var (near, far) = (Blurred(lights, 2), Blurred(lights, 10));
        _around = [.. near.Select((light, at) => new Vector4(light, far[at], 0, 0))];
        _glow = FindGlow(colours, lights);
    }

    /// <summary>How much more blue, green and red a point gets that has some colour of its own.</summary>
    public Vector4 At(int x, int y, Vector4 colour)
    {
        var around = Between(_around, x, y);
        var light = LightOf(colour.X, colour.Y, colour.Z);
        var soft = Soft(new Vector2(light - around.X, light - around.Y));
        return (((0.9f * soft.X) + (0.6f * soft.Y)) * Brush.Warmth) + Between(_glow, x, y);
    }

    /// <summary>0 for black, 1 for white.</summary>
    private static float LightOf(float red, float green, float blue) => (red + green + green + blue) / 1020;

    /// <summary>Small differences as they are, and large ones smaller.</summary>
    private static Vector2 Soft(Vector2 difference) => difference / (Vector2.One + (1.6f * Vector2.Abs(difference)));

    /// <summary>What is much brighter than the whole place glows: at night every window, by day hardly more than the sun.</summary>
    private Vector4[] FindGlow(SKColor[] colours, float[] lights)
    {
        var least = Dimmest + ((1 - Dimmest) * lights.Average());
        float[] shares = [.. lights.Select(light => Math.Max(light - least, 0) / 255)];
        var glow = new Vector4[lights.Length];
        foreach (var (reach, strength) in Glows)
        {
            var blue = Blurred([.. colours.Zip(shares, (colour, share) => colour.Blue * share)], reach);
            var green = Blurred([.. colours.Zip(shares, (colour, share) => colour.Green * share)], reach);
            var red = Blurred([.. colours.Zip(shares, (colour, share) => colour.Red * share)], reach);
            for (var at = 0; at < glow.Length; at++)
                glow[at] += strength * new Vector4(blue[at], green[at], red[at], 0);
        }
        return glow;
    }

    private float[] Blurred(float[] values, int reach)
    {
        float[] blurred = [.. values];
        Blur.Apply(blurred, _width, _height, reach, reach, isEndless: false);
        return blurred;
    }

    private Vector4 Between(Vector4[] values, int x, int y)
    {
        var column = Math.Clamp(((x + 0.5f) / Coarse) - 0.5f, 0, _width - 1.001f);
        var row = Math.Clamp(((y + 0.5f) / Coarse) - 0.5f, 0, _height - 1.001f);
        var (left, top) = ((int)column, (int)row);
        var at = (top * _width) + left;
        var (right, down) = (column - left, row - top);
        var above = values[at] + ((values[at + 1] - values[at]) * right);
        var below = values[at + _width] + ((values[at + _width + 1] - values[at + _width]) * right);
        return above + ((below - above) * down);
    }
}
