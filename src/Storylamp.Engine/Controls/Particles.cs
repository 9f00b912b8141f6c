using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Small shapes that fly out of the control and fade: sparkles, hearts, snow. They may leave its bounds. Nothing is drawn
/// or moved when none is alive.
/// </summary>
public sealed class Particles : Control
{
    private const int Shades = 12;

    /// <summary>What has moved by less is not drawn anew: slow snow costs half as much, and nobody sees it.</summary>
    private const double SmallestMove = 2;

    /// <summary>In units a second. What flies no faster waits for the frames in which slow things are drawn together.</summary>
    private const double Slow = 40;

    public static readonly StyledProperty<Geometry?> ShapeProperty = AvaloniaProperty.Register<Particles, Geometry?>(nameof(Shape));

    /// <summary>The colours, one of which each particle takes.</summary>
    public static readonly StyledProperty<ColorList> ColorsProperty =
        AvaloniaProperty.Register<Particles, ColorList>(nameof(Colors), new ColorList([Avalonia.Media.Colors.White]));

    public static readonly StyledProperty<double> PerSecondProperty = AvaloniaProperty.Register<Particles, double>(nameof(PerSecond), 20);

    /// <summary>Seconds that a particle lives.</summary>
    public static readonly StyledProperty<double> LifetimeProperty = AvaloniaProperty.Register<Particles, double>(nameof(Lifetime), 1.5);

    /// <summary>The speed away from the control's middle.</summary>
    public static readonly StyledProperty<double> SpeedProperty = AvaloniaProperty.Register<Particles, double>(nameof(Speed), 60);

    /// <summary>What pulls all particles one way, per second squared; downwards is positive.</summary>
    public static readonly StyledProperty<Vector> GravityProperty = AvaloniaProperty.Register<Particles, Vector>(nameof(Gravity));

    /// <summary>The speed that all particles have from the start, as in a wind.</summary>
    public static readonly StyledProperty<Vector> WindProperty = AvaloniaProperty.Register<Particles, Vector>(nameof(Wind));

    /// <summary>Whether particles keep upright, and do not turn.</summary>
    public static readonly StyledProperty<bool> IsUprightProperty = AvaloniaProperty.Register<Particles, bool>(nameof(IsUpright));

    /// <summary>Whether particles have no edges, as light and smoke.</summary>
    public static readonly StyledProperty<bool> IsSoftProperty = AvaloniaProperty.Register<Particles, bool>(nameof(IsSoft));

    /// <summary>The largest width of a particle; the smallest is half of it.</summary>
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<Particles, double>(nameof(Size), 28);

    private readonly List<Particle> _alive = [];
    private readonly Dictionary<Color, IBrush[]> _brushes = [];
    private double _due;
    private double _undrawn;

    public Particles()
    {
        IsHitTestVisible = false;
        this.EachFrame(Update);
    }

    public Geometry? Shape { get => GetValue(ShapeProperty); set => SetValue(ShapeProperty, value); }

    public ColorList Colors { get => GetValue(ColorsProperty); set => SetValue(ColorsProperty, value); }

    public double PerSecond { get => GetValue(PerSecondProperty); set => SetValue(PerSecondProperty, value); }

    public double Lifetime { get => GetValue(LifetimeProperty); set => SetValue(LifetimeProperty, value); }

    public double Speed { get => GetValue(SpeedProperty); set => SetValue(SpeedProperty, value); }

    public Vector Gravity { get => GetValue(GravityProperty); set => SetValue(GravityProperty, value); }

    public Vector Wind { get => GetValue(WindProperty); set => SetValue(WindProperty, value); }

    public bool IsUpright { get => GetValue(IsUprightProperty); set => SetValue(IsUprightProperty, value); }

    public bool IsSoft { get => GetValue(IsSoftProperty); set => SetValue(IsSoftProperty, value); }

    public double Size { get => GetValue(SizeProperty); set => SetValue(SizeProperty, value); }

    public bool IsPlaying { get; set; }

    public int AliveCount => _alive.Count;

    public void Play() => IsPlaying = true;

