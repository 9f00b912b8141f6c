using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;

namespace Storylamp.Game.Operator;

/// <summary>
/// All that an operator can write, and what each is read as. Records are found by their <see cref="OperatorValueAttribute"/> or
/// <see cref="BroadcastAttribute"/>; here stands what has none of its own.
/// </summary>
public static class SettingsForms
{
    public static readonly IReadOnlyDictionary<string, OperatorValue> RemoteConfig = new OperatorValue[]
    {
        new("test_ab", typeof(string), "defaultValue"),
        new("ink_chapter_dialogs", typeof(DialogsChapterABData[]), "[]"),
        new("ink_outfits_and_hairs", typeof(OutfitAndHaircutChapterABData[]), "[]"),
        new("ui_exclusive_collection_group", typeof(string[])),
        new("ui_time_restore_key", typeof(TimeSpan), "2"),
        new("promotional_events_priorities", typeof(PromotionsPriorityVO[])),
        new("first_books_config", typeof(FirstBookConfigVO), """{ "config": [], "defaultBook": "ml1" }"""),
        new("starter_pack_is_enabled", typeof(bool), "false"),
        new("hour_pass_duration", typeof(TimeSpan), "1"),
        new("day_pass_duration", typeof(TimeSpan), "24"),
        new("local_notifications_enabled", typeof(bool), "false"),
        new("server_recommendations", typeof(bool), "false"),
        new("banner_enabled", typeof(bool), "false"),
        new("calm_lobby", typeof(bool), "false"),
        new("new_players_shop_multiplier", typeof(int)),
        new("special_analytics_config", typeof(MilestonesMap), """{"diamonds":[50,75],"chapters":[1,2,3]}"""),
        new("high_priced_purchases_are_allowed", typeof(bool), "false"),
        new("didomi_enabled", typeof(bool), "true"),
        new("inters_instead_of_rewarded_enabled", typeof(bool), "true"),
    }.Concat(MarkedSettings.RemoteConfig).ToDictionary(value => value.Key);

    /// <summary>What is told to all players. An object is a payload that says nothing.</summary>
    public static readonly IReadOnlyDictionary<string, Type> Broadcasts = new Dictionary<string, Type>(MarkedSettings.Broadcasts)
    {
        ["clear_bundles_cache"] = typeof(object),
        ["exclusive_collection_event"] = typeof(ExclusiveCollectionBroadcastItemJsonModel[]),
    };

    /// <summary>What is told to each player by themselves.</summary>
    public static readonly IReadOnlyDictionary<string, Type> Messages = new Dictionary<string, Type>(MarkedSettings.Messages)
    {
        ["ad_interstitial_config"] = typeof(object),
    };
}
