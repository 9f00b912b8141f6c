using System.Runtime.InteropServices;
using SkiaSharp;

namespace Storylamp.Content.Pictures;

/// <summary>
/// Gives drawn things a body: light from above on the left, which goes round their edges, and the shadows that they throw on what
/// lies behind them. What hardly differs from its surroundings, as a plank of a floor, is flat; so are painted people, who have light of
/// their own, and whose shadows would fall on a sky that is miles away.
/// </summary>
public sealed class Relief
{
    /// <summary>How many pixels a side one value stands for.</summary>
    public const int Coarse = 2;

    /// <summary>How broad the roundness of an edge is at most, and how steep it begins.</summary>
    private const float Rounding = 18;
    private const float Steepness = 1.2f;

    /// <summary>How much of the light comes from where we stand.</summary>
    private const float Front = 0.6f;

    /// <summary>How much light and shadows change a colour, and how far the shadow of the thickest thing goes.</summary>
    private const float LightBy = 1.3f;
    private const float ShadowBy = 1.15f;
    private const float LongestShadow = 36;

    /// <summary>How much of a body things have that look as their surroundings do, and from which difference on all of it.</summary>
    private const float Flattest = 0.2f;
    private const float Alike = 0.03f;
    private const float Unlike = 0.2f;

    /// <summary>How much more light the top of a thing has than its foot.</summary>
    private const float FromAbove = 0.4f;

    /// <summary>How much lighter one may be than another of its kind, and how thick such things are: neither a letter nor a hill is one of many.</summary>
    private const float Variety = 0.22f;
    private const float Smallest = 3;
    private const float Largest = 40;

    /// <summary>Multiples of it lie all over between one whole number and the next.</summary>
    private const float Golden = 0.618034f;

    /// <summary>How far down a sky goes at most, as a share of the picture.</summary>
    private const float LowestSky = 0.7f;

    /// <summary>How far an edge lies from the middle of its points.</summary>
    private const float Edge = 0.5f;

    private static readonly int[] WaysToSmooth = [6, 4, 3, 2, 1, 1];

    /// <summary>How far light comes from the side, for each step that it comes down: lamps and skies are broad, and shadows have soft edges.</summary>
    private static readonly float[] WaysAside = [0.15f, 0.5f, 0.85f];

    private readonly SKPointI _from;
    private readonly int _width;
    private readonly int _height;
    private readonly int[] _things;

    /// <summary>What lies behind all of a whole place; 0 where there is no such thing. A place out of focus has nothing else.</summary>
    private readonly int _farthest;

    /// <summary>The same if it is so far away that nothing throws a shadow on it.</summary>
    private readonly int _sky;

    /// <summary>How far each point lies from where its own thing ends; endless where it only goes on behind another one.</summary>
    private readonly float[] _depths;
    private readonly float[] _tones;

    /// <param name="things">The numbers of the things at each point: who lies over another has the larger one.</param>
    /// <param name="painted">Which things are painted pictures.</param>
    /// <param name="drawn">The whole picture.</param>
    /// <param name="part">Which part of it these things are; it is <see cref="Coarse"/> times as large.</param>
    public Relief(int[] things, IReadOnlySet<int> painted, SKBitmap drawn, SKRectI part)
    {
        (_things, _from) = (things, part.Location);
        (_width, _height) = (part.Width / Coarse, part.Height / Coarse);
        _depths = new float[things.Length];
        _tones = new float[things.Length];
        _farthest = part.Size == drawn.Info.Size ? things.Where(thing => thing > 0).DefaultIfEmpty().Min() : 0;
        // A sky ends above its ground.
        _sky = Array.LastIndexOf(things, _farthest) < LowestSky * things.Length ? _farthest : 0;
        FindDepths();
        var (thickness, body) = Measure(drawn);
        foreach (var thing in painted.Where(thing => thing < body.Length))
            body[thing] = 0;
        Round(thickness, body);
        LightFromAbove(thickness, body);
        ThrowShadows(thickness, body);
    }

