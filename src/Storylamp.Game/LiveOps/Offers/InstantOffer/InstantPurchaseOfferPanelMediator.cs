using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Sells what a player lacks at the moment, without a way through the shop.</summary>
public sealed class InstantPurchaseOfferPanelMediator : ClosableWindowMediator<InstantPurchaseOfferPanel>
{
    public const string Name = "InstantPurchaseOfferPanelMediator";
    public const string InstantOfferOpenedEvent = "InstantOfferOpenedEvent";

    private bool _shouldCloseTopMenuOnClose;

    public InstantPurchaseOfferPanelMediator(InstantPurchaseOfferPanel window, IFacade facade)
        : base(Name, window, facade)
    {
        foreach (var card in window.AllCards)
            card.Pressed += Buy;
        On(QeltController.PurchaseSuccess, OnPurchase);
    }

    private bool IsOpen => facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this);

    /// <param name="shortage">What is missing.</param>
    /// <param name="primary">The product that makes up for it.</param>
    /// <param name="secondary">A larger one beside it, if any.</param>
    public void ShowOffer(NotEnoughResourceVO shortage, string primary, string? secondary)
    {
        window.Reset(shortage.type, shortage.type == ResourceType.Keys
            ? "#keys_instant_purchase_offer_v2".ToLocalized(facade)
            : "#instant_offer_diamonds_top_v2".ToLocalized(facade).Replace("${diamonds}", $"{shortage.amount}"));
        var hasSubscription = shortage.type == ResourceType.Diamonds && facade.GetPremiumSubscriptionProxy().ShouldShowWidgets();
        window.Subscription.Init(facade, OfferWindow.InstantOffer);
        window.Subscription.IsVisible = hasSubscription;
        var first = FillCard(window.Primary, primary, isVisible: true);
        var second = secondary == null ? null : FillCard(window.Secondary, secondary, isVisible: !hasSubscription);
        Show();
        SendNotification(InstantOfferOpenedEvent, new InstantOfferOpenedVO
        {
            primaryDiamonds = first?.diamonds ?? 0, primaryKeys = first?.keys ?? 0,
            secondaryDiamonds = hasSubscription ? 0 : second?.diamonds ?? 0, secondaryKeys = second?.keys ?? 0,
        });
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

    /// <summary>A pack as it is sold here; the shop's multiplier does not count.</summary>
    private PurchaseExecutor? FindPack(string sku)
    {
        var pack = facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(sku, canUseMultiplier: false);
        if (pack == null)
            return null;
        pack.qeltRecommendationsOfferWindow = OfferWindow.InstantOffer;
        pack.qeltRecommendationsOfferType = OfferType.Offer;
        pack.source = "instant_offer_popup";
        return pack;
    }

    private PurchaseExecutor? FillCard(ShopCard card, string sku, bool isVisible)
    {
        if (FindPack(sku) is not { } pack)
            return null;
        card.SetPack(pack);
        card.Show(new ShopCardState
        {
            Amount = Math.Max(pack.diamonds, pack.keys),
            Kind = (pack.keys > 0 ? "#shop_keys" : "#shop_diamonds").ToLocalized(facade),
            Price = facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(sku),
            HasPiggyBank = facade.GetPiggyBankProxy().PiggyBankPurchaseAvailable(sku),
        });
        card.IsVisible = isVisible;
        this.ReportOffer(ActionType.View, pack);
        return pack;
    }

    private void Buy(ShopCard card) => SendNotification(InitializePaymentCommand.Name, FindPack(card.bundleId));

    private void OnPurchase()
    {
        if (!IsOpen)
            return;
        // Over this window the player may have opened the shop, which then still needs the bar.
        if (_shouldCloseTopMenuOnClose && facade.HasProxy(ShopOpenedMetaProxy.Name))
        {
            facade.GetUIShopWindowMediator().shouldCloseTopMenuOnClose = true;
            _shouldCloseTopMenuOnClose = false;
        }
        Close();
    }
}
