using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>What lives within the picture of a place: a crowd sways and waves, candles flicker, and what hangs in the air drifts. No two do the same at once.</summary>
internal sealed class LivingPlace
{
    private LivingPart[] _parts = [];
    private double _time;

    /// <summary>The candles; they move nothing, but shine.</summary>
    public LivingPart[] Flames { get; private set; } = [];

    /// <summary>The part of the picture in which something moves; empty if nothing does.</summary>
    public Rect Area { get; private set; }

    /// <summary>Whether something moves so much that one would see steps.</summary>
    public bool IsLively { get; private set; }

    /// <summary>How all of it moves now.</summary>
    public IEnumerable<Push> Pushes => _parts.Select((part, index) => new Push(ToPoint(part.begin), ToPoint(part.end), part.reach, WayOf(part, index)));

    public void Begin(BackgroundView view)
    {
        Flames = Array.FindAll(view.living, part => part.does == LivingPart.Burns);
        _parts = Array.FindAll(view.living, part => part.does != LivingPart.Burns);
        IsLively = Array.Exists(view.living, part => part.does is LivingPart.Waves or LivingPart.Burns);
        Area = Pushes.Aggregate(default(Rect), (area, push) => area == default ? push.Area : area.Union(push.Area));
    }

    public void Update(double seconds) => _time += seconds;

    /// <summary>How bright a candle is now.</summary>
    public double BrightnessOf(int flame) => 0.5 + (0.22 * Wave(0.47, flame)) + (0.16 * Wave(1.1, flame)) + (0.12 * Wave(0.29, flame));

    private static Point ToPoint(CanvasPoint place) => new(place.x, place.y);

    private Matrix WayOf(LivingPart part, int index)
    {
        var angle = part.does switch
        {
            // Everybody lets their hand rest for a while.
            LivingPart.Waves => 11 * Wave(0.9, index) * Math.Clamp(0.7 + (2 * Wave(6.5, index)), 0, 1),
            LivingPart.Drifts => 6 * Wave(7.4, index),
            _ => (1.5 * Wave(4.9, index)) + (0.6 * Wave(2.1, index)),
        };
        var way = Matrix.CreateTranslation(-part.begin.x, -part.begin.y) * Matrix.CreateRotation(Matrix.ToRadians(angle))
            * Matrix.CreateTranslation(part.begin.x, part.begin.y);
        return part.does == LivingPart.Drifts ? way * Matrix.CreateTranslation(12 * Wave(6.1, index), 18 * Wave(4.7, index)) : way;
    }

    /// <summary>From -1 to 1 and back, for each one at their own pace.</summary>
    private double Wave(double seconds, int index)
    {
        var own = index * 0.618 % 1;
        return Math.Sin(((_time / (seconds * (0.85 + (0.3 * own)))) + own) * Math.Tau);
    }
}
