/*
 * Keeps the coupon on offer, with its config and end, in a save file and leads it from offer to
 * use. TryActivate takes a broadcast, picks the coupon for the player's payment group, saves it
 * and announces it. BuyCoupon starts the payment, and the seller joined in the constructor calls
 * SetSaleBookPriceCouponBought, which hands the coupon to the coupon storage. There it is redeemed
 * for a book, and SetBookFinished removes it. Icons and windows follow these steps through
 * notifications.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Sells coupons that make one book cheaper. What was bought lies in the <see cref="CouponStorageProxy"/> until the player has
/// read that book.
/// </summary>
[Offer]
public sealed class SaleBookPriceProxy : StorageFileProxy<SaleBookPriceVO>
{
    public const string Name = "SaleBookPriceProxy";
    public const string LogChannel = "Sale Book Price";
    public const string ShowSaleBookPriceStarted = "ShowSaleBookPriceStarted";
    public const string ShowSaleBookPricePromo = "ShowSaleBookPricePromo";

    /// <summary>Sent with the coupon, as are the next ones.</summary>
    public const string ShowSaleBookPriceInfo = "ShowSaleBookPriceInfo";

    public const string OnSaleBookPriceTimedOut = "OnSaleBookPriceTimedOut";
    public const string OnSaleBookPriceFinished = "OnSaleBookPriceFinished";

    private const string BroadcastType = "sale_book_price";

    public SaleBookPriceProxy(IFacade facade)
        : base(Name, facade)
    {
        // Comes before the two joins, because their callbacks work on the loaded state.
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.SaleBookPriceCoupon, new Seller
        {
            WalletSource = "sbp", AnalyticsFeature = "sbp", Title = _ => "#coupon_title".ToLocalized(facade),
            ResultWindow = "UIPurchaseCompletedWindowSaleBookPrice", OnPaid = SetSaleBookPriceCouponBought,
        });
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.SaleBookPrice, _ => Show());
    }

    /// <summary>The coupon that is on offer, or was at last.</summary>
    public SaleBookPriceCoupon? coupon => proxyData.coupon;

    protected override string _savePath => GetPath("slbkprc");

    private CouponStorageProxy Coupons => facade.GetCouponStorageProxy();

    /// <summary>
    /// The storage is asked besides the flag, so a coupon whose broadcast it has already had is not
    /// sold again even if this copy is unmarked.
    /// </summary>
    public bool IsCouponAvailableToBuy() =>
        coupon is { isBought: false } && !Coupons.HasHad(coupon.broadcastId) && GetTimeLeft() > TimeSpan.Zero;

    /// <summary>
    /// Never negative. It is exactly zero after the end and before there was a first offer, and
    /// TrySetSaleBookPriceTimedOut relies on that.
    /// </summary>
    public TimeSpan GetTimeLeft()
    {
        var left = proxyData.endDate - Now();
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>Shows the icons of all coupons, and offers a new one if there is any.</summary>
    public bool TryActivate()
    {
        // Comes first, so that held coupons get their icons even if no new offer follows.
        ReactivatePastCoupons();
        // One offer runs at a time; a new broadcast waits until the present coupon is bought or
        // out of time.
        if (IsCouponAvailableToBuy() || FindBroadcast() is not var (id, config))
            return false;
        var group = facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup();
        // The group is the index, so group 2 takes the third entry. A list that is too short and a
        // null entry both end here with the state untouched, so a later call can try again.
        if (config.couponsByPaymentGroup.ElementAtOrDefault(group) is not { } template)
        {
            Ovrix.LogError($"Cannot find coupon for payment group {group}", LogChannel);
            return false;
        }
        proxyData.config = config;
        proxyData.coupon = new SaleBookPriceCoupon { broadcastId = id, discount = template.discount, sku = template.sku };
        proxyData.endDate = Now().PlusHours(config.durationHours);
        // Coupon and end date are set and saved before anything is sent, because the icon asks
        // this proxy whether the offer still runs.
        Save();
        SendNotification(CreateSaleBookPriceCouponIconCommand.Name, coupon);
        SendNotification(ShowSaleBookPriceStarted);
        // The offer may have ended by the time its turn comes; the promo window checks that again.
        facade.GetAfterShowingStepsProxy().ShowInTurn(() => SendNotification(ShowSaleBookPricePromo));
        return true;
    }

    /// <summary>
    /// Does nothing once the offer is over, so a late click starts no payment.
    /// </summary>
    public void BuyCoupon()
    {
        if (IsCouponAvailableToBuy())
            SendNotification(InitializePaymentCommand.Name, GetPurchaseExecutorOrNull());
    }

    /// <summary>
    /// Null without a product. The payload carries the whole coupon as JSON, so that the payment
    /// can be completed even after another offer has taken its place.
    /// </summary>
    public PurchaseExecutor? GetPurchaseExecutorOrNull() => string.IsNullOrEmpty(coupon?.sku) ? null : new PurchaseExecutor
    {
        originalSku = coupon.sku, product = PurchasedProductType.SaleBookPriceCoupon, payload = coupon.ToJson(),
        qeltRecommendationsOfferType = OfferType.Offer, qeltRecommendationsOfferId = OfferId.SaleBookPriceCoupon,
        qeltRecommendationsOfferWindow = OfferWindow.SaleBookPricePromo,
    };

    /// <summary>Gives the coupon that was paid, even if there is another one on offer by now.</summary>
    public void SetSaleBookPriceCouponBought(PurchaseExecutor purchase)
    {
        // An empty payload falls back to the coupon on offer.
        var bought = purchase.payload.Length > 0 ? purchase.payload.FromJson<SaleBookPriceCoupon>() : coupon;
        // Parsing gives a separate copy. If it is the coupon on offer, the saved instance is used
        // instead, or Save would store that one as still unbought.
        if (coupon is { isBought: false } && bought?.broadcastId == coupon.broadcastId)
            bought = coupon;
        bought!.isBought = true;
        Save();
        Coupons.AddBoughtCoupon(bought);
    }

    /// <summary>
    /// Only sends the news. The coupon stays in the saved state, where its id keeps FindBroadcast
    /// from offering the same broadcast again.
    /// </summary>
    public void TrySetSaleBookPriceTimedOut()
    {
        if (coupon is { isBought: false } && GetTimeLeft() == TimeSpan.Zero)
            SendNotification(OnSaleBookPriceTimedOut, coupon);
    }

    /// <summary>
    /// The storage binds the coupon to the book and tells the icons and windows; this adds the save
    /// and the request to synchronize.
    /// </summary>
    public void TryActivateCouponForBook(SaleBookPriceCoupon redeemed, string bookId)
    {
        Coupons.TryActivateCouponForBook(redeemed, bookId);
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>
    /// Does nothing for a book without an active coupon or with one of another kind. The coupon is
    /// fetched before it is removed, since the notification needs it to find the right icon.
    /// </summary>
    public void SetBookFinished(string fullBookId)
    {
        if (Coupons.GetActiveCouponForBook(fullBookId) is not SaleBookPriceCoupon used)
            return;
        Coupons.RemoveActiveCoupon(fullBookId);
        Save();
        SendNotification(OnSaleBookPriceFinished, used);
    }

    protected override SaleBookPriceVO GetDefault() => new();

    private async Task Show()
    {
        // The promo window is loaded before TryActivate, so that its mediator can hear the promo
        // notification. A running offer needs it too, for a click on the icon.
        if (IsCouponAvailableToBuy() || FindBroadcast() != null)
        {
            await facade.LoadWindow("UISaleBookPricePromoWindow", UISaleBookPricePromoWindowMediator.Name);
        }
        // Runs even without an offer, since held coupons need their icons.
        TryActivate();
    }

    /// <summary>
    /// Looks at the first broadcast alone. The result is null if that one was the last offered, was
    /// had before, cannot be parsed, has no dates or is past its end; later ones are not tried.
    /// </summary>
    private (string Id, SaleBookPriceConfig Config)? FindBroadcast() =>
        facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType).FirstOrDefault() is { } message
        && message.id != coupon?.broadcastId && !Coupons.HasHad(message.id)
        && message.TryParsePayload<SaleBookPriceConfig>(out var config)
        && message.TryToGetData(out var dates) && dates.endDate > Now()
            ? (message.id, config)
            : null;

    private void ReactivatePastCoupons()
    {
        if (IsCouponAvailableToBuy())
            SendNotification(CreateSaleBookPriceCouponIconCommand.Name, coupon);
        if (proxyData.boughtCoupons.Count > 0)
        {
            // Earlier versions kept them here.
            foreach (var past in proxyData.boughtCoupons)
                Coupons.AddCoupon(past, AddCurrencyObjectId.Ignored, past.boughtDateTicks.ToUtcDate());
            // Emptied and saved after the move, so that it happens once.
            proxyData.boughtCoupons.Clear();
            Save();
        }
        // Comes after the move, so that the moved coupons are among those asked for.
        foreach (var held in Coupons.GetCouponsOfType(CouponType.SaleBookPrice))
            SendNotification(CreateSaleBookPriceCouponIconCommand.Name, held);
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
