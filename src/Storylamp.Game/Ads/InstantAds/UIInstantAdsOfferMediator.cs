using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Ads;

/// <summary>Offers a video to who lacks a few diamonds.</summary>
public sealed class UIInstantAdsOfferMediator : ClosableWindowMediator<UIInstantAdsOfferWindow>
{
    public const string Name = "UIInstantAdsOfferMediator";

    /// <summary>Sent with the <see cref="NotEnoughResourceVO"/> that the video would make up for.</summary>
    public const string ShowInstantAdsOffer = "ShowInstantAdsOffer";

    private const string Placement = "Instant";
    private const string Source = "instant_ads_offer";

    public UIInstantAdsOfferMediator(UIInstantAdsOfferWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.PlayButton.Click += (_, _) => facade.FindRewardedVideos()?.WatchRewardedAd(OnVideoWatched, Placement);
        On(ShowInstantAdsOffer, () =>
        {
            window.RewardText.Text = $"{Ads.GetInstantAdsOfferReward()}";
            Show();
            facade.GetTopMenuPanelMediator().PutOnTop();
        });
    }

    private AdsShowSaveDataProxy Ads => facade.GetAdsShowSaveDataProxy();

    private void OnVideoWatched(VideoAdResult result)
    {
        if (!result.IsEarned(facade))
            return;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        var before = wallet.totalDiamonds;
        facade.ChangeTogether(() =>
        {
            Ads.IncrementInstantAdsOfferShownCount();
            wallet.AddDiamondsWithSubscriptionBonus(Ads.GetInstantAdsOfferReward(), Source, AddCurrencyObjectId.InstantAdsOffer);
        });
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
        facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(
            before, wallet.totalDiamonds, facade.GetTopMenuPanelMediator().PutOnTop);
    }
}
