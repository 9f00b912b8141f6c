/*
 * Opens when a shortage of diamonds is announced, shows the reward and plays a video on a click.
 * The shortage is kept, so the window closes either when the video has been paid for or when the
 * wallet changes enough to settle it. Both ways end in CloseIfOpen.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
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

    /// <summary>
    /// Null until the first offer. It stays set after the window closes, so later wallet changes
    /// are still checked against it.
    /// </summary>
    private NotEnoughResourceVO? _shortage;

    public UIInstantAdsOfferMediator(UIInstantAdsOfferWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.PlayButton.Click += (_, _) => facade.WatchVideo(OnVideoWatched, Placement);
        On(PlayerMonetaryDataProxy.DiamondsQuantityChanged, OnWalletChanged);
        On<NotEnoughResourceVO>(ShowInstantAdsOffer, shortage =>
        {
            _shortage = shortage;
            shortage.IsSettled(facade.GetPlayerMonetaryDataProxy());
            window.RewardText.Text = $"{Ads.GetInstantAdsOfferReward()}";
            window.PlayButton.SetSpokenName(
                "#spoken_video_format".ToLocalized(facade).Replace("${text}", "Diamonds".ToAmount(facade, Ads.GetInstantAdsOfferReward())));
            Show();
            // Comes after Show, so that the top menu is raised over the window just opened.
            facade.GetTopMenuPanelMediator().PutOnTop();
        });
    }

    private AdsShowSaveDataProxy Ads => facade.GetAdsShowSaveDataProxy();

    private void OnVideoWatched(VideoAdResult result)
    {
        // The reward is read again when the video ends, not taken from the text on display.
        var isPaid = result.TryPayDiamonds(
            facade, Ads.GetInstantAdsOfferReward(), Source, AddCurrencyObjectId.InstantAdsOffer,
            Ads.IncrementInstantAdsOfferShownCount, facade.GetTopMenuPanelMediator().PutOnTop);
        if (isPaid)
            CloseIfOpen();
    }

    private void OnWalletChanged()
    {
        // Before the first offer the left side is null, which is not true, so nothing happens.
        if (_shortage?.IsSettled(facade.GetPlayerMonetaryDataProxy()) == true)
            CloseIfOpen();
    }

    /// <summary>
    /// Paying may change the wallet and close the window before OnVideoWatched gets here, so the
    /// stack is asked first.
    /// </summary>
    private void CloseIfOpen()
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }
}