    /// <summary>How much brighter a point becomes.</summary>
    public float At(int x, int y)
    {
        var column = Math.Clamp(((x - _from.X + 0.5f) / Coarse) - 0.5f, 0, _width - 1.001f);
        var row = Math.Clamp(((y - _from.Y + 0.5f) / Coarse) - 0.5f, 0, _height - 1.001f);
        var (left, top) = ((int)column, (int)row);
        var at = (top * _width) + left;
        var (right, down) = (column - left, row - top);
        var above = _tones[at] + ((_tones[at + 1] - _tones[at]) * right);
        var below = _tones[at + _width] + ((_tones[at + _width + 1] - _tones[at + _width]) * right);
        return above + ((below - above) * down);
    }

    /// <summary>Whether a thing is there that lies before another one.</summary>
    public bool IsNear(int x, int y)
    {
        var column = Math.Clamp((x - _from.X) / Coarse, 0, _width - 1);
        var row = Math.Clamp((y - _from.Y) / Coarse, 0, _height - 1);
        return _things[(row * _width) + column] > _farthest;
    }

    private void FindDepths()
    {
        const float Aslant = 1.414f;
        Array.Fill(_depths, float.PositiveInfinity);
        // Once from above on the left, and once back.
        foreach (var way in (ReadOnlySpan<int>)[1, -1])
        {
            for (var row = 1; row < _height - 1; row++)
            {
                for (var column = 1; column < _width - 1; column++)
                {
                    var at = way > 0 ? (row * _width) + column : ((_height - 1 - row) * _width) + _width - 1 - column;
                    var nearest = Math.Min(Math.Min(From(at, at - way, 1), From(at, at - (way * _width), 1)),
                        Math.Min(From(at, at - (way * _width) - 1, Aslant), From(at, at - (way * _width) + 1, Aslant)));
                    _depths[at] = EndsAt(at) ? Edge : Math.Min(_depths[at], nearest);
                }
            }
        }
    }

    private bool EndsAt(int at) =>
        Math.Min(Math.Min(_things[at - 1], _things[at + 1]), Math.Min(_things[at - _width], _things[at + _width])) < _things[at];

    private float From(int at, int neighbour, float way) => _things[at] == _things[neighbour] ? _depths[neighbour] + way : float.PositiveInfinity;

    /// <summary>How thick each thing is, and how much of a body it has.</summary>
    private (float[] Thickness, float[] Body) Measure(SKBitmap drawn)
    {
        var colours = MemoryMarshal.Cast<byte, uint>(drawn.GetPixelSpan());
        var row = drawn.RowBytes / sizeof(uint);
        var thickness = new float[_things.Max() + 1];
        var (differences, edges) = (new float[thickness.Length], new int[thickness.Length]);
        for (var y = 0; y < _height; y++)
        {
            for (var x = 0; x < _width; x++)
            {
                var at = (y * _width) + x;
                var (thing, depth) = (_things[at], _depths[at]);
                if (depth > thickness[thing] && depth < float.PositiveInfinity)
                    thickness[thing] = depth;
                if (depth > Edge || x < 2 || y < 2 || x >= _width - 2 || y >= _height - 2)
                    continue;
                // Colours beside the edge itself, which is a mixture of both.
                var place = ((_from.Y + (y * Coarse)) * row) + _from.X + (x * Coarse);
                Compare(colours, thing, at, 1, place, Coarse);
                Compare(colours, thing, at, -1, place, -Coarse);
                Compare(colours, thing, at, _width, place, Coarse * row);
                Compare(colours, thing, at, -_width, place, -Coarse * row);
            }
        }
        return (thickness, [.. differences.Zip(edges, (difference, count) =>
            Flattest + ((1 - Flattest) * Math.Clamp(((difference / Math.Max(count, 1)) - Alike) / (Unlike - Alike), 0, 1)))]);

        void Compare(ReadOnlySpan<uint> colours, int thing, int at, int way, int place, int wayThere)
        {
            if (_things[at + way] >= thing)
                return;
            differences[thing] += Difference(colours[place - wayThere], colours[place + (2 * wayThere)]);
            edges[thing]++;
        }
    }

    private static float Difference(uint one, uint other)
    {
        var most = 0;
        for (var channel = 0; channel < 24; channel += 8)
            most = Math.Max(most, Math.Abs((int)((one >> channel) & 255) - (int)((other >> channel) & 255)));
        return most / 255f;
    }

