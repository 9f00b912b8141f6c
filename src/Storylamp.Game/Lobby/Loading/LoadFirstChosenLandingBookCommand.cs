/*
 * Chooses the book a new player begins with and starts its chapter. Execute takes the id from the
 * body, or a default one, and FindBook resolves it to a record with a chapter manifest. The book's
 * place is then marked as started and saved before the notification to load the chapter goes out.
 * Without any such book the lobby is shown instead. The records of the lobby's books must have
 * been loaded before.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Story;

namespace Storylamp.Game.Lobby;

/// <summary>Brings a new player straight into the first chapter of a book; the full id is the body.</summary>
public sealed class LoadFirstChosenLandingBookCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "LoadFirstChosenLandingBookCommand";

    private const string DefaultBook = "ml1";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        // Set before the search, so the choice counts as made even when no book is found and the
        // lobby is shown.
        facade.GetPlayerPlaythroughProgressProxy().SetAlreadyLaunchedAndChosenFirstBook();
        if (FindBook(notification.body as string ?? DefaultBook) is not { } book)
        {
            Ovrix.LogError("There is no book to begin with; the lobby is shown");
            new LobbyEntry(facade).Show();
            return;
        }
        var place = book.chapterProgress;
        place.hasAlreadyStarted = true;
        place.hasCompleted = false;
        // FindBook returns no book without a chapter manifest, which the null-forgiving operator
        // relies on.
        place.chapterVersion = book.chapterManifest!.version;
        place.lastOpened = facade.GetTimeServerProxy().GetUtcDateNow();
        BookProgressUtility.SetChapterProgressFor(facade, book.GetFullId(), place);
        SendNotification(LoadChapterContentsCommand.LoadBookContents, book.chapterManifest);
    }

    /// <summary>The book, or the first other one that can be read, or none.</summary>
    private LobbyBookDataVO? FindBook(string fullBookId)
    {
        var books = facade.GetLoadedLobbyBooksProxy();
        // The requested book needs just a manifest; a substitute must also have at least one
        // available chapter, and the first in the order of the records wins.
        return books.GetDataForBookIdOrNull(fullBookId) is { chapterManifest: not null } book
            ? book
            : Array.Find(books.books, other => other is { chapterManifest: not null, bookManifest.availableChapters: > 0 });
    }
}
