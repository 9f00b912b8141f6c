/*
 * Restarts the current chapter of the previewed book when OnChapterResetPressed arrives. The
 * chapter number stays; only the flags change before ProgressReset.Finish saves the rest.
 */
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Story;

/// <summary>Puts the previewed book back to the beginning of its current chapter.</summary>
public sealed class ResetChapterCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string OnChapterResetPressed = "OnChapterResetPressed";
    public const string OnChapterReset = "OnChapterReset";

    public override string executeOnNotification => OnChapterResetPressed;

    public override void Execute(INotification notification)
    {
        if (facade.GetCurrentlyPreviewingBookProxy().chapterManifest is not { } chapter
            || ProgressReset.FindBook(facade, chapter) is not { } book)
            return;
        // Has to be asked before the flag is cleared below. A completed book still carries the
        // number of its last chapter, so that is the one to reopen.
        if (book.chapterProgress.hasCompleted)
            facade.GetPlayerOverallDataProxy().ReopenLastChapter(chapter);
        book.chapterProgress.hasAlreadyStarted = book.chapterProgress.hasCompleted = false;
        facade.GetLoadedLobbyBooksProxy().ReplaceDataForBookId(book.bookManifest, book);
        ProgressReset.Finish(facade, chapter, book, OnChapterReset);
    }
}
