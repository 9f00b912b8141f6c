/*
 * Checks what is kept of a book between sessions: the player's variables and looks, purchases, and
 * the progress in a chapter. Most tests change a proxy or call BookProgressUtility on a bare
 * TestGame, without playing a story. Where saving matters, the data is loaded again before it is
 * compared, so that the values come from storage and not from memory.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story;

public class BookProgressTests
{
    private static readonly ChapterManifest Chapter = new() { bookId = "ml", bookInSeries = 1 };

    [Fact]
    public void Story_variables_are_saved_without_the_looks_and_come_back_with_them()
    {
        using var game = new TestGame();
        var player = new PlayerOverallDataProxy(game.Facade);
        player.SetCustomVariable("player_name", "007");
        player.SetOutfit("of2_knit");
        player.Save(Chapter);

        player.InitializeForChapter(Chapter);
        // The outfit is missing from the list of names yet present in the mapping below, so
        // loading has to put it back from the saved looks.
        Assert.Equal(["player_name"], player.playerData.customVariableNames);
        Assert.Equal("007", player.playerData.customVariablesMapping["player_name"]);
        Assert.Equal("of2_knit", player.playerData.customVariablesMapping["outfit"]);
    }

    [Fact]
    public void A_purchase_is_on_disk_at_once_and_only_once()
    {
        using var game = new TestGame();
        var premium = new PremiumContentSaveDataProxy(game.Facade);
        premium.InitializeForBook("ml1");
        premium.AddBoughtPremiumChoice("c1_row");
        // The same id is added twice on purpose; the list must hold it once.
        premium.AddBoughtPremiumChoice("c1_row");
        premium.AddBoughtAudioCall(2, "jonah_call");

        // Nothing was saved explicitly, so loading again would lose the purchases if adding them
        // did not write them.
        premium.InitializeForBook("ml1");
        Assert.Equal(["c1_row"], premium.premiumData.boughtPremiumChoices);
        // The chapter number becomes part of the stored id: 2 and jonah_call give ch2_jonah_call.
        Assert.Equal(["ch2_jonah_call"], premium.premiumData.boughtAudioCalls);
        premium.InitializeForBook("ml2");
        Assert.False(premium.HasPremiumChoicesBought);
    }

    [Fact]
    public void Seen_outfits_stand_in_the_order_of_their_numbers()
    {
        using var game = new TestGame();
        var player = new PlayerOverallDataProxy(game.Facade);
        player.AddSeenOutfitIds(["of10_gala", "of2_knit", "of1_ferry"]);
        player.AddSeenOutfitIds(["of3_shirt", "of2_knit"]);
        // Sorted as text, of10_gala would come before of2_knit. The of2_knit that was added twice
        // stands here once.
        Assert.Equal(["of1_ferry", "of2_knit", "of3_shirt", "of10_gala"], player.GetSeenOutfitIds());
    }

    [Fact]
    public void Looks_that_were_renamed_are_followed()
    {
        using var game = new TestGame();
        var player = new PlayerOverallDataProxy(game.Facade);
        player.SetOutfit("of1_coat");
        player.AddSeenOutfitIds(["of1_coat"]);
        // The old id is written with capitals here and without them in the saved data, so the
        // match must ignore case.
        player.ReplaceOutfitsId([new ReplaceIdMapping { oldValue = "OF1_coat", newValue = "of1_ferry" }]);
        Assert.Equal(["of1_ferry"], player.GetSeenOutfitIds());
        Assert.Equal("of1_ferry", player.playerData.outfit);
    }

    [Fact]
    public void The_moment_of_the_last_opening_survives_to_the_tick()
    {
        using var game = new TestGame();
        // Seven ticks are 700 nanoseconds, which a format with milliseconds or microseconds would
        // lose.
        var opened = game.Clock.GetUtcNow().UtcDateTime.AddTicks(7);
        BookProgressUtility.SetChapterProgressFor(game.Facade, "ml1", new BookProgressCurrentChapterVO { lastOpened = opened });
        Assert.Equal(opened, BookProgressUtility.GetChapterProgressFor(game.Facade, "ml1")!.lastOpened);
    }

    [Fact]
    public void A_book_id_cannot_lead_out_of_its_folder()
    {
        using var game = new TestGame();
        Assert.Throws<ArgumentException>(() => BookProgressUtility.GetChapterProgressFor(game.Facade, "../preferences"));
    }
}
