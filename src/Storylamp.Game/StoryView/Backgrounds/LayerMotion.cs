using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>How a full picture lives while it is looked at: people breathe, loose hair sways, and no light is quite still.</summary>
internal sealed class LayerMotion
{
    /// <summary>When a blow falls in a picture that comes out of the dark: it can be seen by then.</summary>
    public const double SecondsToBlow = 0.75;

    private const double SwaySeconds = 3.6;

    /// <summary>How many units a chest rises with a breath.</summary>
    private const double Breath = 8;

    /// <summary>How many units heads lean to each side.</summary>
    private const double Lean = 4;

    /// <summary>How many degrees an arm comes up from that strikes, and in how many seconds.</summary>
    private const double Raise = 58;
    private const double RaiseSeconds = 0.17;

    /// <summary>How many degrees an arm turns to each side that draws a bow.</summary>
    private const double Bow = 5;

    private static readonly Bend[] Still = [new((0, default))];

    /// <summary>Where people bend, from the top of the picture down: heads, necks, shoulders, waists and feet.</summary>
    private static readonly double[] Heights = [150, 450, 700, 900, 1150, 1450, BackgroundView.PictureHeight];

    private double _time;
    private double _spokenFor = SpokenLine.Unheard;
    private double _sway;
    private double _blow;
    private double _sinceBlow;
    private bool _drawsBow;

    private readonly PaintedHeads _heads = new();
    private readonly PaintedGlances _glances = new();
    private readonly PaintedHands _hands = new();
    private readonly LooseHair _hair = new();
    private readonly Dictionary<BackgroundLayer, Skeleton> _moving = [];

    public PaintedFaces Faces { get; } = new();

    /// <summary>Whether people do more than breathe and lean.</summary>
    public bool IsLively => _sway > 0 || _drawsBow || _moving.Count > 0 || _heads.AreLively || _glances.AreLively || _hands.AreLively || _hair.IsFast;

    /// <summary>How many units a second the place goes past those who turn in it.</summary>
    public double Turn { get; private set; }

    /// <summary>How far the place has gone past.</summary>
    public double Turned { get; private set; }

    /// <summary>Whether a blow falls just now.</summary>
    public bool IsStriking => _blow != 0 && _sinceBlow is > -RaiseSeconds and < 1;

    /// <summary>How white all is from a blow.</summary>
    public double Flash => _blow != 0 && _sinceBlow >= 0 ? 0.35 * Math.Max(1 - (_sinceBlow / 0.2), 0) : 0;

    /// <summary>How far people have still to go to where a blow throws them: it is 1 before, and a little below 0 as they swing back.</summary>
    private double Recoil => _sinceBlow < 0 ? 1 : Math.Exp(-7 * _sinceBlow) * Math.Cos(16 * _sinceBlow);

    /// <param name="seconds">The time since the last frame.</param>
    /// <param name="isSeen">Whether the picture is. Before that nobody begins to act: one sees them do it with the cut.</param>
    public void Update(double seconds, bool isSeen)
    {
        _time += seconds;
        _sinceBlow += seconds;
        Turned += Turn * seconds;
        _spokenFor += seconds;
        Faces.Update(seconds, _spokenFor);
        if (isSeen)
        {
            _heads.Update(seconds, _spokenFor);
            _glances.Update(seconds, _spokenFor, person => _heads.LookAway(person) ? HeadTurn.LooksAway : Faces.GetFeelingOf(person));
            _hands.Update(seconds, _spokenFor);
        }
        _hair.Update(seconds, WayAt(_hair.Joints.First()).X + _heads.WayOf(PaintedFace.Heroine).X + _glances.WayOf(PaintedFace.Heroine).X);
        foreach (var skeleton in _moving.Values)
            skeleton.Update((float)seconds);
    }

    /// <param name="view">The picture that comes.</param>
    /// <param name="motion">How people move their heads there.</param>
    /// <param name="handMotion">And their hands.</param>
    public void Begin(BackgroundView view, SkeletonData? motion, SkeletonData? handMotion)
    {
        (_sway, Turn, _blow) = (view.sway, view.turn, view.blow);
        (Turned, _sinceBlow) = (0, -SecondsToBlow);
        _drawsBow = view.blow == 0 && view.layers.Any(layer => layer.shoulderX > 0);
        Faces.Begin();
        // Who dances or is struck has enough to do.
        var isCalm = _sway == 0 && _blow == 0;
        _heads.Begin(view, isCalm ? motion : null);
        _glances.Begin(view, isCalm && motion != null);
        _hands.Begin(view, handMotion, isCalm && !_drawsBow);
        _hair.Begin(view, motion == null ? 0 : view.wind);
        _moving.Clear();
        foreach (var layer in view.layers.Where(layer => layer.movement != null))
        {
            var skeleton = _moving[layer] = new Skeleton(layer.movement!);
            skeleton.Play(layer.movement!.animations[0].name);
        }
    }

