/*
 * Shows one or two packs for a shortage and closes itself when they are no longer needed.
 * ShowInstantOfferCommand chooses the products and calls ShowOffer, which resets the window, adds
 * the cards, shows it and reports what it holds. After that a successful purchase, or a wallet
 * change that settles the shortage, leads to CloseAsServed, while the ticker refreshes the wait
 * for keys. If ShowOffer had to open the top menu bar, _shouldCloseTopMenuOnClose makes Close hide
 * it again, unless the shop takes over that duty.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Sells what a player lacks at the moment, without a way through the shop.</summary>
public sealed class InstantPurchaseOfferPanelMediator : PacksPopupMediator
{
    public const string Name = "InstantPurchaseOfferPanelMediator";
    public const string InstantOfferOpenedEvent = "InstantOfferOpenedEvent";

    private readonly InstantPurchaseOfferPanel _panel;
    /// <summary>
    /// Kept after closing, so a value here does not mean that the window is open; IsOpen tells
    /// that.
    /// </summary>
    private NotEnoughResourceVO? _shortage;
    private bool _shouldCloseTopMenuOnClose;

    public InstantPurchaseOfferPanelMediator(InstantPurchaseOfferPanel panel, IFacade facade)
        : base(Name, panel, facade)
    {
        _panel = panel;
        On(QeltController.PurchaseSuccess, CloseAsServed);
        On(TickerCommand.OneSecondHasPassed, TellWait);
        OnAny(OnWalletChanged, PlayerMonetaryDataProxy.KeysQuantityChanged, PlayerMonetaryDataProxy.DiamondsQuantityChanged);
    }

    private bool IsOpen => facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this);

    /// <param name="shortage">What is missing.</param>
    /// <param name="primary">The product that makes up for it.</param>
    /// <param name="secondary">A larger one beside it, if any.</param>
    public void ShowOffer(NotEnoughResourceVO shortage, string primary, string? secondary)
    {
        _shortage = shortage;
        shortage.IsSettled(facade.GetPlayerMonetaryDataProxy());
        _panel.Reset(shortage.type == ResourceType.Keys ? OfferPalette.Lantern : OfferPalette.Midnight, shortage.type == ResourceType.Keys
            ? "#keys_instant_purchase_offer_v2".ToLocalized(facade)
            : "#instant_offer_diamonds_top_v2".ToCounted(facade, shortage.amount, "${diamonds}"));
        // Comes after Reset, which hides the timer, and after _shortage is set, which TellWait
        // reads. A player short of keys thus sees the wait before the first tick.
        TellWait();
        var hasSubscription = shortage.type == ResourceType.Diamonds && facade.GetPremiumSubscriptionProxy().ShouldShowWidgets();
        _panel.Subscription.Init(facade, OfferWindow.InstantOffer);
        _panel.ShowSubscription(hasSubscription);
        var first = Add(primary, isVisible: true);
        var second = secondary == null ? null : Add(secondary, isVisible: !hasSubscription);
        Show();
        // A second pack that gave way to the subscription counts as 0 diamonds. Keys need no such
        // check, as the subscription is shown for diamonds alone.
        SendNotification(InstantOfferOpenedEvent, new InstantOfferOpenedVO
        {
            primaryDiamonds = first?.diamonds ?? 0, primaryKeys = first?.keys ?? 0,
            secondaryDiamonds = hasSubscription ? 0 : second?.diamonds ?? 0, secondaryKeys = second?.keys ?? 0,
        });
        // A bar that is already up was not opened by this showing, so the flag is not set for it.
        if (!shortage.showTopMenu || facade.GetTopMenuPanelMediator().IsActive())
            return;
        _shouldCloseTopMenuOnClose = true;
        facade.GetTopMenuPanelMediator().PutOnTop();
        facade.GetTopMenuPanelMediator().SetPanelActive(true);
    }

    public override void Close(Action? onComplete = null)
    {
        if (_shouldCloseTopMenuOnClose)
            facade.GetTopMenuPanelMediator().SetPanelActive(false);
        _shouldCloseTopMenuOnClose = false;
        base.Close(onComplete);
    }

    /// <summary>
    /// FindPack calls this for the cards and again for a pressed pack, so the payment carries the
    /// same marks as the offer.
    /// </summary>
    protected override void Sign(PurchaseExecutor pack)
    {
        pack.qeltRecommendationsOfferWindow = OfferWindow.InstantOffer;
        pack.qeltRecommendationsOfferType = OfferType.Offer;
        pack.source = "instant_offer_popup";
    }

    private PurchaseExecutor? Add(string sku, bool isVisible)
    {
        if (FindPack(sku) is not { } pack)
            return null;
        if (isVisible)
            _panel.Add(pack, Describe(pack));
        this.ReportOffer(ActionType.View, pack);
        return pack;
    }

    /// <summary>Who needn't pay must know how long that takes.</summary>
    private void TellWait()
    {
        var keys = facade.GetKeysRestorationProxy();
        if (_shortage?.type == ResourceType.Keys && keys.isRestoring)
        {
            _panel.SetTimer("#next_key_format".ToLocalized(facade)
                .Replace("${text}", keys.GetDisplayedRestorationTimeLeft().ConvertToShortTimerText()));
        }
    }

    private void OnWalletChanged()
    {
        if (_shortage?.IsSettled(facade.GetPlayerMonetaryDataProxy()) == true)
            CloseAsServed();
    }

    private void CloseAsServed()
    {
        if (!IsOpen)
            return;
        // Over this window the player may have opened the shop, which then still needs the bar.
        if (_shouldCloseTopMenuOnClose && facade.HasProxy(ShopOpenedMetaProxy.Name))
        {
            // Hands the closing of the bar to the shop. The flag must be cleared before Close,
            // which would otherwise hide the bar under the shop.
            facade.GetUIShopWindowMediator().shouldCloseTopMenuOnClose = true;
            _shouldCloseTopMenuOnClose = false;
        }
        Close();
    }
}
