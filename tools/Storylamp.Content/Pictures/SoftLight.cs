using System.Numerics;
using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>The light about each point of a place: what is darker than its surroundings looks darker still there, and the other way round.</summary>
public sealed class SoftLight
{
    /// <summary>How many pixels a side one value stands for.</summary>
    private const int Coarse = 8;

    private readonly int _width;
    private readonly int _height;

    /// <summary>The light close to each point, and that farther around it.</summary>
    private readonly Vector2[] _around;

    public SoftLight(SKBitmap drawn)
    {
        (_width, _height) = (drawn.Width / Coarse, drawn.Height / Coarse);
        using var small = drawn.Resize(new SKSizeI(_width, _height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        float[] near = [.. small.Pixels.Select(color => LightOf(color.Red, color.Green, color.Blue))];
        float[] far = [.. near];
        Blur.Apply(near, _width, _height, 2, 2, isEndless: false);
        Blur.Apply(far, _width, _height, 10, 10, isEndless: false);
        _around = [.. near.Zip(far, (close, wide) => new Vector2(close, wide))];
    }

    /// <summary>0 for black, 1 for white.</summary>
    public static float LightOf(float red, float green, float blue) => (red + green + green + blue) / 1020;

    /// <summary>How much brighter a point becomes that has some light of its own.</summary>
    public float At(int x, int y, float light)
    {
        var soft = Soft(new Vector2(light) - Around(x, y));
        return (0.9f * soft.X) + (0.6f * soft.Y);
    }

    /// <summary>Small differences as they are, and large ones smaller.</summary>
    private static Vector2 Soft(Vector2 difference) => difference / (Vector2.One + (1.6f * Vector2.Abs(difference)));

    private Vector2 Around(int x, int y)
    {
        var column = Math.Clamp(((x + 0.5f) / Coarse) - 0.5f, 0, _width - 1.001f);
        var row = Math.Clamp(((y + 0.5f) / Coarse) - 0.5f, 0, _height - 1.001f);
        var (left, top) = ((int)column, (int)row);
        var at = (top * _width) + left;
        var (right, down) = (column - left, row - top);
        var above = _around[at] + ((_around[at + 1] - _around[at]) * right);
        var below = _around[at + _width] + ((_around[at + _width + 1] - _around[at + _width]) * right);
        return above + ((below - above) * down);
    }
}