    /// <summary>Has people get ready for a line. They begin to <see cref="Speak"/> when it is written.</summary>
    /// <param name="line">What is said next.</param>
    /// <param name="layers">All that the picture has of those who are there.</param>
    public void Say(DialogueLineCmdData line, IEnumerable<BackgroundLayer> layers)
    {
        FallSilent();
        var spoken = new SpokenLine(line.dialogueLine, line.facialExpression);
        Faces.Say(line, spoken, layers);
        _heads.Say(line, spoken);
        _glances.Say(line, spoken);
        _hands.Say(line, new SpokenLine(line.dialogueLine, line.facialExpression));
    }

    public void Speak() => _spokenFor = 0;

    public void FallSilent() => _spokenFor = SpokenLine.Unheard;

    /// <summary>Where a layer goes as a whole now: a flame flickers, and an arm turns about its shoulder, which strikes once, or draws a bow.</summary>
    public Matrix WayOf(BackgroundLayer layer)
    {
        if (_moving.TryGetValue(layer, out var skeleton))
            return skeleton.MatrixOf(layer.movement!.slots[0].name);
        var angle = _drawsBow ? Bow * Wave(2.6) : _blow != 0 ? Raise * (1 - Ease.InQuad(Math.Clamp(1 + (_sinceBlow / RaiseSeconds), 0, 1))) : 0;
        if (layer.shoulderX == 0 || angle == 0)
            return Matrix.Identity;
        return Matrix.CreateTranslation(-layer.shoulderX, -layer.shoulderY) * Matrix.CreateRotation(Matrix.ToRadians(angle))
            * Matrix.CreateTranslation(layer.shoulderX, layer.shoulderY);
    }

    /// <summary>How a layer bends now, from side to side.</summary>
    public IEnumerable<Bend> BendsOf(BackgroundLayer layer)
    {
        if (layer is { kind: BackgroundLayer.Light, look: BackgroundLayer.Shade })
            return Still;
        // The glow of a lamp lies on everybody: it has no seams where heads move.
        if (layer is { kind: BackgroundLayer.Light, look: not ("flashes" or "marks") })
            return [new Bend([.. Heights.Select(height => (height, WayAt(height)))])];
        return layer.kind == BackgroundLayer.Hair
            ? _heads.Bend([.. Heights, .. _hair.Joints], height => WayAt(height) + new Vector(_hair.WayAt(height), 0))
            : _heads.Bend(Heights, WayAt);
    }

    /// <summary>What moves by itself within a layer, where it bends nowhere. Light lies still on it.</summary>
    public IEnumerable<Push> PushesOf(BackgroundLayer layer) => layer.kind == BackgroundLayer.Light
        ? []
        : _heads.Pushes.Concat(_hands.Pushes).Concat(_heads.ShouldersOf(layer)).Concat(_glances.PushesOf(layer, _heads.NodOf))
            .Where(push => push.Area.Intersects(new Rect(layer.place.x, layer.place.y, layer.place.width, layer.place.height)));

    public double OpacityOf(BackgroundLayer layer) => (layer.kind, layer.look) switch
    {
        (BackgroundLayer.Light, "flickers") => 0.8 + (0.1 * Wave(0.31)) + (0.06 * Wave(0.83)) + (0.04 * Wave(0.19)),
        (BackgroundLayer.Light, "flashes") => _blow != 0 && _sinceBlow > -RaiseSeconds / 2 ? Math.Clamp(1 - (_sinceBlow / 0.4), 0, 1) : 0,
        (BackgroundLayer.Light, "marks") => _blow != 0 ? Math.Clamp(_sinceBlow / 0.3, 0, 1) : 1,
        (BackgroundLayer.Light, BackgroundLayer.Shade) => 1,
        (BackgroundLayer.Light, _) => 0.75 + (0.25 * Wave(3.6)),
        (BackgroundLayer.Lids or BackgroundLayer.Mouth or BackgroundLayer.Face, _) => Faces.OpacityOf(layer),
        _ => 1,
    };

    /// <summary>Where people go at a height. They move together: who holds somebody must not slide over them.</summary>
    private Vector WayAt(double height)
    {
        var above = BackgroundView.PictureHeight - height;
        // Feet go first, and heads follow.
        var sway = Math.Tan(Matrix.ToRadians(_sway)) * above * Wave(SwaySeconds, above / 5000);
        var lean = Lean * Share(height, 1000, 450) * (Wave(6.7) + (0.4 * Wave(4.1)));
        var rise = Breath * Share(height, 1450, 900) * (0.5 + (0.5 * Wave(4.4)));
        var thrown = -_blow * Recoil * Share(height, 1450, 450);
        var step = 8 * _sway * Wave(SwaySeconds) * Wave(SwaySeconds);
        return new Vector(sway + lean + thrown, -rise - step);
    }

    /// <summary>0 below one height, 1 above the other.</summary>
    private static double Share(double height, double from, double to) => Math.Clamp((from - height) / (from - to), 0, 1);

    private double Wave(double seconds, double later = 0) => Math.Sin((_time - later) * Math.Tau / seconds);
}
