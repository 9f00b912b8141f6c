namespace Storylamp.Game.Ui;

public sealed class ChapterLoadingScreenMediator : CommonLoadingWindowMediator
{
    public const string Name = "ChapterLoadingScreenMediator";

    private const string BookDataChanged = "BookDataChanged";

    private readonly ChapterLoadingScreen _screen;
    private ILoadingBook? _book;

    public ChapterLoadingScreenMediator(ChapterLoadingScreen window, IFacade facade)
        : base(Name, window, facade)
    {
        _screen = window;
        var canvas = facade.GetCommonCanvasMediator();
        window.InsertSizeOffsets(-canvas.topOffset, -canvas.bottomOffset);
    }

    public override IReadOnlyList<string> ListNotificationInterests() => [.. LoadingNotificationsInterests, BookDataChanged];

    public override void HandleNotification(INotification notification)
    {
        if (notification.name != BookDataChanged)
            base.HandleNotification(notification);
        else if (notification.body is ILoadingBook { loadingCover: { } cover } book && book.GetFullId() == _book?.GetFullId())
            _screen.ApplyCover(cover);
    }

    public void ShowForBook(ILoadingBook book)
    {
        _book = book;
        SetActive(true);
        ShowAtTop();
        _screen.ApplyCover(book.loadingCover);
    }

    /// <summary>Draws the screen over its siblings.</summary>
    public void ShowAtTop() => _screen.PutOnTop();
}
