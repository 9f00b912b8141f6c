/*
 * Builds the lobby's book records from the catalogue in two phases. LoadBooks reads chapter infos
 * and manifests from the bundle into new proxies and registers them together with one record per
 * book; the catalogue must already stand in the BooksListProxy. UpdateBooksProgress then puts the
 * player's place into those records, so it has to come after LoadBooks, and it can be repeated
 * when the saved progress may have changed. Places that don't match the released chapters are
 * moved by FitToAvailableChapters.
 */
using System.Text.Json;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Lobby;

/// <summary>Makes the records of all books of the catalogue, and puts the player's place into them.</summary>
public sealed class LobbyBooksLoader(IFacade facade)
{
    /// <summary>Reads what the bundle tells of the chapters, and registers new records of all books.</summary>
    public void LoadBooks(Bundle bundle)
    {
        var manifests = new LoadedBookChaptersManifestsProxy(facade);
        var infos = new LoadedLocalizedChaptersInfoProxy(facade);
        var catalogue = facade.GetBooksListProxy().booksList.books;
        foreach (var book in catalogue)
        {
            // With 3 available chapters this reads 1 to 4 for a book still being released and 1 to
            // 3 for a finished one.
            for (var chapter = 1; chapter <= CountChapters(book); chapter++)
                TryLoadChapter(bundle, book, chapter, manifests, infos);
        }
        facade.RegisterProxy(manifests);
        facade.RegisterProxy(infos);
        facade.RegisterProxy(new LoadedLobbyBooksProxy(facade, [.. catalogue.Select(book => new LobbyBookDataVO { bookManifest = book })]));
    }

    /// <summary>Reads where the player stands in each book, and fits that to the chapters that are out now.</summary>
    public void UpdateBooksProgress()
    {
        var books = facade.GetLoadedLobbyBooksProxy();
        foreach (var book in books.books)
        {
            book.chapterProgress = BookProgressUtility.GetChapterProgressFor(facade, book.GetFullId()) ?? new BookProgressCurrentChapterVO();
            // Fitting may change the chapter number, so it must come before the data of the
            // current chapter is updated.
            FitToAvailableChapters(book);
            books.UpdateCurrentChapterDataOfBook(book);
        }
    }

    /// <summary>Books still being released come with their next chapter's description; even an empty book has a first one.</summary>
    private static int CountChapters(LocalizedBookManifest book) =>
        book.availableChapters == 0 ? 1 : book.isFullyReleased ? book.availableChapters : book.availableChapters + 1;

    private static void TryLoadChapter(
        Bundle bundle, LocalizedBookManifest book, int chapter,
        LoadedBookChaptersManifestsProxy manifests, LoadedLocalizedChaptersInfoProxy infos)
    {
        // Unreadable JSON costs one chapter, and the loop goes on with the next; any other
        // exception ends the whole loading.
        try
        {
            LoadChapter(bundle, book, chapter, manifests, infos);
        }
        catch (JsonException exception)
        {
            Ovrix.LogError($"The catalogue's text on {book.GetFullId()} ch {chapter} cannot be read: {exception.Message}");
        }
    }

    private static void LoadChapter(
        Bundle bundle, LocalizedBookManifest book, int chapter,
        LoadedBookChaptersManifestsProxy manifests, LoadedLocalizedChaptersInfoProxy infos)
    {
        // A bookId of "abc" with bookInSeries 2 gives "abc_book2_chapter_info_1" and
        // "abc_book2_manifest_1" for the first chapter.
        var name = $"{book.bookId}_book{book.bookInSeries}";
        if (bundle.Load<LocalizedChapterInfo>($"{name}_chapter_info_{chapter}") is { } info)
        {
            info.fullBookId = book.GetFullId();
            info.chapterNumber = chapter;
            infos.Add(info);
        }
        else if (chapter <= Math.Max(book.availableChapters, 1))
        {
            // The info of a chapter not yet out may be missing without a warning: with 3 available
            // chapters, 3 is reported and 4 is not.
            Ovrix.LogWarning($"Cannot find chapter info {book.GetFullId()} ch {chapter}");
        }
        if (bundle.Load<ChapterManifest>($"{name}_manifest_{chapter}") is { } manifest)
            manifests.Add(manifest);
    }

    private void FitToAvailableChapters(LobbyBookDataVO book)
    {
        var (place, available) = (book.chapterProgress, book.bookManifest.availableChapters);
        // A player who has finished chapter 3 of 5 is moved to chapter 4, not yet started. One who
        // has finished chapter 5 of 5 stays there until a sixth is available.
        if (place.chapterNumber < available && place.hasCompleted)
        {
            place.hasAlreadyStarted = place.hasCompleted = false;
            place.chapterNumber++;
        }
        if (place.chapterNumber <= available)
            return;
        // The place lies beyond what is out, as with chapter 6 of 5: it goes back to 5 as
        // completed, and the story state is deleted. When chapter 6 comes out, the step above
        // leads on to it. A book with no chapters keeps FirstChapter as its number.
        place.hasCompleted = true;
        place.chapterNumber = Math.Max(available, BookProgressCurrentChapterVO.FirstChapter);
        BookProgressUtility.DeleteStoryStateFor(facade, book.GetFullId());
    }
}
