using System.Numerics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// A picture as a camera sees it that hangs before it. What the camera shows always lies within the picture. The layers over
/// it are nearer to the camera: they grow more when it comes closer, and live. What moves in the place lies behind them.
/// </summary>
public sealed class BackdropView : Control
{
    /// <summary>The size of a view that shows the picture's whole height.</summary>
    public const double WholeSize = 5;

    /// <summary>How bright the place is beside the stage, which must not draw the eye from it.</summary>
    private const double SurroundingsLight = 0.3;

    /// <summary>How many times as far as the picture its layers move with the camera.</summary>
    public const double Nearness = 1.5;

    /// <summary>How far the place goes to each side behind people whom one looks at, since the camera slowly moves around them, and how long that takes there and back.</summary>
    private const double Orbit = 16;
    private const double SecondsOfOrbit = 28;

    /// <summary>How far the place goes aside before it is drawn anew at the latest.</summary>
    private const double SeenStep = 0.6;

    /// <summary>How much of the lamp's light the layers lack where it does not reach.</summary>
    private const float FarFromLamp = 0.62f;

    /// <summary>How many rows a place has that is out of focus, whatever the window's size.</summary>
    private const int SoftRows = 300;

    private readonly SolidColorBrush _night = new(Colors.Black);
    private readonly SolidColorBrush _flash = new(Colors.White);
    private readonly RadialGradientBrush _candlelight = new()
    {
        GradientStops = [new GradientStop(Color.Parse("#B0FFE9B8"), 0), new GradientStop(Color.Parse("#40FFCE7A"), 0.3), new GradientStop(Color.Parse("#00FFC070"), 1)],
    };

    private readonly PictureGroup _placeGroup = new();
    private readonly PictureGroup _livingGroup = new();
    private readonly PictureGroup _peopleGroup = new();
    private readonly LayerMotion _motion = new();
    private readonly LivingPlace _life = new();
    private readonly BackdropLife _behindPeople;
    private readonly BackdropLife _beforePeople;
    private readonly Sheet _living;
    private readonly Sheet _people;
    private readonly Sheet _last;
    private readonly Decorator _fading = new();
    private readonly Sheet _veil;
    private (PixelPicture Place, List<(BackgroundLayer Layer, PixelPicture Picture)> Layers)? _ready;
    private (Sprite Place, PixelPicture? Picture)? _soft;
    private double _x;
    private double _y;
    private double _size = WholeSize;
    private double _darkness;
    private double _delay;
    private double _time;
    private double _aside;

    /// <summary>Whether the place was drawn since its people were, and has looked for the pictures of both.</summary>
    private bool _isUpdated;
    private IReadOnlyList<PlacedPicture> _drawnPlace = [];
    private IReadOnlyList<PlacedPicture> _drawnLiving = [];
    private Farewell? _farewell;
    private StageSurroundings? _surroundings;

    public BackdropView()
    {
        ClipToBounds = true;
        IsHitTestVisible = false;
        _fading.Child = _last = new Sheet(DrawLast);
        (_living, _behindPeople, _people, _beforePeople, _veil) =
            (new Sheet(DrawLiving), new BackdropLife(this), new Sheet(DrawPeople), new BackdropLife(this), new Sheet(DrawVeil));
        Control[] sheets = [_living, _behindPeople, _people, _beforePeople, _fading, _veil];
        LogicalChildren.AddRange(sheets);
        VisualChildren.AddRange(sheets);
        this.EachFrame(Live);
    }

    public Sprite? Picture
    {
        get;
        set
        {
            if (field == value)
                return;
            Set(ref field, value);
            _ready = null;
            _surroundings?.SetScenery(null);
        }
    }

    /// <summary>What lies over the picture, from the lowest up.</summary>
    public IReadOnlyList<BackgroundLayer> Layers { get; set => Set(ref field, value); } = [];

    /// <summary>What the faces of the people there do.</summary>
    public PaintedFaces Faces => _motion.Faces;

    /// <summary>What stands nearer than the people who speak; <see cref="BackdropFront"/> shows it before them.</summary>
    public BackgroundLayer? Front { get; set; }

    /// <summary>What the layers are lit by; their own colours are those of the place already.</summary>
    public PlaceLight? Light { get; set => Set(ref field, value); }

    /// <summary>The camera's place, counted from the picture's middle in units of the picture.</summary>
    public double X { get => _x; set => Set(ref _x, value); }

