/*
 * Reports the life of limited offers, passes and coupons: when they are shown, started, bought or
 * used. The constructor registers one line for each case, and proxies are asked for their state
 * only when the notification arrives, so the events show the state at that moment. Lines that need
 * the notification's type, a name worked out from the body, or a condition go through Special and
 * the Report methods. Tiers that are counted from 0 in the game are sent counted from 1.
 */
using System.Globalization;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>Offers that last for a time, passes and coupons.</summary>
internal sealed class OfferEvents : EventTable
{
    /// <summary>
    /// For purchases that are reported with the player's payment group both as it is and as it was
    /// before the transaction.
    /// </summary>
    private const TypicalParameters PaymentGroups = PaymentGroup | PaymentGroupBeforeTransaction;

    public OfferEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<Sale3xEventBuilder>(UISale3xSeptember20WindowMediator.AnalyticsOffer3xShown, "offer_3x_shown", sale => [("type", sale.SaleType), ("source", sale.OpenSource)]);
        Event(NeverendingSaleProxy.AnalyticsSaleStarted, "nes_started");
        Event(UINesButtonMediator.Clicked, "nes_icon_clicked");
        Event(UINesPromoWindowMediator.Closed, "nes_popup_closed");
        // The cost is sent as text in both cases, with a point whatever the device's culture: 1.5
        // gives "pay" and "1.5", while 0 gives "free" twice.
        Event<float>(NeverendingSaleProxy.AnalyticsSaleBuy, "nes_price_buy", PaymentGroups, price =>
            [("type", price > 0 ? "pay" : "free"), ("cost", price > 0 ? price.ToString(CultureInfo.InvariantCulture) : "free")]);
        // Needs the whole notification: the kind of ticket is in its type and the count, a boxed
        // int, in its body.
        Special(NeverendingSaleProxy.AnalyticsTicketGained, heard =>
            hub.LogEventWithMainParameters("nes_coupon_gained", None, ("type", heard.type), ("count", (int)heard.body!)));
        // The chapter is the one named by the ticket, so this works without an open chapter.
        Event<AnalyticsNesTickedUsedVO>(NeverendingSaleProxy.AnalyticsTicketUsed, "nes_coupon_used", ticket => [("type", ticket.type), .. BookAndChapter(ticket.chapterManifest)]);

        Event(BookPassProxy.ShowDayPassPromo, "daypass_started");
        Event<string>(BookPassProxy.ShowHourPassInfoWindow, "hourpass_proposed", id => [("book_name", id)]);
        Special<string>(BookPassesStorageProxy.OnPassActivated, ReportPass);
        Special<GenericCoupon>(CouponStorageProxy.CouponStorageCouponActivated, ReportRedeemed);
        Special<GenericCoupon>(CouponStorageProxy.CouponStorageCouponAdded, ReportBought);
        Event(SaleBookPriceProxy.ShowSaleBookPriceStarted, "sbp_started", () =>
            [("pg", facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup())]);

        Event(PiggyBankProxy.AnalyticsGained, "piggybank_gained");
        Event<PiggyBankProxy.RewardType>(PiggyBankProxy.AnalyticsAddProgress, "piggybank_add_progress", action => [("action", action)]);
        // A body that is not a string is sent as a null source; the purchase is still reported.
        Event<object?>(PiggyBankProxy.AnalyticsBuy, "piggybank_buy", PaymentGroups, source => [("source", source as string)]);
        // The body is itself the name of the event, so the sender decides what it is called.
        Special<string>(SeasonalOfferProxy.AnalyticsSeasonalOfferBuy, name => hub.LogEventWithMainParameters(name, PaymentGroupBeforeTransaction));
        Event<InstantOfferOpenedVO>(InstantPurchaseOfferPanelMediator.InstantOfferOpenedEvent, "instant_offer_shown", offer =>
        [
            ("source", "popup"), ("diamonds_offered_primary", offer.primaryDiamonds), ("diamonds_offered_secondary", offer.secondaryDiamonds),
            ("keys_offered", offer.primaryKeys), ("keys_offered_secondary", offer.secondaryKeys),
        ]);
        Event<string?>(UIBigPackOfferMediator.BigPackOfferOpenedEvent, "big_pack_offer_shown", source => [("source", source ?? "")]);

        Event(StarterPackProxy.OnStarterPackStarted, "starterpack_gained");
        // TotalHours runs on past a day, and the cast drops the fraction: 26.9 hours after the
        // start are sent as 26.
        Event(StarterPackProxy.OnStarterPackBought, "starterpack_buy", () =>
            [("book_name", facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId()), ("hour", (int)facade.GetStarterPackProxy().GetTimeSinceStarted().TotalHours)]);
        Event<string>(UIConversionPromoWindowMediator.ConversionPromoWindowShown, "conversion_promo_window_shown", sku => [("pack_sku", sku)]);
        // The pack is an index from 0, so currentPack 0 is sent as tier 1. It is read when the
        // notification is handled and must still point to the pack that was bought.
        Event(ConversionPromoProxy.ConversionPackBought, "Conversion_pack_buy", () =>
        [
            ("reconversion", facade.GetConversionPromoProxy().proxyData.reconversion),
            ("tier", facade.GetConversionPromoProxy().proxyData.currentPack + 1),
        ]);

