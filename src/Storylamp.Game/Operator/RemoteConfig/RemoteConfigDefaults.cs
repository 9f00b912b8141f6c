/*
 * Maps remote configuration keys to default texts. Every value is a string, also a switch, a
 * number or JSON, because the typed getters of RemoteConfigControllerMediator parse it only when
 * it is read.
 */
namespace Storylamp.Game.Operator;

/// <summary>The value of every known key until the operator sets another. An empty text means off, or the reader's own default.</summary>
public static class RemoteConfigDefaults
{
    /// <summary>
    /// The texts "false", "[]" and "" are not the same to a reader. GetBoolFromRemoteConfig turns
    /// "false" into false but "" into null, without a log entry. GetObjectFromRemoteConfig parses
    /// "[]", while "" gives back the default that the caller passed. A key written twice here would
    /// not throw: the indexer lets the later line win.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, string> All = new Dictionary<string, string>
    {
        ["test_ab"] = "defaultValue",
        ["ink_chapter_dialogs"] = "[]",
        ["ink_outfits_and_hairs"] = "[]",
        ["ui_exclusive_collection_group"] = "",
        ["ui_time_restore_key"] = "2",
        ["balance_v4_ads"] = "",
        ["promotional_events_priorities"] = "",
        ["first_books_config"] = """{ "config": [], "defaultBook": "ml1" }""",
        ["starter_pack_is_enabled"] = "false",
        ["interstitial_ads"] = "",
        ["shop_v2"] = "",
        ["shop_v2_offers"] = "",
        ["hour_pass_duration"] = "1",
        ["day_pass_duration"] = "24",
        ["local_notifications_enabled"] = "false",
        ["server_recommendations"] = "false",
        ["soft_start"] = "",
        ["banner_enabled"] = "false",
        ["calm_lobby"] = "false",
        ["new_players_shop_multiplier"] = "",
        ["quick_time_ads_event"] = "",
        ["piggy_bank"] = "",
        ["special_analytics_config"] = """{"diamonds":[50,75],"chapters":[1,2,3]}""",
        ["conversion_packs_promo_config"] = "",
        ["long_term_offer"] = "",
        ["wheel_of_fortune_config"] = "",
        ["target_bundles"] = "",
        ["high_priced_purchases_are_allowed"] = "false",
        ["bind_reward"] = "",
        ["golden_pass"] = "",
        ["quorvane_cross_promo"] = "",
        ["premium_subscription"] = "",
        ["welcome_back_gift"] = "",
        ["weekly_calendar"] = "",
        ["ad_segments_config"] = "",
        ["didomi_enabled"] = "true",
        ["top_ups_config"] = "",
        ["inters_instead_of_rewarded_enabled"] = "true",
        ["web_view_bank_config"] = "",
        ["pelliwink_cross_promo"] = "",
    };
}
