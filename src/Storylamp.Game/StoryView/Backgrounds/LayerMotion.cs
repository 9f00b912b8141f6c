using Avalonia;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>How a full picture lives while it is looked at: people breathe, loose hair sways, and no light is quite still.</summary>
internal sealed class LayerMotion
{
    private const double SwaySeconds = 3.6;

    /// <summary>What people turn about who sway: the floor under the middle of the picture.</summary>
    private static readonly Point Floor = new(810, BackgroundView.PictureHeight);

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

    public void Begin(BackgroundView view) => (Sway, Turn, Turned) = (view.sway, view.turn, 0);

    /// <summary>Leads from where a layer is drawn on the picture to where it is now.</summary>
    public Matrix PlaceOf(BackgroundLayer layer)
    {
        // Everybody breathes together: who holds somebody must not slide over them.
        var breath = 1 + (0.0035 * Wave(4.4));
        var rise = new Matrix(1, 0, 0, breath, 0, BackgroundView.PictureHeight * (1 - breath));
        var turn = Matrix.CreateTranslation(-Floor.X, -Floor.Y) * Matrix.CreateRotation(Matrix.ToRadians(Sway * Wave(SwaySeconds))) * Matrix.CreateTranslation(Floor.X, Floor.Y);
        if (layer.kind != BackgroundLayer.Hair)
            return rise * turn;
        // Hair follows whoever sways, a little later.
        var loose = (0.01 * (Wave(5.2) + (0.5 * Wave(2.3)))) + (0.012 * Sway * Math.Sin((_time - 0.4) * Math.Tau / SwaySeconds));
        return new Matrix(1, 0, loose, 1, -loose * layer.place.y, 0) * rise * turn;
    }

    public double OpacityOf(BackgroundLayer layer) => (layer.kind, layer.look) switch
    {
        (BackgroundLayer.Light, "flickers") => 0.8 + (0.1 * Wave(0.31)) + (0.06 * Wave(0.83)) + (0.04 * Wave(0.19)),
        (BackgroundLayer.Light, _) => 0.75 + (0.25 * Wave(3.6)),
        _ => 1,
    };

    private double Wave(double seconds) => Math.Sin(_time * Math.Tau / seconds);
}
