/*
 * Plays a reward as icons that spread from a start point, gather and shrink into a counter.
 * ShowReceived clears what is left of an earlier run, fades the counter in and starts one Fly per
 * icon, each a single tween sequence whose waits grow with the icon's index. The counter's delayed
 * fade-out ends the run: it hides the window and calls the caller back, so its delay has to
 * outlast the last flight.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Lets diamonds or keys burst out of a point of the stage, gather, and fly one after another to their counter.</summary>
[WindowTemplate("UIRandomRewardWindow")]
public sealed partial class RandomRewardAnimationWindow : UIWindow
{
    private const double IconSize = 88;
    private const double BurstRadius = 130;
    private const double BurstDuration = 0.2;
    private const double FadeDuration = 0.2;
    private const double CounterFadeDuration = 0.25;
    private const double MoveDuration = 0.4;
    /// <summary>
    /// In radians, about 137.5 degrees, which keeps successive icons well apart on the circle:
    /// index 0 goes to (130, 0) from the start, index 1 to about (-96, 88).
    /// </summary>
    private const double GoldenAngle = 2.4;

    private static readonly Point IntermediatePosition = new(540, 760);
    private static readonly Point EndPosition = new(930, 76);

    public RandomRewardAnimationWindow() => InitializeComponent();

    /// <summary>Whether icons fly; banners keep away meanwhile.</summary>
    public bool isAnimationRunning { get; private set; }

    private Tweener tweens => this.Tweens();

    public override IMediator GetMediator(IFacade facade) => new RandomRewardAnimationWindowMediator(this, facade);

    /// <param name="start">The point of the stage from which they burst.</param>
    /// <param name="amountBefore">What the counter shows until the first one has arrived.</param>
    public void ShowReceived(IImage picture, Point start, int quantity, int amountBefore, Action? onComplete)
    {
        // Each flight is bound to its icon through On, so killing by icon stops the whole
        // sequence; an old flight could otherwise still write its total into the new counter.
        foreach (var icon in Sky.Children)
            tweens.Kill(icon);
        Sky.Children.Clear();
        this.PutOnTop();
        isAnimationRunning = IsVisible = true;
        (CounterPicture.Source, CounterText.Text) = (picture, $"{amountBefore}");
        tweens.Kill(Counter);
        tweens.FadeTo(Counter, 1, CounterFadeDuration).Unscaled();
        for (var i = 0; i < quantity; i++)
            Fly(picture, start, i, () => CounterText.Text = $"{amountBefore + quantity}");
        // Icon i lands after 1.15 + 0.2 * i seconds, while this waits 0.5 seconds plus one for
        // each icon: of three, the last lands at 1.55 and the fade starts at 3.5.
        tweens.FadeTo(Counter, 0, CounterFadeDuration).After(0.5 + (0.2 + 2 * MoveDuration) * quantity).Unscaled().OnComplete(() =>
        {
            isAnimationRunning = IsVisible = false;
            onComplete?.Invoke();
        });
    }

    private void Fly(IImage picture, Point start, int index, Action onArrived)
    {
        var icon = new Image { Source = picture, Width = IconSize, Height = IconSize, Opacity = 0 };
        Sky.Children.Add(icon);
        var angle = GoldenAngle * index;
        var around = new Point(Math.Cos(angle), Math.Sin(angle)) * BurstRadius;
        Put(icon, start);
        var flight = tweens.Sequence();
        Move(start + around, BurstDuration, Ease.OutCubic);
        flight.Join(tweens.FadeTo(icon, 1, FadeDuration));
        flight.AppendInterval(0.15 + 0.05 * index);
        Move(IntermediatePosition + around, MoveDuration, Ease.OutBack);
        // Together with the wait before, this lets the icons leave the gathering point 0.2 seconds
        // apart.
        flight.AppendInterval(0.15 * index);
        Move(EndPosition, MoveDuration, Ease.InOutCubic);
        flight.Join(tweens.ScaleTo(icon, 0.5, MoveDuration));
        flight.OnComplete(() =>
        {
            Sky.Children.Remove(icon);
            onArrived();
        }).On(icon);

        void Move(Point to, double duration, Easing easing)
        {
            // Append opens a new step of the sequence and Join runs beside it, so both axes move
            // at once. Half the icon's size turns the wanted middle into a top left corner.
            flight.Append(tweens.MoveXTo(icon, to.X - IconSize / 2, duration).Ease(easing));
            flight.Join(tweens.MoveYTo(icon, to.Y - IconSize / 2, duration).Ease(easing));
        }
    }

    private static void Put(Control icon, Point middle) =>
        (Pose.Of(icon).X, Pose.Of(icon).Y) = (middle.X - IconSize / 2, middle.Y - IconSize / 2);
}
