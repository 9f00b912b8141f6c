using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Asks for stars, and then for a word: in the store from those who are content, to us from the others.</summary>
[WindowTemplate("UIRateUsPanel")]
public sealed partial class UIRateUsPanel : UIWindow
{
    private const int LeastForReview = 4;
    private const double ResizeTime = 0.3;
    private const double FoldedScale = 0.5;
    private const double CurtainTime = 1.2;
    private const double Breath = 0.8;
    private const double ThankYouTime = 1.5;
    private const double ThankYouFadeTime = 0.5;

    private Sequence? _unfolding;

    public UIRateUsPanel()
    {
        InitializeComponent();
        Stars.onStartCountChanged += OnStarsCountChanged;
    }

    public int starsSelected => Stars.starsSelected;

    public string feedback => InputField.Text ?? "";

    public override IMediator GetMediator(IFacade facade) => new UIRateUsPanelMediator(this, facade);

    /// <summary>Answers "No, thanks"; the word of thanks goes by itself.</summary>
    public override void GoBack()
    {
        if (CloseButton.IsEffectivelyVisible)
            CloseButton.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
    }

    /// <summary>Lets the curtain fall, and the story's last line sink in, before it asks.</summary>
    public void AskAfterTheCurtain()
    {
        (IsVisible, RatingWindow.IsVisible, Curtain.Opacity) = (true, false, 0);
        var tweens = this.Tweens();
        tweens.FadeTo(Curtain, 1, CurtainTime).Unscaled();
        tweens.Call(CurtainTime + Breath, () => RatingWindow.FadeIn(null)).Unscaled();
    }

    /// <summary>The panel gives way to a word of thanks, which goes by itself.</summary>
    public void ShowThankYouPopup(Action onClosed) => RatingWindow.FadeOut(false, () =>
    {
        var tweens = this.Tweens();
        (ThankYouWindow.IsVisible, ThankYouWindow.Opacity, Sparkles.IsPlaying) = (true, 0, true);
        tweens.FadeTo(ThankYouWindow, 1, ThankYouFadeTime).Unscaled().OnComplete(() =>
            tweens.FadeTo(ThankYouWindow, 0, ThankYouFadeTime).After(ThankYouTime).Unscaled().OnComplete(() =>
            {
                (ThankYouWindow.IsVisible, Sparkles.IsPlaying) = (false, false);
                onClosed();
            }));
    });

    private void OnStarsCountChanged(int stars)
    {
        var content = stars == 0 ? InitialContent : stars < LeastForReview ? FeedbackContent : ReviewContent;
        if (content.IsVisible)
            return;
        var height = Body.Bounds.Height;
        Contents.ShowOnly(content);
        Contents.Measure(new Size(Body.Bounds.Width, double.PositiveInfinity));
        var tweens = this.Tweens();
        tweens.Kill(Body);
        Unfold(content == FeedbackContent ? [FeedbackButton, InputField] : content == ReviewContent ? [ReviewButton] : []);
        tweens.Between(height, Contents.DesiredSize.Height, ResizeTime, value => Body.Height = Math.Max(value, 0))
            .Ease(Ease.OutBack).On(Body).Unscaled().OnComplete(() => Body.Height = double.NaN);
    }

    /// <summary>Brings what the player can do now, one thing after another.</summary>
    private void Unfold(params Control[] parts)
    {
        _unfolding?.Kill();
        var tweens = this.Tweens();
        _unfolding = tweens.Sequence();
        _unfolding.Unscaled();
        foreach (var part in parts)
        {
            (Pose.Of(part).ScaleY, part.Opacity) = (FoldedScale, 0);
            var start = _unfolding.Duration;
            _unfolding.Insert(start, tweens.ScaleYTo(part, 1, ResizeTime).Ease(Ease.OutBack));
            _unfolding.Insert(start, tweens.FadeTo(part, 1, ResizeTime));
        }
    }
}
