/*
 * Shows the chapter loading screen for a book and keeps its cover current. ShowForBook remembers
 * the book, activates and raises the window, then applies the cover it has; a later
 * BookDataChanged notification for that book can supply the picture.
 */
namespace Storylamp.Game.Ui;

public sealed class ChapterLoadingScreenMediator : CommonLoadingWindowMediator
{
    public const string Name = "ChapterLoadingScreenMediator";

    public const string BookDataChanged = "BookDataChanged";

    private readonly ChapterLoadingScreen _screen;
    private ILoadingBook? _book;

    public ChapterLoadingScreenMediator(ChapterLoadingScreen window, IFacade facade)
        : base(Name, window, facade)
    {
        _screen = window;
        var canvas = facade.GetCommonCanvasMediator();
        window.InsertSizeOffsets(-canvas.topOffset, -canvas.bottomOffset);
        On<ILoadingBook>(BookDataChanged, OnBookDataChanged);
    }

    public void ShowForBook(ILoadingBook book)
    {
        _book = book;
        SetActive(true);
        ShowAtTop();
        _screen.ApplyCover(book.loadingCover);
        _screen.BeginDark();
    }

    /// <summary>Draws the screen over its siblings.</summary>
    public void ShowAtTop() => _screen.PutOnTop();

    private void OnBookDataChanged(ILoadingBook book)
    {
        // A null cover is skipped, so a picture already shown stays; before the first ShowForBook
        // no id matches.
        if (book.loadingCover is { } cover && book.GetFullId() == _book?.GetFullId())
            _screen.ApplyCover(cover);
    }
}
