namespace Storylamp.Content.Pictures;

/// <summary>Softens what has a value at each point.</summary>
public static class Blur
{
    /// <summary>Blurs rows and columns, which go on at their other ends or stay as they end there.</summary>
    public static void Apply(float[] values, int width, int height, int alongX, int alongY, bool isEndless)
    {
        // Three times a plain mean is nearly a bell.
        for (var time = 0; time < 3; time++)
        {
            for (var y = 0; alongX > 0 && y < height; y++)
                BlurLine(values, y * width, 1, width, alongX, isEndless);
            for (var x = 0; alongY > 0 && x < width; x++)
                BlurLine(values, x, width, height, alongY, isEndless);
        }
    }

    private static void BlurLine(float[] values, int start, int step, int count, int radius, bool isEndless)
    {
        var line = new float[count];
        for (var i = 0; i < count; i++)
            line[i] = values[start + (i * step)];
        var sum = 0f;
        for (var i = -radius; i <= radius; i++)
            sum += line[Inside(i)];
        for (var i = 0; i < count; i++)
        {
            values[start + (i * step)] = sum / ((2 * radius) + 1);
            sum += line[Inside(i + radius + 1)] - line[Inside(i - radius)];
        }

        int Inside(int i) => isEndless ? ((i % count) + count) % count : Math.Clamp(i, 0, count - 1);
    }
}