    public double Y { get => _y; set => Set(ref _y, value); }

    public double Size { get => _size; set => Set(ref _size, value); }

    /// <summary>How far the place is out of focus, from 0 to 1: one looks at people before it.</summary>
    public double Softness { get; set => Set(ref field, value); }

    /// <summary>How far the camera has gone round people, who stay where they are: so far to the right is the place behind them.</summary>
    public double GoneRound { get; set; }

    /// <summary>How the camera goes on from one shot to the next.</summary>
    public CameraSwing Swing { get; } = new();

    /// <summary>How far the camera is thrown aside for a moment.</summary>
    public double Jolt { get; set => Set(ref field, value); }

    /// <summary>The size for which the pictures are made, such as the smallest on the way of a camera that moves; null for the one that is seen.</summary>
    public double? ClosestSize { get; set => Set(ref field, value); }

    /// <summary>From 0 to 1, where nothing is seen.</summary>
    public double Darkness
    {
        get => _darkness;
        set
        {
            Set(ref _darkness, value);
            LightSurroundings();
        }
    }

    /// <summary>How dark it is to the eye: a place that is still being drawn when it should be seen comes out of the dark later.</summary>
    public double SeenDarkness => Math.Max(_darkness, _delay);

    /// <summary>Whether the picture is made and can be seen; it takes longer on a slow machine.</summary>
    public bool IsReady
    {
        get
        {
            if (Picture is { } picture && _ready == null)
                Update(picture);
            return Picture == null || _ready != null;
        }
    }

    /// <summary>The same for all that lies over the picture, such as the faces that people make there.</summary>
    public bool IsWhole
    {
        get
        {
            if (Picture is { } picture)
                Update(picture);
            return Picture == null || _ready?.Layers.Select(layer => layer.Layer).SequenceEqual(Layers) == true;
        }
    }

    /// <summary>Whether one still sees what was there before.</summary>
    public bool IsHeld => _farewell is { Seconds: double.PositiveInfinity };

    public override void Render(DrawingContext context)
    {
        if (Picture is not { } picture || Darkness == 1)
            return;
        Update(picture);
        _isUpdated = true;
        if (IsHeld || _ready is not { } ready)
            return;
        _drawnPlace =
        [
            .. Focus(ready.Place).SelectMany(one => Around(one.Picture, picture.Size).Select(
                place => new PlacedPicture(one.Picture, Settle(place * CameraOn(picture.Size)), one.Opacity))),
        ];
        _placeGroup.Draw(context, _drawnPlace);
    }

    /// <summary>Where the camera is if it sees a picture's people so many times as large as they are painted, from that place on.</summary>
    /// <param name="x">What is seen on the left, counted from the picture's upper left.</param>
    /// <param name="y">What is seen at the top.</param>
    public static (double X, double Y, double Size) CameraFor(double x, double y, double magnified) => (
        (x + ((Stage.Units.Width / magnified) - BackgroundView.PictureWidth) / 2) / Nearness,
        (y + ((Stage.Units.Height / magnified) - BackgroundView.PictureHeight) / 2) / Nearness,
        WholeSize / (1 + ((magnified - 1) / Nearness)));

    /// <summary>How many times as large as it is painted the camera sees people, or something else that is so near.</summary>
    public static double Magnified(double size, double nearness = Nearness) => 1 + (((WholeSize / size) - 1) * nearness);

    /// <summary>Leads from a place on a picture, counted from its upper left, to where the camera sees it.</summary>
    public Matrix CameraOn(Size picture) => CameraOn(picture, 1, _aside);

    /// <summary>Where the camera sees somebody's face.</summary>
    public Rect PlaceOf(PaintedFace face) =>
        new Rect(face.x - (face.height / 2), face.y - (face.height / 2), face.height, face.height).TransformToAABB(CameraOn(Picture!.Size, Nearness));

    /// <summary>What stands nearer than people, where the camera sees it now; null while its picture is being made.</summary>
    public PlacedPicture? PlaceFront(Action onReady)
    {
        if (Front is not { } front || Picture is not { } place)
            return null;
        var picture = Fit(front.sprite!, ScaleFor(ClosestSize ?? Size, Nearness), onReady: onReady);
        return picture == null ? null : new PlacedPicture(picture, ToPlace(picture, ToRect(front.place)) * CameraOn(place.Size, Nearness), 1);
    }

