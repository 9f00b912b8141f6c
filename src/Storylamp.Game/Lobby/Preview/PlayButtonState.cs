using Storylamp.Game.Books;
using Storylamp.Game.Story;

namespace Storylamp.Game.Lobby;

/// <summary>The button that fits a book and the player's place in it.</summary>
/// <param name="Kind">What the button offers.</param>
/// <param name="IsToBeBought">Whether the chapter costs something first.</param>
public sealed record PlayButtonState(PlayButtonKind Kind, bool IsToBeBought = false)
{
    /// <summary>Whether a tap leads anywhere.</summary>
    public bool CanBePressed => Kind is PlayButtonKind.Play or PlayButtonKind.Continue or PlayButtonKind.NextBook;

    public string TextKey => Kind switch
    {
        PlayButtonKind.Play => "#lobby_play",
        PlayButtonKind.Continue => "#lobby_continue",
        PlayButtonKind.NextBook => "#lobby_next_book",
        PlayButtonKind.ComingSoon => "#lobby_coming_soon",
        PlayButtonKind.ToBeContinued => "#lobby_to_be_continued",
        _ => "#story_the_end",
    };

    public static PlayButtonState Of(LobbyBookDataVO book, IFacade facade)
    {
        var manifest = book.bookManifest;
        if (manifest.availableChapters == 0)
            return new PlayButtonState(PlayButtonKind.ComingSoon);
        if (!LoadedLobbyBooksProxy.IsFullyRead(book))
        {
            var kind = book.chapterProgress.hasAlreadyStarted ? PlayButtonKind.Continue : PlayButtonKind.Play;
            return new PlayButtonState(kind, IsChapterToBeBought(book, facade));
        }
        if (!manifest.isFullyReleased)
            return new PlayButtonState(PlayButtonKind.ComingSoon);
        if (!manifest.hasNextBook)
            return new PlayButtonState(PlayButtonKind.TheEnd);
        return new PlayButtonState(book.nextBookData == null ? PlayButtonKind.ToBeContinued : PlayButtonKind.NextBook);
    }

    /// <summary>The first chapter is a gift, except in books that are sold whole.</summary>
    private static bool IsChapterToBeBought(LobbyBookDataVO book, IFacade facade)
    {
        var chapter = book.chapterProgress.chapterNumber;
        return (book.bookManifest.isExclusiveCollectionBook ? book.bookManifest.isSold : chapter != BookProgressCurrentChapterVO.FirstChapter)
            && !facade.GetPremiumContentSaveDataProxy().IsChapterAlreadyBought(book.GetFullId(), chapter);
    }
}
