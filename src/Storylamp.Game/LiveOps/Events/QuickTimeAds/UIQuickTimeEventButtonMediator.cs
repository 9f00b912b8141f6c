using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the button of the quick video offer as long as that stands.</summary>
public sealed class UIQuickTimeEventButtonMediator : UIWindowMediator
{
    public const string Name = "UIQuickTimeEventButtonMediator";

    private readonly UIQuickTimeEventButton _button;

    public UIQuickTimeEventButtonMediator(UIQuickTimeEventButton button, IFacade facade)
        : base(Name, facade)
    {
        _button = button;
        var offer = facade.GetQuickTimeAdsEventProxy();
        button.WatchButton.Click += (_, _) => offer.WatchAds();
        button.EachFrame(_ => button.ShowTimeLeft(offer.GetNormalizedTimeLeft()));
        On(QuickTimeAdsEventProxy.OnQuickTimeAdsEventStarted, () => Show(offer.GetRewardType()));
        OnAny(Hide, QuickTimeAdsEventProxy.OnQuickTimeAdsEventFinished, QuickTimeAdsEventProxy.OnQuickTimeAdsEventRewardAwarded);
    }

    public override void OnRemove()
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        _button.Destroy();
    }

    public override void Close(Action? onComplete = null)
    {
    }

    private void Show(RewardType prize)
    {
        _button.ShowPrize(prize);
        _button.IsVisible = true;
        var promotion = new ActivePromotionDataVO { promotionId = Name, icon = _button };
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, promotion);
        SendNotification(ActivePromotionsPanelMediator.ShowLockedSequence, promotion);
    }

    private void Hide()
    {
        _button.IsVisible = false;
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, false);
    }
}