    /// <summary>Has what is seen now stay until the next picture is there, and then go softly while one sees that already.</summary>
    /// <param name="seconds">How long it takes to go.</param>
    public void Dissolve(double seconds)
    {
        _farewell = IsHeld
            ? _farewell! with { Seconds = seconds }
            // Nobody keeps their eyes shut for as long.
            : new Farewell(
                new PictureGroup(), [.. _drawnPlace, .. _drawnLiving], _behindPeople.Stop(), new PictureGroup(), PlacePeople(layer => layer.kind != BackgroundLayer.Lids), Pass(), seconds, 1);
        SeeLast();
    }

    /// <summary>Has what is seen now stay until the next picture is revealed.</summary>
    /// <param name="between">How its people get into that one then; null for a cut.</param>
    public void Hold(InBetween? between)
    {
        Dissolve(double.PositiveInfinity);
        _farewell = _farewell! with { Between = between };
    }

    /// <summary>Shows the picture that waits behind the last one.</summary>
    public void Reveal()
    {
        if (!IsHeld)
            return;
        _farewell = _farewell!.Between == null ? null : _farewell with { Seconds = AnimationSettings.Story.inBetweenDuration };
        Swing.Cut();
        SeeLast();
        Redraw();
    }

    /// <summary>Has the place and its people move as they do in that view.</summary>
    /// <param name="view">The view.</param>
    /// <param name="motion">How they move their heads.</param>
    /// <param name="handMotion">And their hands.</param>
    public void Begin(BackgroundView view, SkeletonData? motion, SkeletonData? handMotion)
    {
        _motion.Begin(view, motion, handMotion);
        _life.Begin(view);
        _behindPeople.Show(view.additionalSprites, view.particles.Where(some => some.isBehind));
        _beforePeople.Show([], view.particles.Where(some => !some.isBehind));
    }

    /// <inheritdoc cref="LayerMotion.Say"/>
    public void Say(DialogueLineCmdData line, IEnumerable<BackgroundLayer> layers) => _motion.Say(line, layers);

    /// <summary>The words are seen that somebody says there.</summary>
    public void Speak() => _motion.Speak();

    /// <summary>They are gone again.</summary>
    public void FallSilent() => _motion.FallSilent();

    /// <summary>Gets a picture ready that is to be seen soon, with the given size of view.</summary>
    public void Prepare(BackgroundView view, IEnumerable<BackgroundLayer> layers, double size)
    {
        Fit(view.sprite!, ScaleFor(size, 1));
        foreach (var layer in layers)
            Fit(layer, view.light, ScaleFor(size, Nearness));
        if (view.front is { } front)
            Fit(front.sprite!, ScaleFor(size, Nearness));
        BackdropLife.Prepare(view.additionalSprites, this.Tweens().Loop);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        _surroundings = this.FindAncestorOfType<Stage>()?.Surroundings;
        _surroundings?.SetScenery(_ready?.Place);
        LightSurroundings();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        _surroundings?.SetScenery(null);
        _surroundings = null;
    }

    private static double Offset(double camera, double picture, double seen)
    {
        var room = Math.Max((picture - seen) / 2, 0);
        return (seen - picture) / 2 - Math.Clamp(camera, -room, room);
    }

    private void Live(FrameLoop loop)
    {
        if (Swing.IsMoving)
        {
            Swing.Update(loop.DeltaTime);
            // While the next picture is being made, that has the processor.
            if ((Swing.IsFast && !IsHeld) || SharedFrames.Include(loop))
                Redraw();
        }
        if (_farewell is { } last && _ready != null && !IsHeld)
        {
            var left = last.Left - (loop.DeltaTime / last.Seconds);
            _farewell = left > 0 ? last with { Left = left } : null;
            if (left <= 0 || last.Between == null || SharedFrames.Include(loop))
                SeeLast();
            if (last.Between != null && SharedFrames.Include(loop))
                _people.InvalidateVisual();
        }
        if (_delay > 0 && _ready != null)
        {
            _delay = Math.Max(_delay - (loop.DeltaTime / AnimationSettings.Story.bgFadeDuration), 0);
            _veil.InvalidateVisual();
        }
        if (Darkness == 1)
            return;
        GoAround(loop);
        if (_life.Area != default)
        {
            _life.Update(loop.DeltaTime);
            if (_life.IsLively ? SharedFrames.Include(loop) : SharedFrames.IncludeSlow(loop))
                _living.InvalidateVisual();
        }
        if (Layers.Count == 0)
            return;
        _motion.Update(loop.DeltaTime, isSeen: !IsHeld);
        if (!_motion.IsStriking && !(_motion.IsLively ? SharedFrames.Include(loop) : SharedFrames.IncludeSlow(loop)))
            return;
        _people.InvalidateVisual();
        if (_motion.IsStriking)
            _veil.InvalidateVisual();
        if (_motion.Turn != 0)
            InvalidateVisual();
    }

