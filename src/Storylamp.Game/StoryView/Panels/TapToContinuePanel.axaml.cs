/*
 * Counts the time without progress in a story and shows a rippling hint when it grows too long.
 * Count runs each frame and adds to _timer unless something holds the story up; past the limit it
 * calls FadeIn once. ResetTimer starts the count anew and fades the hint out, and the end of the
 * story fades it out too.
 */
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>A hint for somebody who has read the line and does not tap: a touch that spreads like a ripple.</summary>
[WindowTemplate("UITapToContinue")]
public sealed partial class TapToContinuePanel : UIWindow
{
    private const double SecondsToShow = 6;
    private const double RippleDuration = 1.4;

    /// <summary>Names of proxies that hold the story up by being there.</summary>
    private static readonly string[] Pauses = [ShopOpenedMetaProxy.Name, UserClosetIsOpenedMetaProxy.Name];

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private IFacade? _facade;
    private double _timer;
    /// <summary>
    /// Guards both fades: without it, Count would restart the fade-in each frame past the limit,
    /// and the fade-out each frame after the story's end.
    /// </summary>
    private bool _isAlreadyShowing;

    public TapToContinuePanel()
    {
        InitializeComponent();
        this.EachFrame(Count);
    }

    /// <summary>Before this is set, nothing is counted.</summary>
    public bool IsChapterInitialized { get; set; }

    public override IMediator GetMediator(IFacade facade)
    {
        _facade = facade;
        return new TapToContinuePanelMediator(this, facade);
    }

    public void ResetTimer()
    {
        _timer = 0;
        FadeOut();
    }

    private void Count(FrameLoop loop)
    {
        if (_facade is not { } facade || !IsChapterInitialized)
            return;
        if (facade.HasProxy(StoryEndedProxy.Name))
        {
            FadeOut();
            return;
        }
        // A pause keeps the time counted so far and leaves a visible hint alone. An item being
        // shown is no pause, as it too waits for a tap.
        if (facade.GetStoryBlockedReasonOrNull() is not (null or ShowItemCmdDataVO.CmdName) || Pauses.Any(facade.HasProxy))
            return;
        _timer += loop.DeltaTime;
        if (_timer > SecondsToShow && !_isAlreadyShowing)
            FadeIn();
    }

    private void FadeIn()
    {
        _isAlreadyShowing = true;
        var tweens = this.Tweens();
        // Also drops a fade-out still under way, whose completion would otherwise stop the ripple
        // started below.
        tweens.Kill(Hint);
        tweens.FadeTo(Hint, 1, _settings.tapFadeDuration);
        tweens.Kill(Ripple);
        // Both loops have the same length, so the ring is largest just as it vanishes. On binds
        // them to Ripple, which is how Kill(Ripple) finds them.
        tweens.Between(0.35, 1, RippleDuration, scale => Pose.Of(Ripple).Scale = scale).Ease(Ease.OutCubic).Loop().On(Ripple);
        tweens.Between(1, 0, RippleDuration, opacity => Ripple.Opacity = opacity).Ease(Ease.InQuad).Loop().On(Ripple);
    }

    private void FadeOut()
    {
        if (!_isAlreadyShowing)
            return;
        _isAlreadyShowing = false;
        var tweens = this.Tweens();
        tweens.Kill(Hint);
        // The ripple keeps running until the hint is invisible, so it does not freeze in sight.
        tweens.FadeTo(Hint, 0, _settings.tapFadeDuration).OnComplete(() => tweens.Kill(Ripple));
    }
}
