/*
 * Checks whether a book is fully read and, if so, reports it and adds the piggy bank reward; the
 * sale price and Halloween proxies hear of it only when the book is also fully released. Check can
 * be called directly or through the notification, whose body must be the book.
 */
using Storylamp.Game.Books;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Story;

/// <summary>Grants what a book earns that was read to its end.</summary>
public sealed class CheckBookCompletionProgressCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string CheckBookCompletionProgress = "CheckBookCompletionProgress";
    public const string AnalyticsPlayedToCurrentEndOfBook = "AnalyticsPlayedToCurrentEndOfBook";

    public override string executeOnNotification => CheckBookCompletionProgress;

    public override void Execute(INotification notification) => Check((LobbyBookDataVO)notification.body!);

    public void Check(LobbyBookDataVO book)
    {
        if (!LoadedLobbyBooksProxy.IsFullyRead(book))
            return;
        SendNotification(AnalyticsPlayedToCurrentEndOfBook, book.chapterManifest);
        facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.BookFinished);
        // A reader who has caught up with a book still being released stops here: the reward is
        // given, but the book does not count as finished.
        if (!book.bookManifest.isFullyReleased)
            return;
        facade.GetSaleBookPriceProxy().SetBookFinished(book.GetFullId());
        facade.GetHalloweenProxy().OnBookFinished(book.GetFullId());
    }
}
