using Avalonia.Media;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Books;

/// <summary>All that the lobby knows of one book: what it is, and where the player stands in it.</summary>
public sealed class LobbyBookDataVO : ILoadingBook
{
    public BookProgressCurrentChapterVO chapterProgress = new();
    public LocalizedBookManifest bookManifest = new();

    /// <summary>The book that goes on with the story, when it is in the catalogue.</summary>
    public LobbyBookDataVO? nextBookData;

    /// <summary>The chapter at which the player stands; null when the catalogue lacks it, and then it cannot be played.</summary>
    public ChapterManifest? chapterManifest;

    public LocalizedChapterInfo? localizedChapterInfo;

    /// <summary>The chapter after that one, which may not be out yet.</summary>
    public LocalizedChapterInfo? localizedNextChapterInfo;

    /// <summary>Null until the covers were loaded. Several records may share one set.</summary>
    public BookCovers? covers;

    IImage? ILoadingBook.loadingCover => covers?.loading;

    public string GetFullId() => bookManifest.GetFullId();
}
