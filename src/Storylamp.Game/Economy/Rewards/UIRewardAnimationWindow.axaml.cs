using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// Lets a reward come to the middle of the stage, burst into a stream of its pictures, and fly into a counter that counts it.
/// Over a story that is being read, it only flies there.
/// </summary>
public sealed partial class UIRewardAnimationWindow : UIWindow
{
    private const double CountingTime = 0.2;

    // Where the reward rests before it flies, and where its amount stands then.
    private static readonly Point Centre = new(540, 800);
    private static readonly Point AmountCentre = Centre + new Vector(0, 230);

    private readonly RewardType _type;

    public UIRewardAnimationWindow()
        : this(RewardType.Diamonds)
    {
    }

    public UIRewardAnimationWindow(RewardType type)
    {
        InitializeComponent();
        _type = type;
        SpokenAmount.SetOf(Amount, $"{type}");
        SpokenAmount.SetOf(Counter.amountText, $"{type}");
        this.EachFrame(Turn);
        this.WhenTapped(_ => Skipped?.Invoke());
    }

    /// <summary>The player has tapped, or pressed Enter, to go on at once.</summary>
    public event Action? Skipped;

    /// <summary>Where the gain was shown before; it comes up from below without.</summary>
    public (Control Picture, Control Amount)? StartPositions { get; set; }

    /// <summary>Whether a story is read under it, which goes on meanwhile.</summary>
    public bool IsQuiet
    {
        get;
        set
        {
            field = value;
            Feast.IsVisible = !value;
        }
    }

    private double FlightStart => IsQuiet ? 0.2 : 1.8;

    private Tweener tweens => this.Tweens();

    public override IMediator GetMediator(IFacade facade) => new UIRewardAnimationWindowMediator(_type, this, facade);

    public override bool Confirm()
    {
        Skipped?.Invoke();
        return true;
    }

    /// <summary>Ends when everything has arrived, or when something stops the animation.</summary>
    public Task Play(int oldValue, int newValue)
    {
        Abort();
        IsHitTestVisible = !IsQuiet;
        var gain = newValue - oldValue;
        Resource.Source = Counter.Picture = RewardPictures.Of(_type, this);
        Counter.amountText.Text = $"{oldValue}";
        Amount.Text = $"+{gain}";
        this.AnnounceBesides(_type.ToAmount(GameView.GetFacade(this)!, gain));
        foreach (var part in new Control[] { Ground, GlowBack, GlowFront, Title, Resource, Amount })
            part.Opacity = 0;
        UpdateLayout();

        var all = tweens.Sequence();
        if (IsQuiet)
            Appear();
        else
            ComeToTheMiddle(all);
        var flightEnd = FlyToTheCounter(all, isLarge: gain > 10);
        Count(all, gain, oldValue, flightEnd);
        FadeAway(all, flightEnd);
        all.AppendInterval(0.4);
        all.On(this).Unscaled();
        return all.Ended;
    }

    public void Abort()
    {
        tweens.Kill(this);
        Sky.Children.RemoveRange(2, Sky.Children.Count - 2);
    }

    private void Appear()
    {
        Start(Resource, StartPositions?.Picture, Centre, 0.4);
        Resource.Opacity = 1;
    }

    private void ComeToTheMiddle(Sequence all)
    {
        Start(Resource, StartPositions?.Picture, new Point(Centre.X, Centre.Y + 260), 0.4);
        Start(Amount, StartPositions?.Amount, new Point(AmountCentre.X, AmountCentre.Y + 260), 0.5);
        MoveTo(all, Resource, Centre, 0, 0.4, Ease.OutSine);
        all.Insert(0, tweens.ScaleTo(Resource, 0.9, 0.4).Ease(Ease.OutBack));
        all.InsertCallback(0.4, () => Stars.Burst(24));
        all.Insert(0.4, tweens.ScaleTo(Resource, 1.25, 0.25).Ease(Ease.OutSine));
        all.Insert(0.65, tweens.ScaleTo(Resource, 1, 0.35).Ease(Ease.OutBack));
        MoveTo(all, Amount, AmountCentre, 0.05, 0.4, Ease.InOutSine);
        all.Insert(0.05, tweens.ScaleTo(Amount, 1, 0.4).Ease(Ease.InOutCubic));
        Fade(all, Ground, 0.8, 0, 0.3);
        Fade(all, GlowBack, 0.5, 0, 0.4);
        Fade(all, GlowFront, 0.8, 0, 0.4);
        Fade(all, Title, 1, 0, 0.4);
        Fade(all, Resource, 1, 0, 0.3);
        Fade(all, Amount, 1, 0, 0.3);
    }

