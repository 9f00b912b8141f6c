/*
 * Decides what follows a tap on a cover: a sale popup or the book's preview. TapCover sends the
 * notification only while the lobby's mediator is registered, and Execute then looks the manifest
 * up among the loaded books. For a book of the exclusive collection TryOffer runs first, and the
 * preview command goes out only if it shows no sale.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Lobby;

/// <summary>A cover was tapped: its book's preview opens, or first its sale when it is sold whole.</summary>
public sealed class OnLobbyBookPressedCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "OnLobbyBookPressedCommand";
    public const string OnLobbyBookOpened = "OnLobbyBookOpened";
    public const string ExclusiveCollectionBookPressed = "ExclusiveCollectionBookPressed";

    public override string executeOnNotification => Name;

    /// <summary>Called when a cover is tapped. After a long frame, a second tap may still reach one whose lobby is gone.</summary>
    /// <returns>Whether the book opens.</returns>
    public static bool TapCover(IFacade? facade, LocalizedBookManifest? manifest)
    {
        // A null facade makes the left side null, and null == true is false, so it ends like a
        // lobby that is gone: nothing is sent.
        var isThere = facade?.HasMediator(LobbyWindowMediator.Name) == true;
        if (isThere)
            facade!.SendNotification(Name, manifest);
        return isThere;
    }

    public override void Execute(INotification notification)
    {
        if (notification.body is not LocalizedBookManifest manifest)
            throw new ArgumentException($"The body of the notification {Name} must be an object of type {nameof(LocalizedBookManifest)}");
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookOrNull(manifest) is not { } book)
        {
            Ovrix.LogError("Cannot find book data for book " + manifest.GetFullId());
            return;
        }
        // TryOffer does more than test: it also reports the press, so the order of the two
        // conditions keeps other books out of that report.
        if (manifest.isExclusiveCollectionBook && TryOffer(book))
            return;
        SendNotification(OnLobbyBookOpened, manifest);
        SendNotification(OpenBookPreviewCommand.Name, manifest);
    }

    private bool TryOffer(LobbyBookDataVO book)
    {
        var isBought = facade.GetPremiumContentSaveDataProxy()
            .IsChapterAlreadyBought(book.GetFullId(), book.chapterProgress.chapterNumber);
        SendNotification(ExclusiveCollectionBookPressed, new AnalyticsExclusiveCollectionVO
        {
            bookData = book,
            bookIsBought = isBought,
            eventIsActive = facade.GetExclusiveCollectionEventProxy().IsEventActiveFor(book.GetFullId()),
        });
        // The press has been reported by now, so a book that is bought or not for sale is counted
        // too. For these, false sends Execute on to the preview.
        if (isBought || !book.bookManifest.isSold)
            return false;
        facade.GetUIExclusiveCollectionPopupMediator().Show(book, UIExclusiveCollectionPopupMediator.SourceLobby);
        return true;
    }
}
