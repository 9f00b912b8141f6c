/*
 * Checks that mistakes in the operator's settings are reported by RecordCheck and kept away from
 * players. Most tests take the example settings, spoil a single place in a copy, run the check and
 * expect one message, with the spoiled part dropped or replaced. One theory lists typical slips by
 * hand; the others search the examples through FindExamples and the Find helpers, so a new example
 * is covered as soon as it is added. Because such loops would pass if they found nothing, they end
 * by testing how many places, or which settings, were reached.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Storylamp.Engine.Records;
using Storylamp.Game.DevTools;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class OperatorSlipsTests
{
    /// <summary>
    /// Each row names a setting, the text to replace, its replacement, a part of the expected
    /// message, and whether the setting is still used whole afterwards. In the last piggy bank row,
    /// for instance, a totalSize of 30 no longer has room for the checkpoint at 40; that is told,
    /// but the setting stays in use. False in the last column covers both a setting refused
    /// altogether and one in which a null has taken the place of the bad entry.
    /// </summary>
    [Theory]
    [InlineData("starter_pack", "1_99_dollars", "9_99_dollars", "(fullPriceSku)", false)]
    [InlineData("starter_pack", "\"diamonds\":60,\"keys\":3", "\"diamonds\":6,\"keys\":0", "the shop gives at least as much", false)]
    [InlineData("lucky_offer", "\"sku\":\"app.storylamp.4_99_dollars\"", "\"sku\":\"app.storylamp.19_99_dollars\"", "(crossedSku)", false)]
    [InlineData("lucky_offer", "\"diamonds\":120", "\"diamonds\":12", "the shop gives at least as much", false)]
    [InlineData("seasonal_offer", "\"diamondsNum\":100", "\"diamondsNum\":10", "the shop gives more for that price (sku)", false)]
    [InlineData("long_term_offer", "\"reward\":20,\"dailyReward\":5", "\"reward\":1,\"dailyReward\":1", "the shop gives more", true)]
    [InlineData("progress_offer", "4_99_dollars", "49_99_dollars", "the shop gives more", false)]
    [InlineData("shop_v2_offers", "\"diamonds\":25", "\"diamonds\":2", "the shop gives more", true)]
    [InlineData("sale_book_price", "\"discount\":30", "\"discount\":3", "the shop gives more", false)]
    [InlineData("target_bundles", "2_99_dollars", "49_99_dollars", "the shop gives more", false)]
    [InlineData("conversion_packs_promo_config", "0_99_dollars", "9_99_dollars", "the shop gives more", true)]
    [InlineData("piggy_bank", "\"totalSize\":60", "\"totalSize\":6", "the shop gives more", true)]
    [InlineData("wheel_of_fortune_config", "\"spinProductId\":\"app.storylamp.1_99", "\"spinProductId\":\"app.storylamp.19_99", "(spinProductId)", false)]
    [InlineData("halloween", "4_99_dollars", "49_99_dollars", "(couponSku)", false)]
    [InlineData("novel_festival", "\"specialOfferReward\":100", "\"specialOfferReward\":10", "(specialOfferReward)", false)]
    [InlineData("neverending_sale", "nes_0_99", "9_99", "(firstPacksPreset)", false)]
    [InlineData("neverending_sale", "\"minValueOfPaidPack\":0.4", "\"minValueOfPaidPack\":0.7", "(minValueOfPaidPack, ", false)]
    [InlineData("neverending_sale", "\"keyValue\":0.4", "\"keyValue\":-0.4", "(keyValue)", false)]
    [InlineData("neverending_sale", "\"maxBlockValueIncrease\":1.5", "\"maxBlockValueIncrease\":0", "(maxBlockValueIncrease)", true)]
    [InlineData("personalized_message", "\"action_arg\":\"50\"", "\"action_arg\":50", "action_arg: here belongs a text, in quotes", false)]
    [InlineData("premium_subscription", "0.25", "-0.25", "(value)", true)]
    [InlineData("progress_offer", "\"chaptersRequired\":9", "\"chaptersRequired\":5", "(checkpoints)", true)]
    [InlineData("top_ups_config", "https://", "", "(url)", true)]
    [InlineData("ad_banner_config", "AT", "UK", "\"UK\" (countries)", true)]
    [InlineData("target_bundles", "4_99_dollars", "1_99_dollars", "(packs)", true)]
    [InlineData("quick_time_ads_event", "\"minFrequency\":900", "\"minFrequency\":9000", "(minFrequency, ", true)]
    [InlineData("piggy_bank", "\"checkpointRewards\":[3,5]", "\"checkpointRewards\":[3]", "(checkpointRewards)", true)]
    [InlineData("novel_festival", "24.12.2026", "Christmas", "(releaseDateUtc)", true)]
    [InlineData("calendar", "Winter", "Wintre", "\"Wintre\" (name)", true)]
    [InlineData("calendar", "{\"day\":7,", "{\"day\":8,", "nothing on these days: 7 (rewards)", true)]
    [InlineData("piggy_bank", "\"checkpoints\":[20,40]", "\"checkpoints\":[40,20]", "(checkpoints)", true)]
    [InlineData("piggy_bank", "\"totalSize\":60", "\"totalSize\":30", "(checkpoints)", true)]
    [InlineData("offerwall_promo", "x2", "x-2", "(multiplier)", false)]
    [InlineData("offerwall_promo", "x2", "0x", "(multiplier)", false)]
    [InlineData("offerwall_promo", "x2", "2,5", "(multiplier)", true)]
    [InlineData("calendar", "\"amount\":1", "\"amount\":\"5,0\"", "Rewards[0].items[0].amount: this cannot be read", true)]
    [InlineData("personalized_message", "\"title\":\"A little light\",\"message\":\"Fifty diamonds for a long evening.\"", "\"title\":\" \"", "(title, message)", false)]
    [InlineData("weekly_calendar", "{\"type\":1,\"amount\":8}", "{\"type\":1,\"amount\":0}", "gifts[3]: 0 of Diamonds", false)]
    public void A_slip_in_an_example_is_told_and_hurts_nobody(string name, string right, string wrong, string told, bool isUsed)
    {
        // A name that is no remote setting gives null here, and the payload of the first broadcast
        // of that type is used instead.
        var example = SettingsExamples.RemoteConfig[name] ?? SettingsExamples.Broadcasts.First(one => $"{one["type"]}" == name)["payload"]!;
        // The form is sought among remote settings, broadcasts and messages in that order. The
        // last lookup has no fallback, so a name known nowhere fails here.
        var form = SettingsForms.RemoteConfig.GetValueOrDefault(name)?.Form
            ?? SettingsForms.Broadcasts.GetValueOrDefault(name) ?? SettingsForms.Messages[name];
        List<string> slips = [];
        // The untouched example must pass without a word first. The same list then serves the
        // spoiled text, so whatever it holds at the end comes from the slip.
        Assert.NotNull(new RecordCheck(slips.Add).CheckAll(example.ToJsonString(), name, form));
        Assert.Empty(slips);

        // Only the first one is mistyped.
        var parts = example.ToJsonString().Split(right, 2);
        // If the text to replace no longer occurs in the example, Split gives one part only and
        // parts[1] throws, so a row that has gone stale cannot pass unnoticed.
        var read = new RecordCheck(slips.Add).CheckAll(parts[0] + wrong + parts[1], name, form);
        // Of a list with a place for each group, the wrong one is empty.
        Assert.Equal(isUsed, read != null && !RecordJson.Write(read).Contains("null"));
        Assert.StartsWith(name, Assert.Single(slips));
        Assert.Contains(told, slips[0]);
    }

    /// <summary>Whoever adds a setting need not think of this.</summary>
    [Fact]
    public void Every_number_below_0_is_told_in_one_line()
    {
        // Days may count from the end, and icons stand above all others. The script of the first evening has a check of its own.
        string[] meant = ["$.day", "$.priority"];
        var told = 0;
        foreach (var (name, form, example) in FindExamples().Where(one => one.Name != "soft_start"))
        {
            // The path is cut down to its last member before the comparison: $.rewards[0].day
            // becomes $.day and is passed over, while $.checkpoints[1] stays as it is and is
            // tried.
            foreach (var place in FindNumbers(example).Select(number => number.GetPath()).Where(place => !meant.Contains("$" + place[place.LastIndexOf('.')..])).ToList())
            {
                var spoiled = example.DeepClone();
                // Nodes of the example do not belong to the copy, so the number is found again by
                // its path, which is unique within a document. A fresh copy for each place keeps
                // one wrong value from adding messages to the next.
                FindNumbers(spoiled).Single(number => number.GetPath() == place).ReplaceWith(-14);
                List<string> slips = [];
                new RecordCheck(slips.Add).CheckAll(spoiled.ToJsonString(), name, form);
                Assert.True(slips.Count == 1, $"{name}, {place}: {string.Join(" | ", slips)}");
                told++;
            }
        }
        // Guards against an empty search: with no numbers found, the loops above would check
        // nothing and still pass.
        Assert.True(told > 500, $"{told}");
    }

    /// <summary>It may be the name of goods, which players would pay and not get.</summary>
    [Fact]
    public void What_has_a_misspelt_name_in_it_is_told_in_one_line_and_not_sold()
    {
        var told = 0;
        // The one only crosses amounts out; the other leads to the shop, where the goods are the shop's own.
        foreach (var (name, form, example) in FindExamples().Where(one => one.Name is not ("shop_v2" or "personalized_message")))
        {
            // Looks at records that name a product and at all records inside them, since rewards
            // may lie deeper than the price. A record that is sold within another one would come
            // up twice, hence Distinct.
            foreach (var place in FindRecords(example).Where(IsSold).SelectMany(FindRecords).Select(record => record.GetPath()).Distinct().ToList())
            {
                var spoiled = example.DeepClone();
                // Names in JSON are case-sensitive, so this adds a stranger beside any proper
                // diamonds member and leaves that one as it was.
                FindRecords(spoiled).Single(record => record.GetPath() == place)["Diamonds"] = 80;
                List<string> slips = [];
                var read = new RecordCheck(slips.Add).CheckAll(spoiled.ToJsonString(), name, form);
                // The message must lead to the exact spot. The leading $ of the path gives way to
                // the name of the setting, so $.paymentGroups[0] in lucky_offer is told as
                // lucky_offer.paymentGroups[0].Diamonds.
                Assert.True(slips.Count == 1 && slips[0].StartsWith($"{name}{place[1..]}.Diamonds: "), $"{name}, {place}: {string.Join(" | ", slips)}");
                // Either nothing is left of the setting, or what is written back names fewer
                // products than the example did.
                Assert.True(read == null || CountProducts(RecordJson.Write(read)) < CountProducts(example.ToJsonString()), $"{name}, {place} is sold");
                told++;
            }
        }
        Assert.True(told > 30, $"{told}");
    }

    [Fact]
    public void A_language_that_the_game_does_not_have_is_told_wherever_one_is_named_and_the_others_go_on()
    {
        // An example made here joins the others. It lists two languages, so one remains when the
        // other is spoiled.
        var firstBooks = JsonNode.Parse("""{ "config": [{ "languages": ["en", "de"], "bookId": "ml1" }], "defaultBook": "ml1" }""")!;
        var told = new HashSet<string>();
        foreach (var (name, form, example) in FindExamples().Append(("first_books_config", SettingsForms.RemoteConfig["first_books_config"].Form, firstBooks)))
        {
            foreach (var place in FindLanguages(example).Select(language => language.GetPath()).ToList())
            {
                var spoiled = example.DeepClone();
                FindLanguages(spoiled).Single(language => language.GetPath() == place).ReplaceWith("em");
                List<string> slips = [];
                var read = new RecordCheck(slips.Add).CheckAll(spoiled.ToJsonString(), name, form);
                Assert.Contains("there is no language \"em\"", Assert.Single(slips));
                // Just the spoiled entry may go. The count takes in only languages that the game
                // has, so em would not be counted even if it were kept: of en and de, one must
                // remain.
                Assert.Equal(CountLanguages(example.ToJsonString()) - 1, CountLanguages(RecordJson.Write(read!)));
                told.Add(name);
            }
        }
        // The names are compared as a full list, so an example that begins to name a language has
        // to be entered here as well.
        Assert.Equal(
            ["first_books_config", "ink_chapter_dialogs", "ink_outfits_and_hairs", "novel_festival", "pelliwink_cross_promo", "quorvane_cross_promo", "soft_start"],
            told.Order());
    }

    /// <summary>Whoever adds something that is sold need not think of this, either.</summary>
    [Fact]
    public void What_costs_far_more_than_in_the_shop_is_told_in_one_line_and_not_sold()
    {
        const string Dear = "app.storylamp.99_99_dollars";
        // What a pass is worth depends on the book, and the last two lead to the shop.
        string[] others = ["book_pass", "golden_pass", "shop_v2", "personalized_message"];
        var told = 0;
        foreach (var (name, form, example) in FindExamples().Where(one => !others.Contains(one.Name)))
        {
            foreach (var place in FindRecords(example).Where(IsSold).Select(record => record.GetPath()))
            {
                var spoiled = example.DeepClone();
                var sold = FindRecords(spoiled).Single(record => record.GetPath() == place);
                // Where a record names several products, only the first one written is made
                // dearer. Products that already cost more than 20 are passed over below, as the
                // step up to this one would be much smaller for them.
                var sku = sold.First(member => $"{member.Value}".StartsWith("app.storylamp.")).Key;
                // The bank of the broadcast comes on top of a pack, and the blocks of the endless sale are made to fit their prices.
                if (sku == "paidPackSku" || (name, place) == ("piggy_bank", "$") || StoreProducts.PriceOf($"{sold[sku]}") > 20)
                    continue;
                sold[sku] = Dear;
                List<string> slips = [];
                var read = new RecordCheck(slips.Add).CheckAll(spoiled.ToJsonString(), name, form);
                Assert.True(slips.Count == 1 && slips[0].StartsWith(name), $"{name}, {place}: {string.Join(" | ", slips)}");
                // The dear product must be gone from what is read. If the example had it in
                // another place from the start, its presence proves nothing, and the single
                // message above has to suffice.
                Assert.True(read == null || !RecordJson.Write(read).Contains(Dear) || example.ToJsonString().Contains(Dear), $"{name}, {place} is sold");
                told++;
            }
        }
        Assert.True(told > 25, $"{told}");
    }

    [Fact]
    public void The_offers_that_the_game_has_without_an_operator_are_worth_their_prices()
    {
        List<string> slips = [];
        // The built-in offers are written out as JSON first, because the check reads text. They
        // thus go through the same rules as an operator's own shop_v2_offers.
        new RecordCheck(slips.Add).CheckAll(RecordJson.Write(SpecialOffersConfig.Default), "shop_v2_offers", typeof(SpecialOffersConfig));
        Assert.Empty(slips);
    }

    /// <summary>
    /// Only the record's own members count, not those of records inside it. The pattern leaves out
    /// objects, lists and nulls.
    /// </summary>
    private static bool IsSold(JsonObject record) => record.Any(member => member.Value is JsonValue value && $"{value}".StartsWith("app.storylamp."));

    /// <summary>
    /// The number of parts is one more than the number of products. Both sides of the comparison
    /// that uses it are too high by the same one, so the order between them holds.
    /// </summary>
    private static int CountProducts(string json) => json.Split("app.storylamp.").Length;

    /// <summary>
    /// Counts quoted codes anywhere in the text, whether in a list or alone; the quotes keep en
    /// from being found inside longer words.
    /// </summary>
    private static int CountLanguages(string json) => BuiltInTexts.LoadAvailableLanguages().Sum(language => json.Split($"\"{language}\"").Length - 1);

    /// <summary>
    /// The endings without their first letter match both language and a longer name such as
    /// defaultLanguage. A single value is wrapped in a list, so one language and several are
    /// handled alike.
    /// </summary>
    private static IEnumerable<JsonNode> FindLanguages(JsonNode example) =>
        from record in FindRecords(example)
        from member in record
        where member.Key.EndsWith("anguage") || member.Key.EndsWith("anguages")
        from language in member.Value is JsonArray list ? list.ToList() : [member.Value]
        select language;

    /// <summary>
    /// Goes through the tree from the top, giving each record before those inside it. Plain values
    /// and nulls end the search with an empty result.
    /// </summary>
    private static IEnumerable<JsonObject> FindRecords(JsonNode node) => node switch
    {
        JsonObject record => record.SelectMany(member => FindRecords(member.Value!)).Prepend(record),
        JsonArray list => list.SelectMany(entry => FindRecords(entry!)),
        _ => [],
    };

    /// <summary>
    /// Brings remote settings and broadcasts into one shape, each with the form it is checked
    /// against; for a broadcast that is its own form or else the one for messages. Broadcasts
    /// without a payload and examples that are plain values are left out. The copies keep a test
    /// from changing the shared examples.
    /// </summary>
    private static IEnumerable<(string Name, Type Form, JsonNode Example)> FindExamples() =>
        SettingsExamples.RemoteConfig.Select(one => (one.Key, SettingsForms.RemoteConfig[one.Key].Form, one.Value!))
            .Concat(SettingsExamples.Broadcasts.Where(one => one["payload"] != null).Select(one => (
                $"{one["type"]}", (SettingsForms.Broadcasts.GetValueOrDefault($"{one["type"]}") ?? SettingsForms.Messages[$"{one["type"]}"]), one["payload"]!)))
            .Where(one => one.Item3 is JsonObject or JsonArray).Select(one => (one.Item1, one.Item2, one.Item3.DeepClone()));

    /// <summary>
    /// Finds numbers at any depth, but not those written as text in quotes. An example must hold no
    /// JSON null, since asking one for its kind would throw.
    /// </summary>
    private static IEnumerable<JsonNode> FindNumbers(JsonNode node) => node switch
    {
        JsonObject record => record.SelectMany(member => FindNumbers(member.Value!)),
        JsonArray list => list.SelectMany(entry => FindNumbers(entry!)),
        _ => node.GetValueKind() == JsonValueKind.Number ? [node] : [],
    };

    [Fact]
    public void The_bonus_of_the_progress_offer_is_what_it_gives_more_than_the_shop() => Assert.Equal(250, OfferSamples.ProgressOffer.Bonus);
}
