/*
 * Rewinds the previewed book when OnBookResetPressed arrives. It changes the book's progress
 * record, brings the lobby and the preview in line with it, and leaves saving, the look and the
 * synchronization to ProgressReset.Finish. Without a previewed chapter, or a lobby entry for it,
 * nothing happens.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Story;

/// <summary>Puts the previewed book back to its first chapter. What was bought stays bought.</summary>
public sealed class ResetBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string OnBookResetPressed = "OnBookResetPressed";
    public const string OnBookReset = "OnBookReset";

    public override string executeOnNotification => OnBookResetPressed;

    public override void Execute(INotification notification)
    {
        var preview = facade.GetCurrentlyPreviewingBookProxy();
        if (preview.chapterManifest is not { } chapter || ProgressReset.FindBook(facade, chapter) is not { } book)
            return;
        book.chapterProgress.chapterNumber = BookProgressCurrentChapterVO.FirstChapter;
        book.chapterProgress.hasAlreadyStarted = book.chapterProgress.hasCompleted = false;
        var books = facade.GetLoadedLobbyBooksProxy();
        // Needs the rewound progress from above, and must come before the preview takes over
        // book.chapterManifest.
        books.UpdateCurrentChapterDataOfBook(book);
        preview.SetChapterManifest(book.chapterManifest);
        books.ReplaceDataForBookId(book.bookManifest, book);
        facade.GetPlayerOverallDataProxy().ResetForChapterManifest(chapter);
        ProgressReset.Finish(facade, chapter, book, OnBookReset);
    }
}