    private void GoAround(FrameLoop loop)
    {
        _time += loop.DeltaTime;
        var aside = GoneRound + (Orbit * Math.Sin(_time * Math.Tau / SecondsOfOrbit) * (Layers.Count > 0 ? 1 : Softness));
        if (aside == _aside || !(Math.Abs(aside - _aside) > SeenStep ? SharedFrames.Include(loop) : SharedFrames.IncludeSlowest(loop)))
            return;
        _aside = aside;
        InvalidateVisual();
        _living.InvalidateVisual();
    }

    private void LightSurroundings() => _surroundings?.SceneryLight = (1 - Darkness) * SurroundingsLight;

    private double ScaleFor(double size, double nearness) => Magnified(size, nearness) * Bounds.Height / BackgroundView.PictureHeight;

    private Matrix CameraOn(Size picture, double nearness, double aside = 0) => CameraOn(picture, (X + Jolt, Y, Size), nearness, aside);

    private Matrix CameraOn(Size picture, (double X, double Y, double Size) camera, double nearness, double aside)
    {
        var scale = ScaleFor(Math.Min(camera.Size * Swing.Left, WholeSize), nearness);
        return Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(
            Offset((((camera.X + Swing.X) * nearness) + aside) * scale, picture.Width * scale, Bounds.Width),
            Offset(camera.Y * nearness * scale, picture.Height * scale, Bounds.Height));
    }

    /// <summary>How what is seen now, and is so near, goes past while the camera swings on.</summary>
    private Func<double, Matrix> Pass()
    {
        var (picture, camera, aside) = (Picture?.Size ?? default, (X + Jolt, Y, Size), _aside);
        var (place, people) = (See(1), See(Nearness));
        return nearness =>
        {
            var (before, now) = (nearness == 1 ? place : people, See(nearness));
            // What rests stays exactly where it is, and is merely copied.
            return now == before ? Matrix.Identity : before.Invert() * now;
        };

        Matrix See(double nearness) => CameraOn(picture, camera, nearness, nearness == 1 ? aside : 0);
    }

    private PixelPicture? Fit(Sprite picture, double scale, Illumination? light = null, Action? onReady = null) =>
        picture.Fitted(PixelSize.FromSize(picture.Size * scale, Stage.PixelsPerUnit(this)), this.Tweens().Loop, onReady ?? Redraw, light);

    /// <summary>The people of a picture have the colours of their place already, but not its light.</summary>
    private PixelPicture? Fit(BackgroundLayer layer, PlaceLight? light, double scale)
    {
        if (light == null || layer.kind == BackgroundLayer.Light)
            return Fit(layer.sprite!, scale);
        var lit = light.On(layer.place, scale * Stage.PixelsPerUnit(this), hasEdges: false);
        return Fit(layer.sprite!, scale, lit with { Own = new Vector3(layer.colours), Around = Vector3.One - (lit.Lamp * FarFromLamp) });
    }

    /// <summary>Takes on the pictures that are to be seen now, if all of them are made. Those of another size stay until then.</summary>
    private void Update(Sprite picture)
    {
        var size = ClosestSize ?? Size;
        var place = Fit(picture, ScaleFor(size, 1));
        var layers = Layers.Select(layer => (Layer: layer, Picture: Fit(layer, Light, ScaleFor(size, Nearness))!)).ToList();
        // Only a face that changes as the picture comes does not keep it in the dark.
        if (place != null && layers.TrueForAll(layer => layer.Picture is not null || (_ready == null && layer.Layer.person != "")))
        {
            if (place != _ready?.Place)
                this.Tweens().Loop.Post(() => _surroundings?.SetScenery(_ready?.Place));
            _ready = (place, layers.FindAll(layer => layer.Picture is not null));
        }
    }

