/*
 * Checks the analytics log by the text of a whole chapter's events, by the events around a
 * purchase, and by the files written to the log folder. Each test builds its own headless game,
 * plays or adds entries, and then reads the log back through DescribeEvents, Host.Events.Recent or
 * log.Path. Order matters in the first two tests, because they compare whole sequences of events.
 */
using System.Text.Json;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Tests.Story.Probe;
using Storylamp.Game.Tests.Story.Silent;

namespace Storylamp.Game.Tests.Analytics;

public sealed class EventLogTests
{
    [AvaloniaFact]
    public void A_chapter_can_be_read_in_the_log()
    {
        using var reader = new StoryReader(publish: game => ProbeBook.Publish(game));
        // Comes before Open because the expected text already begins with the marker for loading
        // the chapter.
        reader.Game.WithAnalytics();
        reader.SetWallet(diamonds: 100, keys: 1);
        reader.Open(ProbeBook.Id).GoTo("premium_choice").ReadToEnd();
        // The choice c_dear is taken twice but diamonds_spent appears once: 15 diamonds go on the
        // first round and nothing on the second. Order and repeated entries are part of the
        // comparison.
        Assert.Equal(
            """
            marker_start, name: chapter_loading, chapter_id: probe1
            chapter_loaded, book_Name: probe1, chapter_Number: 1, app_opened_from_push: False
            marker_finish, name: chapter_loading, bytes_per_second: 0, downloaded_bytes: 0
            choice_displayed, book_Name: probe1, chapter_Number: 1, choices: c_dear, 
            diamonds_spent, spent_On_Type: choice, spent_On_Id: c_dear, cost: 15, cost_Purchase_Diamonds: 0, cost_Free_Diamonds: 15, book_Name: probe1, chapter_Number: 1
            choice_chosen, book_Name: probe1, chapter_Number: 1, type: dialogue, source: interactive, price_Tier_Number: 1, spent_on_id: c_dear
            choice_displayed, book_Name: probe1, chapter_Number: 1, choices: c_dear, c_cheap
            choice_chosen, book_Name: probe1, chapter_Number: 1, type: dialogue, source: interactive, price_Tier_Number: 1, spent_on_id: c_dear
            diamonds_get, source: end_chapter, amount: 2
            total_chapters_read_milestone1, Chapters: 1
            total_chapters_read_milestone1, Chapters: 1
            chapter_finished_1
            chapter_finished_1
            chapter_finished, book_Name: probe1, chapter_Number: 1
            """,
            reader.Game.DescribeEvents(),
            ignoreLineEndingDifferences: true);
    }

    [AvaloniaFact]
    public void The_first_purchase_is_told_from_all_later_ones()
    {
        using var game = new TestGame().StartInLobby();
        Buy();
        // Single throws unless exactly one entry has this name, so it also proves that the event
        // is sent once.
        var first = game.Host.Events.Recent.Single(entry => entry.name == "first_purchase_bought").parameters;
        Assert.Equal(("Empty_fish", "9.99", 9L), (first["purchase_Level"], first["price"], first["value"]));
        // Without clearing, first_purchase_bought from the first round would still be found in the
        // second.
        game.Host.Events.Clear();
        Buy();
        Assert.Equal(
            ["purchase", "revenue_gained", "purchase_monetization", "IAPTransaction", "diamonds_get"],
            game.Host.Events.Recent.Select(entry => entry.name).Where(name => name is not ("store_item_clicked" or "button_click" or "first_launch_progress")));

        void Buy()
        {
            game.Facade.SendNotification(
                Game.Economy.InitializePaymentCommand.Name,
                game.Facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull("app.storylamp.120_diamonds", canUseMultiplier: false));
            game.RunFor(0.5);
            game.Screen.Tap("simulated_store/buy");
            game.RunFor(4);
            game.Screen.Tap("purchase_result/collect");
            game.RunFor(4);
        }
    }

    [Fact]
    public void The_file_holds_an_object_a_line_and_stays_small()
    {
        using var game = new TestGame();
        var log = game.Host.Events;
        // Each text has 500,000 characters but takes 1,000,000 bytes in UTF-8. NaN and null are
        // added because JSON has no number for NaN.
        for (var i = 0; i < 12; i++)
            log.Add("analytics", "big", [new("text", new string('ü', 500_000)), new("number", double.NaN), new("nothing", null)]);
        // Each line is parsed alone, so an entry that was cut off or spread over two lines would
        // throw here.
        Assert.All(File.ReadLines(log.Path), line => Assert.Equal("big", JsonDocument.Parse(line).RootElement.GetProperty("name").GetString()));
        // Sums up the whole folder, not just log.Path. The lower bound catches a log that stays
        // small by dropping nearly everything.
        Assert.InRange(Directory.GetFiles(game.Host.LogFolder).Sum(file => new FileInfo(file).Length), 5_000_000, 13_000_000);
    }
}
