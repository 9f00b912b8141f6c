using Storylamp.Game.Books;

namespace Storylamp.Game.Sync;

/// <summary>The five records of a book's progress as one, for the way to the server and back.</summary>
internal sealed class BookRecords(IFacade facade, string fullBookId)
{
    private BookProgressCurrentChapterVO? _progress = new();
    private PlayerOverallDataVO? _player = new();
    private PremiumContentSaveDataVO? _premium = new();
    private CurrentChapterCustomStateVO? _stage = new();
    private StoryStateJsonDataVO? _story = new();

    private object?[] All => [_progress, _player, _premium, _stage, _story];

    /// <summary>Empty when the player never opened the book.</summary>
    public static SyncPublicPlayerState Read(IFacade facade, string fullBookId) =>
        SaveStateDataConverter.ConvertDataObjectsToDictionary(new BookRecords(facade, fullBookId)
        {
            _progress = BookProgressUtility.GetChapterProgressFor(facade, fullBookId),
            _player = BookProgressUtility.GetPlayerOverallDataFor(facade, fullBookId),
            _premium = BookProgressUtility.GetPremiumContentDataFor(facade, fullBookId),
            _stage = BookProgressUtility.GetCustomStateFor(facade, fullBookId),
            _story = BookProgressUtility.GetStoryStateFor(facade, fullBookId),
        }.All);

    /// <summary>The book as a state has it. Nothing is written yet.</summary>
    /// <exception cref="FormatException">It cannot be read.</exception>
    public static BookRecords Decode(IFacade facade, string fullBookId, string? json)
    {
        var book = new BookRecords(facade, fullBookId);
        if (json == null)
        {
            (book._progress, book._player, book._premium) = (null, null, null);
            (book._stage, book._story) = (null, null);
            return book;
        }
        var state = (SyncPublicPlayerState)SaveStateDataConverter.Decode(fullBookId, json, typeof(SyncPublicPlayerState));
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(state, book.All!);
        if (!book._progress!.hasAlreadyStarted)
            book.ForgetOpenChapter();
        return book;
    }

    /// <summary>Puts the book in the place of what lies on this device.</summary>
    public void Write()
    {
        BookProgressUtility.SetPlayerOverallDataFor(facade, fullBookId, _player);
        BookProgressUtility.SetPremiumContentDataFor(facade, fullBookId, _premium);
        BookProgressUtility.SetStoryStateFor(facade, fullBookId, _story, _stage);
        BookProgressUtility.SetChapterProgressFor(facade, fullBookId, _progress);
    }

    private void ForgetOpenChapter()
    {
        (_stage, _story) = (null, null);
        if (_progress is { chapterNumber: <= BookProgressCurrentChapterVO.FirstChapter, lastOpened.Ticks: 0 })
            _progress = null;
    }
}
