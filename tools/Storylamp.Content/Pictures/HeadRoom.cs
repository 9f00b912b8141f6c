using System.Runtime.InteropServices;
using SkiaSharp;
using Storylamp.Content.Build;
using Storylamp.Game.Content;

namespace Storylamp.Content.Pictures;

/// <summary>Finds how much room each head has in a full picture: where it can move without anything else.</summary>
public static class HeadRoom
{
    /// <summary>How far from the eyes a head begins to end, where room beside it is looked for at most, and where its chin is; in heads.</summary>
    private const float Beside = 0.4f;
    private const float Farthest = 1.4f;
    private const float BelowChin = 0.52f;

    /// <summary>How far to each side a head goes as it moves: nothing is cut that comes so near to its border.</summary>
    private const float Movement = 0.16f;

    /// <summary>Below this, shoulders begin.</summary>
    private const float Shoulders = 1.1f;

    /// <summary>What is less opaque, as the shade at the edges of a picture, does not show where it is cut.</summary>
    private const byte Seen = 96;

    /// <param name="faces">Those of one picture; they learn of their room.</param>
    /// <param name="layers">All that is painted over the place.</param>
    /// <param name="cache">Knows what was found before.</param>
    public static void Find(PaintedFace[] faces, IEnumerable<Layer> layers, WorkCache cache)
    {
        if (faces.Length == 0)
            return;
        var painted = layers.ToArray();
        var columns = MemoryMarshal.Cast<byte, short>(cache.Get("tops 2", painted.Select(layer => layer.ToBytes()), () => [.. MemoryMarshal.AsBytes<short>(TopsOf(painted))]));
        var row = faces.OrderBy(face => face.x).ToArray();
        var tops = AroundEach(columns, (int)(Movement * row.Max(face => face.height)));
        // Neighbours share one border.
        var borders = new int[row.Length + 1];
        for (var i = 0; i <= row.Length; i++)
        {
            var from = i > 0 ? row[i - 1].x + (Beside * row[i - 1].height) : row[0].x - (Farthest * row[0].height);
            var to = i < row.Length ? row[i].x - (Beside * row[i].height) : row[^1].x + (Farthest * row[^1].height);
            borders[i] = Deepest(tops, (int)from, (int)to);
        }
        for (var i = 0; i < row.Length; i++)
        {
            var face = row[i];
            var down = Math.Min(Math.Min(tops[borders[i]], tops[borders[i + 1]]), face.y + (Shoulders * face.height));
            if (down > face.y + (BelowChin * face.height))
                (face.left, face.right, face.down) = (borders[i], borders[i + 1], down);
        }
    }

    /// <summary>The column between two others in which one sees the place the furthest down.</summary>
    private static int Deepest(ReadOnlySpan<short> tops, int from, int to)
    {
        (from, to) = (Math.Clamp(from, 0, tops.Length - 1), Math.Clamp(to, 0, tops.Length - 1));
        var best = from;
        for (var x = from; x <= to; x++)
        {
            // In the middle of a gap, it is the safest.
            if (tops[x] > tops[best] || (tops[x] == tops[best] && Math.Abs((2 * x) - from - to) < Math.Abs((2 * best) - from - to)))
                best = x;
        }
        return best;
    }

    /// <summary>How far down something is first seen in each column or one near it.</summary>
    private static short[] AroundEach(ReadOnlySpan<short> tops, int near)
    {
        var around = new short[tops.Length];
        for (var x = 0; x < tops.Length; x++)
        {
            around[x] = tops[x];
            for (var beside = Math.Max(x - near, 0); beside <= x + near && beside < tops.Length; beside++)
                around[x] = Math.Min(around[x], tops[beside]);
        }
        return around;
    }

    /// <summary>How far down something is first seen in each column of the picture.</summary>
    private static short[] TopsOf(Layer[] layers)
    {
        var tops = new short[(int)BackgroundView.PictureWidth];
        Array.Fill(tops, (short)BackgroundView.PictureHeight);
        foreach (var layer in layers)
        {
            using var bitmap = SKBitmap.Decode(layer.File);
            var pixels = bitmap.GetPixelSpan();
            // Asking a bitmap for its size at each point would take longer than looking at it.
            var (width, height, row) = (bitmap.Width, bitmap.Height, bitmap.RowBytes);
            var (left, top) = ((int)layer.Place.x, (int)layer.Place.y);
            for (var x = Math.Max(-left, 0); x < width && left + x < tops.Length; x++)
            {
                for (var y = 0; y < height && top + y < tops[left + x]; y++)
                {
                    if (pixels[(y * row) + (x * 4) + 3] > Seen)
                        tops[left + x] = (short)Math.Max(top + y, 0);
                }
            }
        }
        return tops;
    }
}