    /// <summary>Tells when the last picture has arrived.</summary>
    private double FlyToTheCounter(Sequence all, bool isLarge)
    {
        var start = FlightStart;
        var (count, time) = isLarge ? (20, 0.35) : (7, 0.25);
        var target = MiddleOf(Counter.icon);
        var scale = Counter.icon.Bounds.Width / Resource.Width;
        var (from, size) = IsQuiet ? (MiddleOf(Resource), Pose.Of(Resource).Scale) : (Centre, 1);
        // The longest flight there can be: chance changes how it looks, not how long it takes.
        var end = start + 2 * time;
        all.InsertCallback(start, () => Resource.Opacity = 0);
        for (var i = 0; i < count; i++)
        {
            // Those that start last fly longest and fade most, so that the stream has a tail. The very last one always takes as long.
            var share = (double)i / (count - 1);
            var duration = time * (1 + share * (i == count - 1 ? 1 : 0.7 + 0.3 * Random.Shared.NextDouble()));
            var icon = new Image { Source = Resource.Source, Width = Resource.Width, Height = Resource.Height, Opacity = 0 };
            Sky.Children.Insert(2, icon);
            Put(icon, from);
            Pose.Of(icon).Scale = size;
            all.InsertCallback(start, () => icon.Opacity = 1);
            MoveTo(all, icon, target, start, duration, Ease.InSine);
            all.Insert(start, tweens.ScaleTo(icon, scale * (1 - 0.35 * share), duration).Ease(Ease.InSine));
            all.Insert(start, tweens.FadeTo(icon, 1 - 0.5 * share, time).Ease(Ease.OutSine));
            all.InsertCallback(start + duration, () => icon.Opacity = 0);
        }
        all.InsertCallback(start + time, () => Counter.OnCountFinish());
        all.Insert(end, tweens.ScaleTo(Counter.icon, 1.5, 0.12).Ease(Ease.OutSine));
        all.Insert(end + 0.12, tweens.ScaleTo(Counter.icon, 1, 0.33).Ease(Ease.OutBack));
        return end;
    }

    private void Count(Sequence all, int gain, int oldValue, double flightEnd)
    {
        var steps = CountingSteps.Of(gain);
        for (var i = 0; i < steps.Count; i++)
        {
            var counted = steps[i];
            var at = CountingTime * i / steps.Count;
            all.InsertCallback(FlightStart + at, () => Amount.Text = $"{gain - counted}");
            all.InsertCallback(flightEnd - CountingTime + at, () => Counter.amountText.Text = $"{oldValue + counted}");
        }
        Fade(all, Amount, 0, FlightStart + CountingTime, 0.3);
    }

    private void FadeAway(Sequence all, double flightEnd)
    {
        Fade(all, Title, 0, FlightStart + 0.1, 0.4);
        Fade(all, GlowBack, 0, FlightStart, 0.4);
        Fade(all, GlowFront, 0, FlightStart, 0.4);
        Fade(all, Ground, 0, flightEnd, 0.4);
        // From here on, a tap is meant for what lies behind.
        all.InsertCallback(flightEnd, () => IsHitTestVisible = false);
    }

    private void Turn(FrameLoop loop)
    {
        Pose.Of(GlowBack).Angle += 5 * loop.DeltaTime;
        Pose.Of(GlowFront).Angle -= 4 * loop.DeltaTime;
    }

    private void Fade(Sequence all, Control part, double opacity, double at, double duration) =>
        all.Insert(at, tweens.FadeTo(part, opacity, duration).Ease(Ease.OutSine));

    private void MoveTo(Sequence all, Control part, Point middle, double at, double duration, Easing easing)
    {
        all.Insert(at, tweens.MoveXTo(part, middle.X - part.Width / 2, duration).Ease(easing));
        all.Insert(at, tweens.MoveYTo(part, middle.Y - part.Bounds.Height / 2, duration).Ease(easing));
    }

    private void Start(Control part, Control? shown, Point otherwise, double scale)
    {
        Put(part, shown is { IsEffectivelyVisible: true } ? MiddleOf(shown) : otherwise);
        Pose.Of(part).Scale = shown is { IsEffectivelyVisible: true } ? shown.Bounds.Height / part.Bounds.Height : scale;
    }

    private Point MiddleOf(Control part) =>
        part.TranslatePoint(new Rect(part.Bounds.Size).Center, this) ?? Centre;

    private static void Put(Control part, Point middle)
    {
        var height = part.Bounds.Height > 0 ? part.Bounds.Height : part.Height;
        (Pose.Of(part).X, Pose.Of(part).Y) = (middle.X - part.Width / 2, middle.Y - height / 2);
    }
}
