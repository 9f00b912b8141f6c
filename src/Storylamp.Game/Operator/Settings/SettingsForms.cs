using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Messages;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using Storylamp.Game.Startup;
using Storylamp.Game.Story;

namespace Storylamp.Game.Operator;

/// <summary>All that an operator can write, and what each is read as: its record, a switch, a number, or the hours of a time.</summary>
public static class SettingsForms
{
    public static readonly IReadOnlyDictionary<string, Type> RemoteConfig = new Dictionary<string, Type>
    {
        ["test_ab"] = typeof(string),
        ["ink_chapter_dialogs"] = typeof(DialogsChapterABData[]),
        ["ink_outfits_and_hairs"] = typeof(OutfitAndHaircutChapterABData[]),
        ["ui_exclusive_collection_group"] = typeof(string[]),
        ["ui_time_restore_key"] = typeof(TimeSpan),
        ["balance_v4_ads"] = typeof(AdsConfigAbTest.Config),
        ["promotional_events_priorities"] = typeof(PromotionsPriorityVO[]),
        ["first_books_config"] = typeof(FirstBookConfigVO),
        ["starter_pack_is_enabled"] = typeof(bool),
        ["interstitial_ads"] = typeof(InterstitialAbTest.Config),
        ["shop_v2"] = typeof(ShopV2AbTest.Config),
        ["shop_v2_offers"] = typeof(SpecialOffersConfig),
        ["hour_pass_duration"] = typeof(TimeSpan),
        ["day_pass_duration"] = typeof(TimeSpan),
        ["local_notifications_enabled"] = typeof(bool),
        ["server_recommendations"] = typeof(bool),
        ["soft_start"] = typeof(SoftStartConfig),
        ["banner_enabled"] = typeof(bool),
        ["calm_lobby"] = typeof(bool),
        ["new_players_shop_multiplier"] = typeof(int),
        ["quick_time_ads_event"] = typeof(QuickTimeAdsEventProxy.Config),
        ["piggy_bank"] = typeof(PiggyBankAbTest.AbTestConfig),
        ["special_analytics_config"] = typeof(MilestonesMap),
        ["conversion_packs_promo_config"] = typeof(ConversionPromoConfig),
        ["long_term_offer"] = typeof(LongTermOfferAbTest.Config),
        ["wheel_of_fortune_config"] = typeof(WofConfig),
        ["target_bundles"] = typeof(TargetBundlesConfig),
        ["high_priced_purchases_are_allowed"] = typeof(bool),
        ["bind_reward"] = typeof(BindRewardConfig),
        ["golden_pass"] = typeof(GoldenPassConfig),
        ["quorvane_cross_promo"] = typeof(CrossPromoConfigVO),
        ["premium_subscription"] = typeof(PremiumSubscriptionConfig),
        ["welcome_back_gift"] = typeof(WelcomeBackGiftProxy.Config),
        ["weekly_calendar"] = typeof(WeeklyCalendarProxy.Config),
        ["ad_segments_config"] = typeof(AdSegmentsConfig),
        ["didomi_enabled"] = typeof(bool),
        ["top_ups_config"] = typeof(TopUpsConfig),
        ["inters_instead_of_rewarded_enabled"] = typeof(bool),
        ["web_view_bank_config"] = typeof(WebViewBankConfig),
        ["pelliwink_cross_promo"] = typeof(CrossPromoConfigVO),
    };

    /// <summary>What is told to all players. An object is a payload that says nothing.</summary>
    public static readonly IReadOnlyDictionary<string, Type> Broadcasts = new Dictionary<string, Type>
    {
        ["ads_config"] = typeof(AdsConfig),
        ["book_pass"] = typeof(BookPassConfig),
        ["calendar"] = typeof(CalendarConfig),
        ["clear_bundles_cache"] = typeof(object),
        ["exclusive_collection_event"] = typeof(ExclusiveCollectionBroadcastItemJsonModel[]),
        ["force_update"] = typeof(ForceGameUpdateBroadcastHandler.Payload),
        ["halloween"] = typeof(HalloweenConfigVO),
        ["instant_ads_offer_config"] = typeof(InstantAdsOfferConfigVO),
        ["neverending_sale"] = typeof(NeverendingSaleConfigVO),
        ["novel_festival"] = typeof(NovelFestivalConfig),
        ["offerwall_promo"] = typeof(OfferwallPromoBroadcastDTO),
        ["payment_groups_config"] = typeof(PaymentGroupsConfigVO),
        ["piggy_bank"] = typeof(PiggyBankConfigVO),
        ["progress_offer"] = typeof(ProgressOfferProxy.Config),
        ["sale_3x_offer"] = typeof(Sale3xBroadcastDTO),
        ["starter_pack"] = typeof(StarterPackConfig),
    };

    /// <summary>What is told to each player by themselves.</summary>
    public static readonly IReadOnlyDictionary<string, Type> Messages = new Dictionary<string, Type>
    {
        ["ad_banner_config"] = typeof(InitializeAdBannerCommand.Config),
        ["ad_interstitial_config"] = typeof(object),
        ["easter"] = typeof(EasterConfig),
        ["lucky_offer"] = typeof(LuckyOfferProxy.Config),
        ["personalized_message"] = typeof(BackendDtoMessageBroadcast),
        ["purchase_amount_multiplier"] = typeof(PurchaseMultiplierVO),
        ["sale_book_price"] = typeof(SaleBookPriceConfig),
        ["seasonal_offer"] = typeof(SeasonalOfferConfigVO),
    };
}
