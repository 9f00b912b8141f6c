/*
 * Wraps the close callback of the result window, so that the caller's own callback runs first and
 * the book named in the executor's payload opens after it.
 */
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Economy;

/// <summary>Shows the golden pass that was bought, and then leads back to the book.</summary>
public sealed class UIPurchaseCompletedGoldenPassPopupMediator(UIPurchaseCompletedGoldenPassPopup window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedGoldenPassPopup>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedGoldenPassPopupMediator";

    public override void Show(PurchaseExecutor executor, State state, Action? onClose) => Show(state, () =>
    {
        onClose?.Invoke();
        OpenBook(executor.payload);
    });

    protected override void WindowFadeIn(Action? onComplete)
    {
        // The offer is closed before this popup fades in over it.
        facade.GetUIGoldenPassOfferPopupMediator().CloseIfOpen();
        base.WindowFadeIn(onComplete);
    }

    private void OpenBook(string bookId)
    {
        // After a success within a chapter, where the offer came before the chapter, the book is
        // played directly. Otherwise its preview opens, but only if the lobby holds data for that
        // id.
        if (_lastState == State.Success && facade.GetCurrentGameStateProxy().IsChapter()
            && facade.GetUIGoldenPassOfferPopupMediator().IsBeforeChapter)
            SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = bookId });
        else if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(bookId) is { } book)
            SendNotification(OpenBookPreviewCommand.Name, book.bookManifest);
    }
}
