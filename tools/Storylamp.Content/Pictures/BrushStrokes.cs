using System.Numerics;

namespace Storylamp.Content.Pictures;

/// <summary>What a brush does at each point of a tile.</summary>
public sealed class BrushStrokes
{
    /// <summary>From how many pixels away a stroke may bring something.</summary>
    public const int Reach = 8;

    /// <summary>The strokes repeat after so many pixels.</summary>
    private const int Size = 1024;

    /// <summary>How many strokes cover the tile, most of it several times.</summary>
    private const int Count = 7000;

    private static readonly Vector4 Warm = new(-1, 0.1f, 0.8f, 0);

    private readonly Random _random = new(7);

    public BrushStrokes()
    {
        // Lines sag a little, as a calm hand draws them. Where they trembled, all that is straight would look melted.
        (ShiftX, ShiftY) = (Noise(70, 70, 0.7f), Noise(70, 70, 0.7f));
        Tone = Noise(60, 60, 0.05f);
        var ways = Noise(90, 90, 0.35f);
        for (var stroke = 0; stroke < Count; stroke++)
        {
            var (x, y) = (_random.Next(Size), _random.Next(Size));
            Lay(x, y, ways[At(x, y)] - 0.5f);
        }
    }

    public float[] ShiftX { get; }

    public float[] ShiftY { get; }

    public float[] Tone { get; }

    /// <summary>How much more blue, green and red a stroke leaves on things. Over a clear sky it would look like a scratch.</summary>
    public Vector4[] Paint { get; } = new Vector4[Size * Size];

    /// <summary>Where to look for a point of a picture.</summary>
    public static int At(int x, int y) => (y % Size * Size) + (x % Size);

    /// <summary>Lays a stroke over those that are there. No two have quite the same colour on them.</summary>
    private void Lay(int x, int y, float way)
    {
        var (along, across) = (new Vector2(MathF.Cos(way), MathF.Sin(way)), new Vector2(-MathF.Sin(way), MathF.Cos(way)));
        var (length, breadth) = (16 + (26 * _random.NextSingle()), 6 + (9 * _random.NextSingle()));
        var paint = new Vector4(0.2f * (_random.NextSingle() - 0.5f)) + (0.12f * (_random.NextSingle() - 0.5f) * Warm);
        for (var v = -(int)length; v <= length; v++)
        {
            for (var u = -(int)length; u <= length; u++)
            {
                var from = new Vector2(u, v);
                var (far, aside) = (Vector2.Dot(from, along) / length, Vector2.Dot(from, across) / breadth);
                var edge = 1 - (far * far * far * far) - (aside * aside);
                if (edge <= 0)
                    continue;
                ref var there = ref Paint[At(x + u + Size, y + v + Size)];
                there = Vector4.Lerp(there, paint, Math.Min(3 * edge, 0.8f));
            }
        }
    }

    /// <summary>Spots of some size, mostly between -much and much.</summary>
    private float[] Noise(int wide, int high, float much = 1)
    {
        var noise = new float[Size * Size];
        for (var i = 0; i < noise.Length; i++)
            noise[i] = _random.NextSingle() - 0.5f;
        Blur.Apply(noise, Size, Size, wide, high, isEndless: true);
        var usual = MathF.Sqrt(noise.Sum(value => value * value) / noise.Length);
        return [.. noise.Select(value => much * value / usual)];
    }
}
