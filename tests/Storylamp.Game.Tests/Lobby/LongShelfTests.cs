/*
 * Opens a lobby of 300 books and checks that only covers near the visible part are built, while
 * scrolling still behaves as if all were there. Scroll moves the page or one row, lets the game
 * run briefly and tells which books can be seen. Covers also contains the hidden templates, so
 * tests about what the player sees filter by IsEffectivelyVisible.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Game.Lobby;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public sealed class LongShelfTests : IDisposable
{
    private const int BooksInRow = 25;

    /// <summary>
    /// Integer division makes twelve rows of 25: b0_1 to b24_1 fall into #row0, and b275_1 to
    /// b299_1 into #row11.
    /// </summary>
    private readonly TestGame _game = new TestGame().OpenLobby(
        [.. Enumerable.Range(0, 300).Select(number => Book($"b{number}_1", groups: ($"#row{number / BooksInRow}", number)))]);

    private ScrollViewer Page => _game.Facade.GetLobbyWindowMediator().window.GetVisualDescendants().OfType<ScrollViewer>().First();

    private List<LobbyBookCoverTemplate> Covers => [.. Page.GetVisualDescendants().OfType<LobbyBookCoverTemplate>()];

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Three_hundred_books_cost_no_more_than_those_in_sight()
    {
        // The offset lies far beyond the end, and the viewer limits it to the last possible
        // position.
        Scroll(Page, new Vector(0, 1e6));
        Assert.Contains("b299_1", Scroll(RowOf("b275_1"), new Vector(1e6, 0)));
        // The upper bound is 96 templates, eight a row, against 300 if each book had its own.
        Assert.InRange(Covers.Count, 12, 12 * 8);
        Assert.InRange(Covers.Count(cover => cover.IsEffectivelyVisible), 6, 24);
    }

    [AvaloniaFact]
    public void A_row_stays_where_the_player_has_scrolled_it()
    {
        Page.Offset = new Vector(0, 1200);
        _game.RunFor(0.1);
        Scroll(RowOf("b0_1"), new Vector(3000, 0));
        Scroll(Page, new Vector(0, 1e6));
        // Going to the end takes the first row out of sight; b10_1 shows on return only if the row
        // kept its own offset.
        Assert.Contains("b10_1", Scroll(Page, new Vector(0, 1200)));
    }

    [AvaloniaFact]
    public void Every_row_in_sight_appears_however_the_player_came_there()
    {
        Scroll(Page, new Vector(0, 5500));
        Scroll(Page, new Vector(0, 2000));
        _game.RunFor(1);
        // Rows that are built below the lower edge of the page are left out, as they need not have
        // appeared yet.
        var rowsInSight = Covers.Where(cover => cover.IsEffectivelyVisible && cover.TranslatePoint(default, Page)!.Value.Y < Page.Bounds.Height);
        Assert.All(rowsInSight, cover => Assert.Equal(1, cover.FindAncestorOfType<BookListTemplate>()!.Opacity));
    }

    /// <summary>Whoever drags the page from a cover gives that the focus, which looks for another place when the cover is gone.</summary>
    [AvaloniaFact]
    public void The_page_stays_under_the_finger_when_the_cover_with_the_focus_goes_out_of_sight()
    {
        Scroll(Page, new Vector(0, 1300));
        RowOf("b50_1").GetVisualDescendants().OfType<Button>().First(button => button.IsEffectivelyVisible).Focus(NavigationMethod.Pointer);
        for (var y = 3000; y <= 5000; y += 100)
        {
            Scroll(Page, new Vector(0, y));
            // Exact equality, since a focus that moves to another cover would scroll the page to
            // it.
            Assert.Equal(y, Page.Offset.Y);
        }
    }

    /// <summary>
    /// The nearest ScrollViewer above a cover is its row, not the page. The cover must be in sight,
    /// or First throws.
    /// </summary>
    private ScrollViewer RowOf(string fullBookId) =>
        Covers.First(cover => cover.IsEffectivelyVisible && cover.manifest!.GetFullId() == fullBookId).FindAncestorOfType<ScrollViewer>()!;

    /// <summary>Scrolls there, and tells which books are shown then.</summary>
    private IEnumerable<string> Scroll(ScrollViewer viewer, Vector offset)
    {
        viewer.Offset = offset;
        _game.RunFor(0.1);
        // The filter runs only when the result is read, so read it before scrolling on.
        return Covers.Where(cover => cover.IsEffectivelyVisible).Select(cover => cover.manifest!.GetFullId());
    }
}
