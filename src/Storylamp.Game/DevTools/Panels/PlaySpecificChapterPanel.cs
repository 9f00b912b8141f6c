/*
 * Lists a button for each available chapter of the previewed book and starts the chosen one from
 * its beginning. Presence.Watch is given Refresh, which rebuilds the buttons; Play rewrites the
 * book's progress before it sends the command to play it.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.DevTools;

/// <summary>Plays any chapter of the book whose preview is open, from its beginning.</summary>
public sealed class PlaySpecificChapterPanel : DebugPanel
{
    public PlaySpecificChapterPanel(IFacade facade)
        : base("Play a chapter", facade)
    {
        AddText(() => previewed?.GetFullId() ?? "Open a book's preview first.");
        Presence.Watch(this, Refresh, () => { });
    }

    private ChapterManifest? previewed => facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest;

    private void Refresh()
    {
        // Child 0 is the text from the constructor and stays; the buttons behind it go, so that
        // those of an earlier book do not remain.
        Children.RemoveRange(1, Children.Count - 1);
        if (previewed is not { } chapter
            || facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId()) is not { } book)
            return;
        // Chapters count from 1: with 3 available, the buttons are 1, 2 and 3.
        AddButtons([.. Enumerable.Range(1, book.bookManifest.availableChapters)
            .Select(number => ($"Chapter {number}", InGame(() => Play(book, number))))]);
    }

    public void Play(LobbyBookDataVO book, int number)
    {
        var id = book.GetFullId();
        // Leaves before the first change, so a chapter without a manifest keeps the progress as it
        // was.
        if (facade.GetLoadedBookChaptersManifestsProxy().GetForBookAndChapterNumber(id, number) is not { } chapter)
            return;
        CurrentlyPreviewingBookProxy.Note(chapter, facade);
        BookProgressUtility.DeleteStoryStateFor(facade, id);
        book.chapterProgress.hasAlreadyStarted = false;
        book.chapterProgress.hasCompleted = false;
        book.chapterProgress.chapterNumber = number;
        var books = facade.GetLoadedLobbyBooksProxy();
        books.UpdateCurrentChapterDataOfBook(book);
        books.ReplaceDataForBookId(book.bookManifest, book);
        // The loaded books already have this progress; it is set here for the player too, before
        // the command that plays the book by its id.
        BookProgressUtility.SetChapterProgressFor(facade, id, book.chapterProgress);
        facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = id });
    }
}
