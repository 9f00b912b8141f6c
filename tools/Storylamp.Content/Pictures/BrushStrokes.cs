namespace Storylamp.Content.Pictures;

/// <summary>What a brush does at each point of a tile.</summary>
public sealed class BrushStrokes
{
    /// <summary>From how many pixels away a stroke may bring something.</summary>
    public const int Reach = 8;

    /// <summary>The strokes repeat after so many pixels.</summary>
    private const int Size = 1024;

    private readonly Random _random = new(7);

    public BrushStrokes()
    {
        // Lines sag a little, as a calm hand draws them. Where they trembled, all that is straight would look melted.
        (ShiftX, ShiftY) = (Noise(70, 70, 0.7f), Noise(70, 70, 0.7f));
        Tone = Noise(60, 60, 0.05f);
        // Strokes lie here and rise there. They are felt rather than seen: over a clear sky they would look like scratches.
        var (lying, rising, which) = (Noise(26, 9), Noise(14, 9), Noise(70, 50));
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var share = Math.Clamp(0.5f + which[At(x, y)], 0, 1);
                Tone[At(x, y)] += 0.015f * ((lying[At(x, y)] * share) + (rising[At(x, y + x)] * (1 - share)));
            }
        }
    }

    public float[] ShiftX { get; }

    public float[] ShiftY { get; }

    public float[] Tone { get; }

    /// <summary>Where to look for a point of a picture.</summary>
    public static int At(int x, int y) => (y % Size * Size) + (x % Size);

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