    /// <summary>The part of the place in which something moves, over the same one at rest.</summary>
    private void DrawLiving(DrawingContext context)
    {
        _drawnLiving = [];
        if (Picture is not { } picture || Darkness == 1 || _life.Area == default || IsHeld || _ready is not { } ready)
            return;
        var camera = CameraOn(picture.Size);
        _drawnLiving = [.. Focus(ready.Place).Select(one => Live(one.Picture, one.Opacity))];
        _livingGroup.Draw(context, _drawnLiving);
        using var seen = context.PushTransform(camera);
        foreach (var (index, flame) in _life.Flames.Index())
        {
            using (context.PushOpacity(_life.BrightnessOf(index)))
                context.DrawEllipse(_candlelight, null, new Point(flame.end.x, flame.end.y), flame.reach, flame.reach);
        }

        PlacedPicture Live(PixelPicture seen, double opacity)
        {
            var place = ToPlace(seen, new Rect(picture.Size));
            var area = _life.Area.Intersect(new Rect(picture.Size)).TransformToAABB(place.Invert());
            return new PlacedPicture(seen, Settle(place * camera), opacity)
            {
                Rows = (area.Top, area.Bottom), Columns = (area.Left, area.Right), Pushes = [.. _life.Pushes.Select(push => push.On(place.Invert()))],
            };
        }
    }

    /// <summary>What one sees of a place, from the lowest up: while the lens turns from it to people, the sharp picture lies beneath the soft one.</summary>
    private IEnumerable<(PixelPicture Picture, double Opacity)> Focus(PixelPicture place)
    {
        if (Softness > 0 && Picture is { } sprite && _soft?.Place != sprite)
        {
            _soft = (sprite, null);
            var loop = this.Tweens().Loop;
            loop.Start(async () =>
            {
                var made = await loop.Outside(() => Task.FromResult(place.Softened(SoftRows)));
                if (_soft?.Place != sprite)
                    return;
                _soft = (sprite, made);
                Redraw();
            });
        }
        var soft = Softness > 0 ? _soft?.Picture : null;
        if (soft == null || Softness < 1)
            yield return (place, 1);
        if (soft != null)
            yield return (soft, Softness);
    }

    private void DrawPeople(DrawingContext context)
    {
        if (Picture is not { } picture || Darkness == 1 || Layers.Count == 0)
            return;
        if (!_isUpdated)
            Update(picture);
        _isUpdated = false;
        if (IsHeld)
            return;
        _peopleGroup.Draw(context, PlacePeople(_ => true));
    }

    /// <summary>Everybody where they are now, as the camera sees them.</summary>
    private IReadOnlyList<PlacedPicture> PlacePeople(Predicate<BackgroundLayer> isSeen)
    {
        if (_ready is not { } ready || Picture is not { } picture || Layers.Count == 0)
            return [];
        var near = CameraOn(picture.Size, Nearness);
        return
        [
            .. ready.Layers.Where(layer => isSeen(layer.Layer)).SelectMany(layer => _motion.BendsOf(layer.Layer).SelectMany(bend => bend.Of(
                Place(layer.Layer, layer.Picture), _motion.WayOf(layer.Layer) * near))),
        ];
    }

    private void SeeLast()
    {
        _last.Opacity = _farewell?.Opacity ?? 1;
        _last.InvalidateVisual();
        _veil.InvalidateVisual();
    }

    /// <summary>The last picture as it goes.</summary>
    private void DrawLast(DrawingContext context)
    {
        if (_farewell is not { } last)
            return;
        var (place, people) = (last.Pass(1), last.Pass(Nearness));
        last.PlaceGroup.Draw(context, Move(last.Place, place));
        using (context.PushTransform(place))
            last.Life(context);
        last.PeopleGroup.Draw(context, Move(last.MovedPeople(CameraOn(Picture!.Size, Nearness)), people));

        static IReadOnlyList<PlacedPicture> Move(IReadOnlyList<PlacedPicture> seen, Matrix way) =>
            way.IsIdentity ? seen : [.. seen.Select(picture => picture with { Place = picture.Place * way })];
    }

    /// <summary>What lies over all of it: the light of a blow, and the dark.</summary>
    private void DrawVeil(DrawingContext context)
    {
        if (_motion.Flash > 0)
        {
            _flash.Opacity = _motion.Flash;
            context.FillRectangle(_flash, new Rect(Bounds.Size));
        }
        if (_farewell == null && Darkness < 1 && !IsReady)
            _delay = 1;
        if (SeenDarkness == 0)
            return;
        _night.Opacity = SeenDarkness;
        context.FillRectangle(_night, new Rect(Bounds.Size));
    }