        Special(LongTermOfferProxy.LongTermOfferActivated, _ => ReportLongTermOffer("Longterm_offer_activate"));
        Special(LongTermOfferProxy.LongTermOfferBought, _ => ReportLongTermOffer("Longterm_offer_buy"));
        Special(LongTermOfferProxy.LongTermOfferDailyRewardCollected, _ => ReportLongTermOffer("Longterm_offer_reward"));
        // The same notification can come from elsewhere; only the type "info_button" counts as a
        // click.
        Special(LongTermOfferProxy.ShowLongTermOfferInfo, heard =>
        {
            if (heard.type == "info_button")
                ReportLongTermOffer("Longterm_offer_clicked");
        });

        // The popup takes its tier from the proxy's active offer, the purchase below from the
        // body. Both add 1, so that the same offer has the same tier in both events.
        Event(TargetBundlesProxy.ShowPromoWindow, "Target_offer_popup", () => [("tier", facade.GetTargetBundlesProxy().proxyData.activeOffer + 1)]);
        Event<int>(TargetBundlesProxy.OfferPurchased, "Target_offer_buy", PaymentGroupBeforeTransaction, pack => [("tier", pack + 1)]);
        Event(ProgressOfferProxy.OnBought, "Progress_offer_buy");
        Event<int>(ProgressOfferProxy.OnCheckpointUnblocked, "Progress_offer_checkpoint", number => [("checkpoint_number", number)]);
        Event<int>(ProgressOfferProxy.OnCheckpointCollected, "Progress_offer_reward_gain", number => [("checkpoint_number", number)]);
        Event<AnalyticsLuckyOfferVO>(LuckyOfferProxy.LuckyOfferActivated, "Lucky_offer_activate", Lucky);
        Event<AnalyticsLuckyOfferVO>(LuckyOfferProxy.LuckyOfferBought, "Lucky_offer_buy", Lucky);
    }

    private static (string, object?)[] Lucky(AnalyticsLuckyOfferVO offer) =>
        [("cost", offer.cost), ("diamonds_reward", offer.diamonds), ("paygroup", offer.paygroup)];

    /// <summary>
    /// The body holds only the book, so the kind of pass is looked up in the storage. The pass must
    /// already be stored as active for that book when the notification is handled, since the
    /// lookup's result is used without a null check.
    /// </summary>
    private void ReportPass(string bookId)
    {
        var name = facade.GetBookPassesStorageProxy().GetActivePassOrNullForBook(bookId)!.type switch
        {
            BookPassStorageVO.Type.Hour => "hourpass_buy",
            BookPassStorageVO.Type.Day => "daypass_buy",
            BookPassStorageVO.Type.Gold => "goldpass_buy",
            _ => "",
        };
        if (name.Length == 0)
            Ovrix.LogError("Unknown pass type");
        hub.LogEventWithMainParameters(name, None, ("book_name", bookId));
    }

    /// <summary>
    /// The coupon's type picks the event name. The book is the one it was redeemed for, and the
    /// delay is the coupon's own hoursToActivate.
    /// </summary>
    private void ReportRedeemed(GenericCoupon coupon)
    {
        var name = coupon.couponType switch
        {
            CouponType.SaleBookPrice => "sbp_coupon_activate",
            CouponType.Halloween => "halloween_coupon_activate",
            _ => "",
        };
        if (name.Length == 0)
            Ovrix.LogWarning("Unknown generic coupon type");
        hub.LogEventWithMainParameters(name, None, ("book_name", coupon.redeemedForBook), ("delay", coupon.hoursToActivate));
    }

    /// <summary>
    /// Chosen by the coupon's class, not by couponType as in ReportRedeemed. A coupon of another
    /// class is passed over without a log, so a new kind needs a branch here.
    /// </summary>
    private void ReportBought(GenericCoupon coupon)
    {
        if (coupon is SaleBookPriceCoupon)
            hub.LogEventWithMainParameters("sbp_coupon_buy", PaymentGroupBeforeTransaction);
        else if (coupon is HalloweenCoupon)
            hub.LogEventWithMainParameters("halloween_coupon_buy", None, ("discount", coupon.discount));
    }

    /// <summary>Nothing is told of an offer without a price.</summary>
    private void ReportLongTermOffer(string name)
    {
        // The price is that of the sku after the multiplier, which may differ from the configured
        // one. A missing config or sku ends the test before the multiplier is asked; a sku without
        // a price ends it after. In each case no event is sent.
        if (facade.GetLongTermOfferProxy().proxyData.longTermOfferConfig?.sku is { } sku
            && StoreProducts.PriceOf(facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnNewSku(sku)) is { } price)
            hub.LogEventWithMainParameters(name, None, ("price", price));
    }
}
