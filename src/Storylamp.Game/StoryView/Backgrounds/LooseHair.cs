using Avalonia;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// How the heroine's hair hangs in a full picture. It is firm down to her ears; the lower it hangs, the later it follows her head
/// and swings back, and the more the wind has of it. All is counted in heads.
/// </summary>
public sealed class LooseHair
{
    /// <summary>Down to where it is firm, counted from her eyes, and how long each of its parts is that hang from one another.</summary>
    private const double Firm = 0.12;
    private const double Part = 0.42;
    private const int Parts = 3;

    /// <summary>How strongly a part is drawn under the one above it, and how soon it comes to rest.</summary>
    private const double Pull = 90;
    private const double Damping = 8;

    /// <summary>How far the wind blows each part aside from the one above it, and how far it ripples there.</summary>
    private const double Blown = 0.05;
    private const double Ripple = 0.018;

    /// <summary>How much of a breeze there is where no wind blows: nothing that hangs is quite still.</summary>
    private const double Breeze = 0.12;

    /// <summary>Where she is seen from behind: how high her head is, and how far down from her crown her eyes would be, in units of the picture.</summary>
    private const double Height = 270;
    private const double Crown = 0.5;

    private const double SecondsBefore = 1.5;

    private const double Step = 1 / 120.0;

    /// <summary>Nobody sees more of one frame.</summary>
    private const double LongestFrame = 0.5;

    /// <summary>What goes farther in a second is seen in steps where pictures come slowly.</summary>
    private const double Fast = 0.2;

    private readonly (double Place, double Speed)[] _parts = new (double, double)[Parts];
    private bool _isThere;
    private double _eyes;
    private double _height;
    private double _wind;
    private double _head;
    private double _time;

    public bool IsFast => Array.Exists(_parts, part => Math.Abs(part.Speed) > Fast);

    /// <summary>Where it bends, from the top down, on the picture.</summary>
    public IEnumerable<double> Joints => Enumerable.Range(0, Parts + 1).Select(joint => _eyes + ((Firm + (joint * Part)) * _height));

    /// <param name="view">The picture that comes.</param>
    /// <param name="wind">How strong the wind is there.</param>
    public void Begin(BackgroundView view, double wind)
    {
        var hair = Array.FindAll(view.layers, layer => layer.kind == BackgroundLayer.Hair);
        _isThere = hair.Length > 0;
        var face = Array.Find(view.faces, face => face.person == PaintedFace.Heroine);
        _height = face?.height ?? Height;
        _eyes = face?.y ?? hair.Select(layer => layer.place.y).DefaultIfEmpty().Min() + (Crown * Height);
        // It comes from before her, and leaves her face free.
        var looksRight = face?.eyes is [var one, var other] && one.x + other.x > 2 * face.x;
        _wind = Math.Max(wind, Breeze) * (looksRight ? -1 : 1);
        // It has hung there before one sees it.
        Array.Clear(_parts);
        _head = 0;
        Blow(SecondsBefore, _head);
    }

    /// <param name="seconds">The time since the last frame.</param>
    /// <param name="head">How far aside her head is from where it was painted, on the picture.</param>
    public void Update(double seconds, double head) => Blow(Math.Min(seconds, LongestFrame), head / _height);

    /// <summary>How far aside from her head it hangs at a height of the picture.</summary>
    public double WayAt(double height)
    {
        var down = Math.Clamp((((height - _eyes) / _height) - Firm) / Part, 0, Parts);
        var part = (int)Math.Min(down, Parts - 1);
        return _height * double.Lerp(At(part - 1), At(part), down - part);

        double At(int part) => part < 0 ? 0 : _parts[part].Place - _head;
    }

    private void Blow(double seconds, double head)
    {
        if (!_isThere)
            return;
        var steps = Math.Ceiling(seconds / Step);
        var (from, step) = (_head, seconds / steps);
        for (var done = 1; done <= steps; done++)
        {
            _time += step;
            _head = double.Lerp(from, head, done / steps);
            var above = _head;
            for (var part = 0; part < Parts; part++)
            {
                var (place, speed) = _parts[part];
                speed += ((Pull * (above + WindAt(part) - place)) - (Damping * speed)) * step;
                _parts[part] = (above = place + (speed * step), speed);
            }
        }
    }

    /// <summary>Gusts come and go, and run down the hair.</summary>
    private double WindAt(int part)
    {
        var time = _time - (part * 0.22);
        var gust = (0.5 + (0.5 * Wave(5.3))) * (0.7 + (0.3 * Wave(3.1)));
        return _wind * ((Blown * (0.4 + (0.6 * gust))) + (Ripple * (0.4 + gust) * Wave(1.15)));

        double Wave(double seconds) => Math.Sin(time * Math.Tau / seconds);
    }
}
