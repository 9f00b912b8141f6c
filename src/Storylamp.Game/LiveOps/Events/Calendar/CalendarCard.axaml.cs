using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// The gift of the selected day. What can be taken lies under a foil that is scratched off; the button that takes it comes
/// with the gift.
/// </summary>
public sealed partial class CalendarCard : UserControl
{
    private const double HintFadeTime = 0.3;
    private const double RevealTime = 0.5;
    private const double ShineTurnTime = 3;

    /// <summary>How long the window takes to open; the gift comes after it.</summary>
    private const double OpeningTime = 0.25;

    private const double RewardFadeTime = 0.3;

    public CalendarCard()
    {
        InitializeComponent();
        Surface.Cover = ScratchFoil.Brush;
        Surface.onScratchStarted += () =>
        {
            Tweens.FadeTo(Hint, 0, HintFadeTime);
            onScratchStarted?.Invoke();
        };
        Surface.onScratched += at =>
        {
            (Pose.Of(Dust).X, Pose.Of(Dust).Y) = (at.X - Dust.Width / 2, at.Y - Dust.Height / 2);
            Dust.Burst(1);
        };
        Surface.onDissolveStarted += Reveal;
        Surface.onDissolveEnded += () => CollectButton.IsHitTestVisible = true;
    }

    public event Action? onScratchStarted;

    public event Action? onRevealed;

    public Panel Items => ItemsPanel;

    public TextBlock dayText => DayText;

    public TextBlock timerText => TimerText;

    public TextBlock nextGiftText => NextGift;

    private Tweener Tweens => this.Tweens();

    /// <summary>Whether a gift still lies under the foil.</summary>
    public bool IsCovered => Scratching.IsVisible && !CollectButton.IsVisible;

    /// <summary>Whether a gift is being scratched free, or lies open and is still to be taken.</summary>
    public bool IsBeingTaken => CollectButton.IsVisible || (Scratching.IsVisible && Surface.GetScratchedPercent() > 0);

    /// <summary>Takes the whole foil off, for whoever has no finger to scratch with.</summary>
    public void Uncover() => Surface.Dissolve();

    public void Show(CalendarRewardState state)
    {
        HideCollecting();
        var isAvailable = state == CalendarRewardState.Available;
        Surface.ResetSurface();
        Tweens.Kill(Hint);
        Hint.Opacity = 1;
        Scratching.IsVisible = isAvailable;
        Wrapped.IsVisible = state is CalendarRewardState.Pending or CalendarRewardState.Empty;
        RewardCanvas.IsVisible = !Wrapped.IsVisible;
        Actions.ShowOnly(state switch
        {
            CalendarRewardState.Missed => AdsButton,
            CalendarRewardState.Claimed => Claimed,
            CalendarRewardState.Pending => TimeLeft,
            CalendarRewardState.Empty => NextGift,
            _ => null,
        });
        Tweens.Kill(RewardCanvas);
        if (!isAvailable)
            RewardCanvas.Opacity = state == CalendarRewardState.Missed ? 0.5 : 1;
        else if (RewardCanvas.Opacity < 1)
            Tweens.FadeTo(RewardCanvas, 1, RewardFadeTime).After(RewardCanvas.Opacity < 0.5 ? OpeningTime : 0);
    }

    /// <summary>Hides the gift until the window is open.</summary>
    public void HideReward()
    {
        Tweens.Kill(RewardCanvas);
        RewardCanvas.Opacity = 0;
    }

    public void HideCollecting()
    {
        Tweens.Kill(Light);
        Tweens.Kill(Shine);
        Tweens.Kill(CollectButton);
        Light.Opacity = 0;
        CollectButton.IsVisible = false;
    }

    private void Reveal()
    {
        Actions.ShowOnly(CollectButton);
        CollectButton.IsHitTestVisible = false;
        CollectButton.Opacity = 0;
        Tweens.FadeTo(Hint, 0, HintFadeTime);
        Tweens.FadeTo(CollectButton, 1, RevealTime);
        Tweens.FadeTo(Light, 0.5, RevealTime);
        Pose.Of(Shine).Angle = 0;
        Tweens.TurnTo(Shine, 360, ShineTurnTime).Ease(Ease.Linear).Loop(-1);
        Sparks.Burst(34);
        onRevealed?.Invoke();
    }
}
