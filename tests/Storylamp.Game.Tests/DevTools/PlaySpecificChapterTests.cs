/*
 * Puts a book into the state of one that has been played to its end, with a stored story state,
 * and then starts chapter 3 from the developer's panel. The progress and the manifest must both
 * name chapter 3, the old state must be gone, and the book must be asked to play exactly once.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Books;
using Storylamp.Game.DevTools;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.DevTools;

public sealed class PlaySpecificChapterTests
{
    [AvaloniaFact]
    public void A_chapter_from_the_panel_starts_clean()
    {
        using var game = new TestGame().OpenLobby(TestBooks.Book("ml1"), TestBooks.Book("a1", chapters: 4));
        var book = game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull("a1")!;
        (book.chapterProgress.hasAlreadyStarted, book.chapterProgress.hasCompleted) = (true, true);
        // Stored only so that the null further down shows that Play has removed it.
        BookProgressUtility.SetStoryStateFor(game.Facade, "a1", new StoryStateJsonDataVO(), new CurrentChapterCustomStateVO());
        game.Listen("TryPlayingBookCommand");
        new PlaySpecificChapterPanel(game.Facade).Play(book, 3);
        var stored = BookProgressUtility.GetChapterProgressFor(game.Facade, "a1")!;
        Assert.Equal((3, false), (stored.chapterNumber, stored.hasCompleted));
        Assert.Equal(3, book.chapterManifest!.chapterNumber);
        Assert.Null(BookProgressUtility.GetStoryStateFor(game.Facade, "a1"));
        Assert.Equal(["TryPlayingBookCommand"], game.Heard);
    }
}
