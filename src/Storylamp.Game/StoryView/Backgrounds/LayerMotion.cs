using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>How a full picture lives while it is looked at: people breathe, loose hair sways, and no light is quite still.</summary>
internal sealed class LayerMotion
{
    private const double SwaySeconds = 3.6;

    /// <summary>How many units a chest rises with a breath.</summary>
    private const double Breath = 9;

    /// <summary>How many units heads lean to each side.</summary>
    private const double Lean = 12;

    /// <summary>Where people bend, from the top of the picture down: heads, necks, shoulders, waists and feet.</summary>
    private static readonly double[] Heights = [150, 450, 700, 900, 1150, 1450, BackgroundView.PictureHeight];

    private double _time;

    /// <summary>How many degrees people sway to each side, as who dances or sits in a boat.</summary>
    public double Sway { get; private set; }

    /// <summary>How many units a second the place goes past those who turn in it.</summary>
    public double Turn { get; private set; }

    /// <summary>How far the place has gone past.</summary>
    public double Turned { get; private set; }

    public void Update(double seconds)
    {
        _time += seconds;
        Turned += Turn * seconds;
    }

    /// <param name="view">Where they are.</param>
    /// <param name="isCalm">Whether they do no more than breathe.</param>
    public void Begin(BackgroundView view, bool isCalm) => (Sway, Turn, Turned) = isCalm ? (0, 0, 0) : (view.sway, view.turn, 0);

    /// <summary>How a layer bends now.</summary>
    public Bend BendOf(BackgroundLayer layer)
    {
        // Hair follows whoever sways, a little later.
        var loose = layer.kind == BackgroundLayer.Hair
            ? (0.01 * (Wave(5.2) + (0.5 * Wave(2.3)))) + (0.012 * Sway * Wave(SwaySeconds, 0.4))
            : 0;
        return new Bend([.. Heights.Select(height => (height, WayAt(height) + new Vector(loose * Math.Max(height - layer.place.y, 0), 0)))]);
    }

    public double OpacityOf(BackgroundLayer layer) => (layer.kind, layer.look) switch
    {
        (BackgroundLayer.Light, "flickers") => 0.8 + (0.1 * Wave(0.31)) + (0.06 * Wave(0.83)) + (0.04 * Wave(0.19)),
        (BackgroundLayer.Light, _) => 0.75 + (0.25 * Wave(3.6)),
        _ => 1,
    };

    /// <summary>Where people go at a height. They move together: who holds somebody must not slide over them.</summary>
    private Vector WayAt(double height)
    {
        var above = BackgroundView.PictureHeight - height;
        // Feet go first, and heads follow.
        var sway = Math.Tan(Matrix.ToRadians(Sway)) * above * Wave(SwaySeconds, above / 5000);
        var lean = Lean * Share(height, 1000, 450) * (Wave(6.7) + (0.4 * Wave(4.1)));
        var rise = Breath * Share(height, 1450, 900) * (0.5 + (0.5 * Wave(4.4)));
        var step = 5 * Sway * Wave(SwaySeconds) * Wave(SwaySeconds);
        return new Vector(sway + lean, -rise - step);
    }

    /// <summary>0 below one height, 1 above the other.</summary>
    private static double Share(double height, double from, double to) => Math.Clamp((from - height) / (from - to), 0, 1);

    private double Wave(double seconds, double later = 0) => Math.Sin((_time - later) * Math.Tau / seconds);
}
