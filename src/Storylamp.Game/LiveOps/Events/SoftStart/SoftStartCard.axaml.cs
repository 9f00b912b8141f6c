using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The card that the player wipes away, the fog around it, and a hand that shows how.</summary>
public sealed partial class SoftStartCard : UserControl
{
    private const double StartDelay = 0.5;
    private const double ResumeDelay = 1;
    private const double FogDelay = 1;
    private const double FadeTime = 0.5;
    private const double HandTime = 1;
    private const double HandDelay = 0.2;
    private const double SweepTime = HandDelay + HandTime + HandDelay;
    private const double HandReach = 180;

    // Less than the card asks for by itself: nobody should have to rub the corners.
    private const double EnoughScratched = 0.4;

    // Who only taps is helped.
    private const int EnoughTaps = 3;

    private bool _isDissolving;
    private int _taps;

    public SoftStartCard()
    {
        InitializeComponent();
        HintIcon.EachFrame(MoveHand);
        Surface.scratchPercentForAutoDissolve = EnoughScratched;
        Surface.brushSize = 170;
        Surface.WhenTapped(_ =>
        {
            if (++_taps >= EnoughTaps)
                TryUncover();
        });
        Surface.onScratchStarted += () => FadeHint(0, 0);
        Surface.onScratchEnded += () =>
        {
            if (!_isDissolving)
                FadeHint(1, ResumeDelay);
        };
        Surface.onDissolveStarted += OnDissolveStarted;
        Surface.onDissolveEnded += () => onUncovered?.Invoke();
    }

    /// <summary>The rest of the card begins to go away by itself.</summary>
    public event Action? onEnoughScratched;

    public event Action? onUncovered;

    private Tweener tweens => this.Tweens();

    public void Start()
    {
        _isDissolving = false;
        _taps = 0;
        IsVisible = true;
        Frame.Opacity = Fog.Opacity = 1;
        Surface.ResetSurface();
        FadeHint(1, StartDelay);
        this.Announce("#sflaunch_scratch".ToLocalized(GameView.GetFacade(this)!));
    }

    /// <summary>Does it for a player who has no mouse at hand.</summary>
    /// <returns>Whether there was anything left to do.</returns>
    public bool TryUncover()
    {
        if (!IsVisible || _isDissolving)
            return false;
        Surface.Dissolve();
        return true;
    }

    private void OnDissolveStarted()
    {
        _isDissolving = true;
        FadeHint(0, 0);
        tweens.FadeTo(Frame, 0, FadeTime);
        tweens.FadeTo(Fog, 0, FadeTime).After(FogDelay).OnComplete(() => IsVisible = false);
        onEnoughScratched?.Invoke();
    }

    private void FadeHint(double opacity, double delay)
    {
        tweens.Kill(Hint);
        tweens.FadeTo(Hint, opacity, FadeTime).After(delay);
    }

    /// <summary>To and fro, with a rest at each end.</summary>
    private void MoveHand(FrameLoop loop)
    {
        var time = loop.Time % (2 * SweepTime);
        var share = Ease.InOutCubic(Math.Clamp((time % SweepTime - HandDelay) / HandTime, 0, 1));
        Pose.Of(HintIcon).X = HandReach * (time < SweepTime ? 2 * share - 1 : 1 - 2 * share);
    }
}
