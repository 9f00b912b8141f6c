/*
 * Launches games with settings that an operator might write and checks which mistakes are put into
 * the log. Each test hands its settings to a TestGame, and ReadSlips then runs the game to the
 * lobby and picks out the lines that report on settings. Correct settings must give an empty list,
 * and a wrong one must give just the expected lines, so a needless report fails a test as surely
 * as a missing one.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.DevTools;

public sealed class SettingsCheckTests
{
    /// <summary>An offer that the store can sell.</summary>
    private const string Offer = """ "sku": "app.storylamp.2_99_dollars", "minChaptersPlayed": 10, "maxPayment": 3, "days": 14, "reward": 20, "dailyReward": 5 """;

    /// <summary>Half the price of what is crossed out.</summary>
    private const string Lucky = """ "sku": "app.storylamp.4_99_dollars", "crossedSku": "app.storylamp.9_99_dollars", "minutesOfActivity": 30, "diamonds": 120 """;

    /// <summary>
    /// A complete gift. The row on weekly_calendar repeats it five times before an empty one, which
    /// is therefore reported as gifts[5], counted from zero.
    /// </summary>
    private const string Gift = """{ "type": 1, "amount": 5 }""";

    [AvaloniaFact]
    public void The_examples_of_the_settings_file_have_no_mistakes()
    {
        // The settings file has comments and may have trailing commas, which the parser refuses by
        // default. ToJsonString below writes the tree back as plain JSON.
        var settings = JsonNode.Parse(SettingsExamples.Text, documentOptions: new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true })!;
        // A message opens a window at the start that has to be closed, and ReadSlips taps nothing
        // on its way to the lobby.
        settings["configuration"]!.AsObject().Remove("message");
        settings["faults"]!.AsArray().Clear();
        // The interpolation turns the node into text, so that it can be compared with a plain
        // string, and a missing type becomes empty text instead of an exception.
        settings["broadcasts"]!.AsArray().RemoveAll(broadcast => $"{broadcast!["type"]}" == "force_update");
        using var game = new TestGame().LaunchAgain(settings: settings.ToJsonString());
        Assert.Empty(ReadSlips(game));
    }

    /// <summary>
    /// Each row gives a section, its content and a part of the line that must be told. Several rows
    /// are valid JSON whose numbers make no sense: 120 hours are 5 days, 4320 hours are 180 days, a
    /// bonus of 100 is told as 10000% because it is a factor, and 21600 hours are 900 days. Others
    /// contradict themselves, such as an hour pass for 4.99 beside a day pass for 1.99, or 95
    /// percent off where the two prices differ by about half.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("remoteConfig", $$"""{ "long_term_ofer": { "configs": [] } }""", "long_term_ofer: ")]
    [InlineData("remoteConfig", $$"""{ "long_term_offer": { "configs": [{ {{Offer}}, "maxBonuss": 5 }] } }""", "long_term_offer.configs[0].maxBonuss: ")]
    [InlineData("remoteConfig", """{ "wheel_of_fortune_config": {} }""", "wheel_of_fortune_config: ")]
    [InlineData("remoteConfig", """{ "day_pass_duration": "a day" }""", "day_pass_duration: ")]
    [InlineData("remoteConfig", """{ "new_players_shop_multiplier": 200 }""", "new_players_shop_multiplier: ")]
    [InlineData("remoteConfig", """{ "hour_pass_duration": 0.001 }""", "hour_pass_duration: ")]
    [InlineData("remoteConfig", """{ "ui_time_restore_key": 120 }""", "ui_time_restore_key: these are hours, and 120 of them are 5 days")]
    [InlineData("remoteConfig", """{ "target_bundles": { "packs": [{ "sku": "app.storylamp.2_99_dollars", "maxPaygroup": 1, "diamondsNum": 45, "keysNum": 2, "durationHours": 72, "cooldownHours": 4320 }] } }""", "180 days (cooldownHours)")]
    [InlineData("remoteConfig", """{ "quick_time_ads_event": { "keysRandom": { "threshold": 1, "chanceBeforeThreshold": 50, "chanceAfterThreshold": 0.3 } } }""", "(chanceBeforeThreshold)")]
    [InlineData("remoteConfig", """{ "conversion_packs_promo_config": { "packs": [{ "sku": "app.storylamp.0_99_dollars", "bonus": 100, "durationHrs": 24, "contents": [{ "type": 0, "amount": 15 }] }] } }""", "10000%")]
    [InlineData("messages", """[{ "type": "easter", "id": "1", "payload": { "checkpoints": [5], "checkpointRewards": [{ "rewards": [{ "type": 0, "amount": 5 }] }], "visibleSeconds": 12, "adProbability": 25 } }]""", "(adProbability)")]
    [InlineData("remoteConfig", """{ "pelliwink_cross_promo": { "storeLink": "pelliwink.example", "languages": ["en"] } }""", "(storeLink)")]
    [InlineData("remoteConfig", """{ "top_ups_config": { "enabled": true, "isProfileButtonEnabled": true, "url": "http://shop.example" } }""", "(url)")]
    [InlineData("remoteConfig", """{ "golden_pass": { "goldenPassSkuShortBook": "app.storylamp.23_99_dollars", "goldenPassSkuLongBook": "app.storylamp.11_99_dollars" } }""", "(goldenPassSkuShortBook)")]
    [InlineData("broadcasts", """[{ "type": "book_pass", "id": "1", "payload": { "hourPass": { "sku": "app.storylamp.4_99_dollars" }, "dayPass": { "sku": "app.storylamp.1_99_dollars" } } }]""", "(hourPass)")]
    [InlineData("messages", """[{ "type": "personalized_message", "id": "1", "payload": { "title": "Good evening", "message": "{0} diamonds.", "button_name": "#button_ok" } }]""", "\"{0}\"")]
    [InlineData("messages", """[{ "type": "personalized_message", "id": "1", "payload": { "title": "Good evening", "message": "It is #no_text.", "button_name": "#button_ok" } }]""", "\"#no_text\"")]
    [InlineData("messages", $$"""[{ "type": "lucky_offer", "id": "1", "payload": { "paymentGroups": [{ {{Lucky}}, "discountPercent": 95 }] } }]""", "(discountPercent)")]
    [InlineData("messages", """[{ "type": "personalized_message", "id": "1", "payload": { "title": "", "action_name": "add_keys", "action_arg": "5" } }]""", "(title, message)")]
    [InlineData("messages", $$"""[{ "type": "lucky_offer", "id": "1", "payload": { "paymentGroups": [{ {{Lucky}}, "discountPercent": 50, "Keys": 3 }] } }]""", "lucky_offer \"1\".paymentGroups[0].Keys: ")]
    [InlineData("broadcasts", """[{ "type": "haloween", "id": "1" }]""", "haloween \"1\": ")]
    [InlineData("broadcasts", """[{ "type": "lucky_offer", "id": "1", "payload": {} }]""", "lucky_offer \"1\": ")]
    [InlineData("messages", """[{ "type": "seasonal_offer", "id": "1", "payload": { "seasonType": "ChristmasOffer" } }]""", "seasonal_offer \"1\": ")]
    [InlineData("messages", """[{ "type": "lucky_offer", "id": "1", "payload": { "paymentGroups": [] } }]""", "(paymentGroups)")]
    [InlineData("messages", """[{ "type": "sale_book_price", "id": "1", "payload": { "durationHours": 24, "couponsByPaymentGroup": [] } }]""", "(couponsByPaymentGroup)")]
    [InlineData("messages", """[{ "type": "sale_book_price", "id": "1", "payload": { "durationHours": 21600, "couponsByPaymentGroup": [{ "sku": "app.storylamp.1_99_dollars", "discount": 30 }] } }]""", "(durationHours)")]
    [InlineData("broadcasts", """[{ "type": "exclusive_collection_event", "id": "1", "payload": [] }]""", "there is nothing in it")]
    [InlineData("broadcasts", """[{ "type": "starter_pack", "id": "1", "payload": { "sku": "app.storylamp.2_99_dollars", "diamonds": 40 } }]""", "starter_pack_is_enabled")]
    [InlineData("broadcasts", """[{ "type": "offerwall_promo", "id": "1", "payload": { "multiplier": "x-2" } }]""", "(multiplier)")]
    [InlineData("remoteConfig", """{ "new_players_shop_multiplier": 0 }, "messages": [{ "type": "purchase_amount_multiplier", "id": "1", "payload": {} }]""", "0 times")]
    [InlineData("remoteConfig", """{ "new_players_shop_multiplier": "two" }, "messages": [{ "type": "purchase_amount_multiplier", "id": "1", "payload": {} }]""", "new_players_shop_multiplier: ")]
    [InlineData("remoteConfig", $$"""{ "weekly_calendar": { "exclusive": "ml9", "rewardForUnsupportedLocales": 30, "gifts": [{{Gift}}, {{Gift}}, {{Gift}}, {{Gift}}, {{Gift}}, {}] } }""", "weekly_calendar.gifts[5]: ")]
    public void The_operator_is_told_of_a_mistake_that_this_player_would_never_meet(string section, string slip, string told)
    {
        // The slip is pasted in as raw text behind the section's name. A row can therefore close
        // its own section and open another, as those do that need both remoteConfig and messages
        // to show the mistake.
        using var game = new TestGame().LaunchAgain(settings: $$"""{ "{{section}}": {{slip}} }""");
        // Assert.Single fails on none and on more than one, so each mistake has to be told exactly
        // once. It returns that line, in which the expected part is then looked for.
        Assert.Contains(told, Assert.Single(ReadSlips(game)));
    }

    /// <summary>
    /// Long spans are reported elsewhere, as 21600 hours are for sale_book_price, but ten years
    /// count as intended. Both forms are tried: 3650 days, and 87600 hours, which are 87600 / 24 =
    /// 3650 days as well.
    /// </summary>
    [AvaloniaFact]
    public void Whoever_means_for_ever_may_write_ten_years()
    {
        using var game = new TestGame().LaunchAgain(settings: """
            {
              "remoteConfig": { "starter_pack_is_enabled": true },
              "broadcasts": [
                { "type": "payment_groups_config", "id": "1", "payload": { "updatePeriodDays": 3650, "paymentGroups": [0, 1.99] } },
                { "type": "starter_pack", "id": "2", "payload": { "maxHoursAfterRegistration": 87600, "diamonds": 60, "keys": 3, "sku": "app.storylamp.1_99_dollars" } }
              ]
            }
            """);
        Assert.Empty(ReadSlips(game));
    }

    [AvaloniaTheory]
    [InlineData("Back in ${hours} hours.", "\"${hours}\"")]
    [InlineData("#no_text", "\"#no_text\"")]
    public void The_operator_is_told_of_a_mistake_in_what_everybody_reads_at_the_start(string message, string told)
    {
        // Only the inner text comes from the row. Placeholders like ${hours} and names like
        // #no_text reach the game as they are written.
        using var game = new TestGame().LaunchAgain(settings: $$"""{ "configuration": { "message": { "type": "info", "message": "{{message}}" } } }""");
        // The message stands in the way of the lobby, so it has to be closed before ReadSlips can
        // run the game there. The button may exist before it can be tapped, hence the wait for
        // TappableButtons.
        game.RunUntil(() => game.Screen.TappableButtons.Any(button => button.Name == "message/close"));
        game.RunFor(1);
        game.Screen.Tap("message/close");
        Assert.Contains(told, Assert.Single(ReadSlips(game)));
    }

    [AvaloniaFact]
    public void The_operator_is_told_of_an_icon_that_does_not_exist_and_every_offers_icon_can_be_named()
    {
        using var game = new TestGame().LaunchAgain(settings: """
            { "remoteConfig": { "promotional_events_priorities": [{ "priority": -1, "promotions": ["UINesButtonMediator", "UINesButton"] }] } }
            """);
        // The list names a right icon first and a wrong one second. Comparing the whole list shows
        // that only the wrong one is reported, and only once.
        Assert.Equal(["Error [Settings] promotional_events_priorities: there is no icon \"UINesButton\""], ReadSlips(game));
        // Collects the Name of every concrete offer button by reflection, so that a new button is
        // checked without being added here. Types without a public Name of their own give null,
        // and OfType drops them.
        var names = typeof(OfferButtonMediator).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(OfferButtonMediator)))
            .Select(type => type.GetField("Name")?.GetValue(null)).OfType<string>().ToList();
        // Sale3xButtonPanelMediator is left out, so nothing is demanded of its name. For any other
        // name the failure message is the name itself.
        Assert.All(names.Except([Sale3xButtonPanelMediator.Name]), name => Assert.True(PromotionsPriorityVO.IsIcon(name), name));
        // Assert.All passes on an empty list. This makes the test fail if the reflection above no
        // longer finds the buttons.
        Assert.True(names.Count > 8);
    }

    [AvaloniaFact]
    public void The_operator_is_told_of_a_book_that_does_not_exist()
    {
        // Right and wrong books are mixed on purpose. The book ml95 is missing from the expected
        // lines because it is meant for "de", and this player is told only about books in the
        // player's own language. The book ml1 exists, but still causes a line in the event, where
        // it has no lower price.
        const string Settings = """
            {
              "remoteConfig": {
                "first_books_config": { "config": [{ "languages": ["en"], "bookId": "ml94" }, { "languages": ["de"], "bookId": "ml95" }], "defaultBook": "ml1" },
                "ui_exclusive_collection_group": ["ml9", "ml91"], "server_recommendations": true,
                "soft_start": {
                  "softStartSteps": [{ "type": 7 }], "softStartLanguages": ["en"], "softStartLanguageOverrides": [],
                  "softStartPlayersChoiceGenre": 1, "softStartFirstBooks": ["orchard1", "ml1", "velvet1"] } },
              "broadcasts": [{ "type": "exclusive_collection_event", "id": "1", "payload": [{ "book": "ml92" }, { "book": "ml1" }] }],
              "recommendedBooks": ["ml1", "ml93"]
            }
            """;
        using var game = new TestGame();
        // The agreement is accepted on the simulated platform before the launch, and without
        // advertising.
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        game.LaunchWithCatalogue(Settings);
        // The lines are compared in order, missing books first. The last one counts only books
        // that exist: of ml1 and ml93 just ml1 remains, which is 1 where 4 are needed.
        Assert.Equal(
            [
                "Error [Settings] first_books_config: there is no book \"ml94\" in this language",
                "Error [Settings] ui_exclusive_collection_group: there is no book \"ml91\" in this language",
                "Error [Settings] exclusive_collection_event: there is no book \"ml92\" in this language",
                "Error [Settings] recommendedBooks: there is no book \"ml93\" in this language",
                "Error [Settings] exclusive_collection_event: \"ml1\" has no lower price, and costs what it always does",
                "Error [Settings] recommendedBooks: players see them from 4 books on, not 1",
            ], ReadSlips(game));
    }

    /// <summary>
    /// Runs the game to the lobby and five seconds on, so that checks which come after loading have
    /// reported too. Only errors from the remote config, the broadcasts and the settings are
    /// returned; other lines in the log do not count here.
    /// </summary>
    private static List<string> ReadSlips(TestGame game)
    {
        game.RunToLobby().RunFor(5);
        // The lock keeps the list still while it is searched. FindAll returns a new list, which
        // the caller can read without the lock.
        lock (game.Log)
            return game.Log.FindAll(line => line.StartsWith("Error [Remote config]") || line.StartsWith("Error [Broadcasts]") || line.StartsWith("Error [Settings]"));
    }
}
