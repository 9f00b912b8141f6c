using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>The light about each point of a place: what is darker than its surroundings looks darker still there, and the other way round.</summary>
public sealed class SoftLight
{
    /// <summary>How many pixels a side one value stands for.</summary>
    private const int Coarse = 8;

    private readonly int _width;
    private readonly int _height;
    private readonly float[] _near;
    private readonly float[] _far;

    public SoftLight(SKBitmap drawn)
    {
        (_width, _height) = (drawn.Width / Coarse, drawn.Height / Coarse);
        using var small = drawn.Resize(new SKSizeI(_width, _height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        _near = [.. small.Pixels.Select(color => LightOf(color.Red, color.Green, color.Blue))];
        _far = [.. _near];
        Blur.Apply(_near, _width, _height, 2, 2, isEndless: false);
        Blur.Apply(_far, _width, _height, 10, 10, isEndless: false);
    }

    /// <summary>0 for black, 1 for white.</summary>
    public static float LightOf(float red, float green, float blue) => (red + green + green + blue) / 1020;

    /// <summary>How much brighter a point becomes that has some light of its own.</summary>
    public float At(int x, int y, float light) => (0.9f * Soft(light - Value(_near, x, y))) + (0.6f * Soft(light - Value(_far, x, y)));

    /// <summary>Small differences as they are, and large ones smaller.</summary>
    private static float Soft(float difference) => difference / (1 + (1.6f * Math.Abs(difference)));

    private float Value(float[] values, int x, int y)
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