    private void Round(float[] thickness, float[] body)
    {
        var heights = new float[_things.Length];
        for (var at = 0; at < heights.Length; at++)
        {
            var broad = Math.Min(thickness[_things[at]], Rounding);
            var left = Math.Max(broad - _depths[at], 0);
            heights[at] = broad < 2 ? 0 : Steepness * (broad - (left * left / broad)) / 2;
        }
        // Without that, there would be creases where the edges' roundness meets.
        foreach (var way in WaysToSmooth)
            Smooth(heights, way);
        for (var y = 1; y < _height - 1; y++)
        {
            for (var x = 1; x < _width - 1; x++)
            {
                var at = (y * _width) + x;
                var (right, down) = (Slope(heights, at, 1, 1), Slope(heights, at, _width, 1));
                // Light comes from above, from the left, and from where we stand.
                var shine = ((0.45f * right) + (0.75f * down) + Front) / MathF.Sqrt(1 + (right * right) + (down * down));
                _tones[at] = LightBy * body[_things[at]] * (shine - Front);
            }
        }
    }

    /// <summary>The upper part of a thing has more light than its foot, and no two stones or planks are quite alike.</summary>
    private void LightFromAbove(float[] thickness, float[] body)
    {
        var (first, last) = (new int[thickness.Length], new int[thickness.Length]);
        for (var at = _things.Length - 1; at >= 0; at--)
            first[_things[at]] = at;
        for (var at = 0; at < _things.Length; at++)
            last[_things[at]] = at;
        for (var at = 0; at < _things.Length; at++)
        {
            var thing = _things[at];
            // What ends nowhere lies behind all others.
            if (thickness[thing] == 0 || body[thing] == 0)
                continue;
            var down = (float)(at - first[thing]) / Math.Max(last[thing] - first[thing], 1);
            var own = thickness[thing] is > Smallest and < Largest ? Variety * ((first[thing] % 1000 * Golden % 1) - 0.5f) : 0;
            _tones[at] += (FromAbove * body[thing] * (0.4f - down)) + own;
        }
    }

    private void Smooth(float[] heights, int way)
    {
        for (var y = way; y < _height - way; y++)
        {
            for (var x = way; x < _width - way; x++)
            {
                var at = (y * _width) + x;
                if (_depths[at] < 2 * Rounding)
                    heights[at] += (Rise(heights, at, way, way) + Rise(heights, at, -way, way) + Rise(heights, at, way * _width, way) + Rise(heights, at, -way * _width, way)) / 5;
            }
        }
    }

    private float Slope(float[] heights, int at, int step, int way) => (Rise(heights, at, step, way) - Rise(heights, at, -step, way)) / (2 * way);

    /// <summary>How much higher it is there. Behind another thing it goes on as it is, and where it ends, it goes down.</summary>
    private float Rise(float[] heights, int at, int step, int way) => (_things[at + step] - _things[at]) switch
    {
        0 => heights[at + step] - heights[at],
        < 0 => -Steepness * way,
        _ => 0,
    };

    /// <summary>Close to a thing its shadow is whole; it gets softer the farther it goes. Some light comes everywhere.</summary>
    private void ThrowShadows(float[] thickness, float[] body)
    {
        for (var at = _width; at < _things.Length; at++)
        {
            if (_things[at] != _sky)
            {
                foreach (var aside in WaysAside)
                    _tones[at] -= ShadowBy * ShadowFrom(at, aside, thickness, body) / WaysAside.Length;
            }
            if (_tones[at] < 0)
                _tones[at] = MathF.Exp(_tones[at]) - 1;
        }
    }

    private float ShadowFrom(int at, float aside, float[] thickness, float[] body)
    {
        var (row, column, shadow) = (at / _width, at % _width, 0f);
        for (var way = 1; way <= LongestShadow && way <= row && way * aside <= column; way++)
        {
            var thrower = _things[at - (way * _width) - (int)(way * aside)];
            var length = 2 + Math.Min(0.8f * thickness[thrower], LongestShadow);
            if (thrower > _things[at] && way < length)
                shadow += body[thrower] * 2 * (1 - (way / length)) / length;
        }
        return shadow;
    }
}
