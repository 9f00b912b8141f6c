/*
 * Finds the loaded data for the manifest in the body, notes its chapter as the one in view and
 * hands the book to one of two preview mediators. A body of another type, or a book that is not
 * loaded, is logged and opens nothing.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;

namespace Storylamp.Game.Lobby;

/// <summary>Opens the preview of a book, from wherever in the game.</summary>
public sealed class OpenBookPreviewCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "OpenBookPreviewCommand";

    /// <summary>The type of a notification that wants the preview to be there at once.</summary>
    public const string TypeNoAnimation = "no_animation";

    public const string AnalyticsBookPreviewWindowOpened = "AnalyticsBookPreviewWindowOpened";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (notification.body is not LocalizedBookManifest manifest
            || facade.GetLoadedLobbyBooksProxy().GetDataForBookOrNull(manifest) is not { } book)
        {
            Ovrix.LogError($"Cannot open the preview of {notification.body ?? "nothing"}");
            return;
        }
        SendNotification(AnalyticsBookPreviewWindowOpened, book);
        // Noted before the preview is shown, so whatever reads the proxy from then on finds this
        // chapter and not the previous one.
        CurrentlyPreviewingBookProxy.Note(book.chapterManifest, facade);
        BookPreviewMediator preview = book.bookManifest.isExclusiveCollectionBook
            ? facade.GetUIExclusiveBookPreviewWindowMediator()
            : facade.GetPlayBookPreviewWindowMediator();
        // Only the type "no_animation" turns the animation off; a notification without a type is
        // animated.
        preview.ShowWithBook(book, notification.type != TypeNoAnimation);
        facade.GetTopMenuPanelMediator().PutOnTop();
    }
}