    /// <summary>Sends out no more; those that fly live out their time.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Sends out a number of particles at once.</summary>
    public void Burst(int count)
    {
        for (var i = 0; i < count; i++)
            Emit();
    }

    /// <summary>Takes those that fly along with something that was moved by this much: they drift on the same way, and tumble.</summary>
    public void Push(Vector way) => _alive.ForEach(particle => particle.Push(way));

    public override void Render(DrawingContext context)
    {
        if (Shape is not { Bounds: { Width: > 0 } shape })
            return;
        foreach (var particle in _alive)
        {
            var share = particle.Age / Lifetime;
            var shade = (int)(Math.Min(1, 4 * Math.Min(share, 1 - share)) * (Shades - 1));
            var place = Matrix.CreateTranslation(-shape.Center.X, -shape.Center.Y)
                * Matrix.CreateScale(particle.Size / shape.Width, particle.Size / shape.Width)
                * Matrix.CreateRotation(particle.Angle)
                * Matrix.CreateTranslation(particle.Place.X, particle.Place.Y);
            using (context.PushTransform(place))
                context.DrawGeometry(BrushesOf(particle.Color)[shade], null, Shape);
        }
    }

    private void Update(FrameLoop loop)
    {
        if (IsPlaying)
        {
            for (_due += loop.DeltaTime * PerSecond; _due >= 1; _due--)
                Emit();
        }
        if (_alive.Count == 0)
            return;
        var fastest = 0.0;
        foreach (var particle in _alive)
        {
            particle.Move(loop.DeltaTime, Gravity);
            fastest = Math.Max(fastest, particle.Velocity.Length);
        }
        _alive.RemoveAll(particle => particle.Age >= Lifetime);
        _undrawn += fastest * loop.DeltaTime;
        if (_alive.Count > 0 && (_undrawn < SmallestMove || (fastest < Slow && !SharedFrames.IncludeSlow(loop))))
            return;
        _undrawn = 0;
        InvalidateVisual();
    }

    private void Emit()
    {
        var random = Random.Shared;
        var place = new Point(random.NextDouble() * Bounds.Width, random.NextDouble() * Bounds.Height);
        Vector away = place - new Rect(Bounds.Size).Center;
        _alive.Add(new Particle
        {
            Place = place,
            Velocity = Wind + (away.Length > 0 ? away.Normalize() * (Speed * (0.5 + random.NextDouble())) : default),
            Size = Size * (0.5 + random.NextDouble() / 2),
            Angle = IsUpright ? 0 : random.NextDouble() * Math.Tau,
            Spin = IsUpright ? 0 : random.NextDouble() * 2 - 1,
            Color = Colors.Colors[random.Next(Colors.Colors.Count)],
        });
    }

    /// <summary>The colour from clear to full: drawing with a brush is far cheaper than drawing through an opacity.</summary>
    private IBrush[] BrushesOf(Color color)
    {
        if (!_brushes.TryGetValue(color, out var brushes))
        {
            _brushes[color] = brushes = [.. Enumerable.Range(0, Shades).Select(shade => BrushOf(color, (double)shade / (Shades - 1)))];
        }
        return brushes;
    }

    private IBrush BrushOf(Color color, double opacity) => !IsSoft ? new ImmutableSolidColorBrush(color, opacity)
        : new RadialGradientBrush
        {
            Opacity = opacity, GradientStops = { new GradientStop(color, 0), new GradientStop(new Color(0, color.R, color.G, color.B), 1) },
        }.ToImmutable();

    private sealed class Particle
    {
        public Point Place { get; set; }

        public Vector Velocity { get; set; }

        public double Angle { get; set; }

        public double Age { get; private set; }

        public required double Spin { get; set; }

        public required double Size { get; init; }

        public required Color Color { get; init; }

        public void Push(Vector way)
        {
            Velocity += way * 0.1;
            Spin -= way.Y * 0.002 * Random.Shared.NextDouble();
        }

        public void Move(double seconds, Vector gravity)
        {
            Velocity += gravity * seconds;
            Place += Velocity * seconds;
            Angle += Spin * seconds;
            Age += seconds;
        }
    }
}
