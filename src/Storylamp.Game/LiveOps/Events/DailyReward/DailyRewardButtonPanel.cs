using Avalonia;
using Avalonia.Layout;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The button in the lobby that leads to the daily reward. It slides out over the edge when all are claimed.</summary>
[WindowTemplate("UIDailyRewardButton")]
public sealed class DailyRewardButtonPanel : GiftButton
{
    private const double TweenDuration = 0.3;
    private const double Outside = 220;

    public DailyRewardButtonPanel()
        : base("daily_reward_icon", OfferPalette.Midnight, "DiamondPicture", "#achievement_daily_reward")
    {
        (HorizontalAlignment, VerticalAlignment, Margin) = (HorizontalAlignment.Right, VerticalAlignment.Top, new Thickness(40, 176));
    }

    public override IMediator GetMediator(IFacade facade) => new DailyRewardButtonPanelMediator(this, facade);

    public void SlideOut() =>
        this.Tweens().MoveXTo(Button, Outside, TweenDuration).Ease(Ease.OutQuad).OnComplete(() => IsVisible = false);
}