    /// <summary>A layer on the picture. What moves within it may go a little beyond its edges.</summary>
    private PlacedPicture Place(BackgroundLayer layer, PixelPicture picture)
    {
        var place = ToRect(layer.place);
        var coming = _farewell is { Between: { } between } last && layer.kind != BackgroundLayer.Light ? between.OfNext(last.Way).Where(push => push.Area.Intersects(place)) : [];
        return new PlacedPicture(picture, ToPlace(picture, place), _motion.OpacityOf(layer)).With(_motion.PushesOf(layer).Concat(coming));
    }

    /// <summary>Where the place is. It goes past who turns in it, and on as in a mirror where it ends.</summary>
    private IEnumerable<Matrix> Around(PixelPicture place, Size picture)
    {
        if (_motion.Turn == 0)
            return [ToPlace(place, new Rect(picture))];
        var gone = _motion.Turned / picture.Width;
        var first = (int)Math.Floor(gone);
        return new[] { first, first + 1 }.Select(index =>
        {
            // They lie a little over one another, so that no gap is seen.
            var shown = ToPlace(place, new Rect(-1, 0, picture.Width + 2, picture.Height));
            return (index % 2 == 0 ? shown : shown * Matrix.CreateScale(-1, 1) * Matrix.CreateTranslation(picture.Width, 0)) * Matrix.CreateTranslation((index - gone) * picture.Width, 0);
        });
    }

    /// <summary>Puts a picture that stands on whole pixels, where it is sharpest. One of another size is on its way out.</summary>
    private Matrix Settle(Matrix place)
    {
        var pixels = Stage.PixelsPerUnit(this);
        if (ClosestSize != null || Layers.Count > 0 || Math.Abs((place.M11 * pixels) - 1) > 0.005)
            return place;
        return new Matrix(1 / pixels, 0, 0, 1 / pixels, Math.Round(place.M31 * pixels) / pixels, Math.Round(place.M32 * pixels) / pixels);
    }

    private static Rect ToRect(Placement place) => new(place.x, place.y, place.width, place.height);

    private static Matrix ToPlace(PixelPicture picture, Rect place) =>
        Matrix.CreateScale(place.Width / picture.Size.Width, place.Height / picture.Size.Height) * Matrix.CreateTranslation(place.Position);

    private void Set<T>(ref T field, T value)
    {
        if (Equals(field, value))
            return;
        field = value;
        Redraw();
    }

    private void Redraw()
    {
        InvalidateVisual();
        _living.InvalidateVisual();
        _people.InvalidateVisual();
        _veil.InvalidateVisual();
        _last.InvalidateVisual();
    }

    /// <summary>Something that is drawn over the place by itself.</summary>
    private sealed class Sheet(Action<DrawingContext> draw) : Control
    {
        public override void Render(DrawingContext context) => draw(context);
    }

    /// <summary>A picture that goes.</summary>
    /// <param name="PlaceGroup">Draws the place.</param>
    /// <param name="Place">What was seen of it.</param>
    /// <param name="Life">Draws what moved there.</param>
    /// <param name="PeopleGroup">Draws its people.</param>
    /// <param name="People">What was seen of them.</param>
    /// <param name="Pass">How all that goes past which is so near.</param>
    /// <param name="Seconds">How long it takes.</param>
    /// <param name="Left">How much of it is still seen.</param>
    private sealed record Farewell(
        PictureGroup PlaceGroup, IReadOnlyList<PlacedPicture> Place, Action<DrawingContext> Life, PictureGroup PeopleGroup, IReadOnlyList<PlacedPicture> People, Func<double, Matrix> Pass,
        double Seconds, double Left)
    {
        /// <summary>How its people get into the next picture; null if they only fade.</summary>
        public InBetween? Between { get; init; }

        /// <summary>The share of that way which they have gone.</summary>
        public double Way => Ease.InOutSine(1 - Left);

        /// <summary>How much of it is seen. Nobody is seen twice: one drawing takes the other's place while heads are fastest.</summary>
        public double Opacity => Between == null ? Left : Left > 0.5 ? 1 : 0;

        public IReadOnlyList<PlacedPicture> MovedPeople(Matrix camera) =>
            Between == null || Left == 1 ? People : [.. People.Select(part => part.With(Between.OfLast(Way).Select(push => push.On(camera))))];
    }
}
