/*
 * Chooses the book from the remote configuration, which is read anew on each call. The entry for
 * the current language comes first, then the configured default book, then the built-in one; the
 * first two count only if the book list holds them. Using a language entry that is in a test also
 * sends the activation notification, once per object.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Analytics;

/// <summary>The landing book of the current language. There always is one.</summary>
public sealed class FirstBookABTest : ABTest
{
    public const string FirstBookActivationEvent = "FirstBookActivationEvent";

    private const string ClientDefault = "ml1";

    private bool _activationEventSent;

    /// <summary>The books that the operator names for the current language.</summary>
    public IEnumerable<string?> GetNamedBooks()
    {
        // These names are not checked against the book list, and either may be null.
        var (books, entry) = FindConfig();
        return [books?.defaultBook, entry?.bookId];
    }

    public string GetFirstBook()
    {
        var (books, entry) = FindConfig();
        if (entry != null && BookManifestExists(entry.bookId))
        {
            ReportActivation(entry);
            return entry.bookId;
        }
        return DefaultBook(books, entry);
    }

    /// <summary>
    /// Answers false while the book list is not registered, so a call to GetFirstBook that early
    /// ends with the built-in book.
    /// </summary>
    public bool BookManifestExists(string fullBookId) =>
        facade.HasProxy(BooksListProxy.Name)
        && facade.GetBooksListProxy().booksList.books.Any(book => book.GetFullId() == fullBookId);

    private (FirstBookConfigVO? Books, FirstBookConfigEntry? Entry) FindConfig()
    {
        var books = remoteConfig.GetObjectFromRemoteConfig<FirstBookConfigVO?>("first_books_config", null);
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        // The first matching entry wins; a later one for the same language is not reached.
        return (books, books?.config.FirstOrDefault(candidate => candidate.languages.ContainsIgnoreCase(language)));
    }

    private string DefaultBook(FirstBookConfigVO? books, FirstBookConfigEntry? entry)
    {
        // An entry that gets here names a book that is not in the list, since GetFirstBook would
        // have returned it otherwise. With a default that is missing too, the result is "ml1".
        var fallback = books?.defaultBook;
        var result = fallback != null && BookManifestExists(fallback) ? fallback : ClientDefault;
        if (fallback == null)
            Ovrix.LogError($"The remote configuration of the first book is corrupted; {result} is used");
        else if (entry != null)
            Ovrix.LogError($"The first book {entry.bookId} of the remote configuration does not exist; {result} is used");
        else if (result != fallback)
            Ovrix.LogError($"The default book {fallback} of the remote configuration does not exist; {result} is used");
        return result;
    }

    private void ReportActivation(FirstBookConfigEntry entry)
    {
        if (!entry.isInTest || _activationEventSent)
            return;
        // Set before sending, so a repeated call during the notification does not send it twice.
        _activationEventSent = true;
        facade.SendNotification(FirstBookActivationEvent, entry.bookId);
    }
}
