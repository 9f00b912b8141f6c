/*
 * Shows one item over a shade and takes it away again. ShowItem resets the pose and tweens the
 * item in; only when that has finished does _isOpen let FadeOut work, which the button, the tap
 * zone and Confirm all share. FadeOut runs the same movement backwards, hides the window and then
 * raises Closed.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Holds up a thing for the player to look at, until a tap puts it away.</summary>
[WindowTemplate("UIShowItemPanel")]
public sealed partial class ShowItemPanel : UIWindow
{
    private const double AnimationDuration = 0.3;
    private const double ShadeOpacity = 0.6;
    private const double RiseDistance = 260;

    /// <summary>
    /// True only from the end of the opening to the start of the closing, so a tap during either
    /// movement is ignored and Closed is raised once for each showing.
    /// </summary>
    private bool _isOpen;

    public ShowItemPanel()
    {
        InitializeComponent();
        DoneButton.Click += (_, _) => FadeOut();
        TapZone.WhenTapped(_ => FadeOut());
    }

    /// <summary>Raised once when the thing has gone.</summary>
    public event Action? Closed;

    public override IMediator GetMediator(IFacade facade) => new ShowItemPanelMediator(this, facade);

    /// <summary>
    /// Counts as handled even while the item is still moving and FadeOut does nothing.
    /// </summary>
    public override bool Confirm()
    {
        FadeOut();
        return true;
    }

    public void ShowItem(ShowItemAsset item)
    {
        ItemPicture.Source = item.sprite;
        // An item that is not fullscreen goes back to the default offset, since the picture keeps
        // its pose from the item before.
        var place = item.fullscreen ? item.fullscreenPosition : default;
        (Pose.Of(ItemPicture).X, Pose.Of(ItemPicture).Y) = (place.x, place.y);
        ContentsBackground.Classes.Set("fullscreen", item.fullscreen);
        ItemBackground.IsVisible = DoneButton.IsVisible = !item.fullscreen;
        this.PutOnTop();
        IsVisible = true;
        _isOpen = false;
        var tweens = this.Tweens();
        // The start values are set before the tweens begin, because the last closing left the
        // contents low, small and transparent or the panel has not been shown yet.
        var pose = Pose.Of(ContentsBackground);
        (pose.Y, pose.Scale, ContentsBackground.Opacity, DoneButton.Opacity) = (RiseDistance, 0.3, 0, 0);
        tweens.FadeTo(Shade, ShadeOpacity, AnimationDuration);
        tweens.MoveYTo(ContentsBackground, 0, AnimationDuration).Ease(Ease.OutCubic);
        tweens.FadeTo(ContentsBackground, 1, AnimationDuration);
        // The tweens of the opening last equally long, so the end of this one stands for the end
        // of all.
        tweens.ScaleTo(ContentsBackground, 1, AnimationDuration).Ease(Ease.OutBack).OnComplete(() =>
        {
            _isOpen = true;
            tweens.FadeTo(DoneButton, 1, AnimationDuration);
        });
    }

    /// <summary>Puts the thing away. A second tap does nothing.</summary>
    public void FadeOut()
    {
        if (!_isOpen)
            return;
        _isOpen = false;
        var tweens = this.Tweens();
        // The button begins to fade in just as taps start to count, so an early tap finds that
        // tween still running against the fade-out.
        tweens.Kill(DoneButton);
        tweens.FadeTo(DoneButton, 0, AnimationDuration);
        tweens.FadeTo(Shade, 0, AnimationDuration);
        tweens.FadeTo(ContentsBackground, 0, AnimationDuration);
        tweens.MoveYTo(ContentsBackground, RiseDistance, AnimationDuration).Ease(Ease.InCubic);
        tweens.ScaleTo(ContentsBackground, 0.3, AnimationDuration).Ease(Ease.InBack).OnComplete(() =>
        {
            IsVisible = false;
            Closed?.Invoke();
        });
    }
}
