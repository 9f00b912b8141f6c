/*
 * Checks how CatalogueReader merges catalogue lists and rebuilds the weekly group, on small lists
 * put together from Book and List. The tests compare books or group names with what they expect,
 * and zip groups with icons because the two lists are matched only by position.
 * PatchWeeklyUpdateGroup changes the list it is given, so those tests look at the same object
 * afterwards.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public class CatalogueTests
{
    [Fact]
    public void The_first_list_wins_and_the_others_add_what_is_new()
    {
        var first = List(Book("ml1", groups: ("#best", 1)));
        // ml1 comes again with nine chapters; the expected count stays 1, so the first list's copy
        // is kept.
        var second = List(Book("ml1", chapters: 9, groups: ("#best", 1)), Book("gem1", groups: ("#gems", 1)));
        var merged = CatalogueReader.MergeBookManifests([first, second]);
        Assert.Equal([("ml1", 1), ("gem1", 1)], merged.books.Select(book => (book.GetFullId(), book.availableChapters)));
        Assert.Equal([("#best", "best_icon"), ("#gems", "gems_icon")], merged.bookListGroups.Zip(merged.bookListIcons));
    }

    [Theory]
    [InlineData("", "x_icon")]
    [InlineData("y_icon", "x_icon", "y_icon", "surplus_icon")]
    public void Icons_stay_with_their_groups_whatever_number_a_list_names(string second, params string[] icons)
    {
        var first = List(Book("a1", groups: [("#x", 1), ("#y", 1)]));
        // Two groups get one icon or three. The missing one becomes an empty name and the surplus
        // one is dropped; otherwise z_icon would slip away from #z.
        first.bookListIcons = [.. icons];
        var merged = CatalogueReader.MergeBookManifests([first, List(Book("b1", groups: ("#z", 1)))]);
        Assert.Equal([("#x", "x_icon"), ("#y", second), ("#z", "z_icon")], merged.bookListGroups.Zip(merged.bookListIcons));
    }

    [Fact]
    public void The_weekly_group_holds_the_unfinished_books_in_their_order_and_comes_last()
    {
        var catalogue = List(
            Book("b1", isReleased: false, groups: ("#lobby_weekly_update", 7)), Book("done1", groups: ("#lobby_weekly_update", 1)),
            Book("a1", isReleased: false, groups: ("#best", 3)));
        CatalogueReader.PatchWeeklyUpdateGroup(catalogue);
        Assert.Equal(["#best", "#lobby_weekly_update"], catalogue.bookListGroups);
        Assert.Equal(["best_icon", "weekly_update_icon"], catalogue.bookListIcons);
        // The old numbers 7 and 1 are replaced: the unfinished b1 and a1 count from 0 in list
        // order, and done1 has left the group.
        Assert.Equal(["0", "", "1"], catalogue.books.Select(WeeklyOrder));
    }

    [Fact]
    public void The_weekly_group_vanishes_when_every_book_is_finished()
    {
        var catalogue = List(Book("a1", groups: ("#lobby_weekly_update", 1)));
        CatalogueReader.PatchWeeklyUpdateGroup(catalogue);
        Assert.Empty(catalogue.bookListGroups);
        Assert.Empty(catalogue.bookListIcons);
    }

    /// <summary>
    /// The order stands in orderInGroups at the index the group has in belongsToGroups.
    /// </summary>
    private static string WeeklyOrder(LocalizedBookManifest book) =>
        book.belongsToGroups.IndexOf("#lobby_weekly_update") is var index and >= 0 ? $"{book.orderInGroups[index]}" : "";
}
