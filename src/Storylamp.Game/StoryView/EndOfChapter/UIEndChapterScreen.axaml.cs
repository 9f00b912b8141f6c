using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>The end of a chapter: first what it earned, then what comes next.</summary>
[WindowTemplate("UIEndChapterScreen")]
public sealed partial class UIEndChapterScreen : UIWindow
{
    private const double BackdropDuration = 0.3;
    private const double OverlayDuration = 1;
    private const int StarsAtFirst = 24;

    public UIEndChapterScreen() => InitializeComponent();

    /// <summary>Collecting the reward. Where a chapter has ended, a reader may stop: the next one wants the ring.</summary>
    public override Button? mainButton => RewardWindow.IsVisible ? CollectButton : null;

    /// <summary>What was collected can no longer be doubled.</summary>
    public override bool isForGood => true;

    public override IMediator GetMediator(IFacade facade) => new UIEndChapterScreenMediator(this, facade);

    public void Open()
    {
        IsVisible = true;
        this.PutOnTop();
        ChapterWindow.IsVisible = false;
        var tweens = this.Tweens();
        tweens.Kill(Backdrop);
        Backdrop.Opacity = 0;
        tweens.FadeTo(Backdrop, 1, BackdropDuration).Unscaled();
        RewardWindow.FadeIn();
        DiamondsParent.IsVisible = true;
        tweens.Kill(AnimatedOverlay);
        AnimatedOverlay.Opacity = 0;
        tweens.FadeTo(AnimatedOverlay, 1, OverlayDuration).Ease(Ease.InOutSine).Yoyo(2).Unscaled();
        Stars.Burst(StarsAtFirst);
        Stars.Play();
    }

    /// <summary>Ends with the screen gone.</summary>
    public void Close()
    {
        Stars.Stop();
        var tweens = this.Tweens();
        tweens.FadeTo(Backdrop, 0, EndChapterClosableWindow.FadeTime).Unscaled().OnComplete(() => IsVisible = false);
        foreach (var panel in (EndChapterClosableWindow[])[RewardWindow, ChapterWindow])
        {
            if (panel.IsVisible)
                panel.FadeOut();
        }
    }
}
