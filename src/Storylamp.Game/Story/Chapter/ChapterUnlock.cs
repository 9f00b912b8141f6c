/*
 * Takes payment for a chapter and records it as bought, all within one ChangeTogether. TryUnlock
 * picks the currency by the kind of book, and TryPayKey and TryPayDiamonds follow one pattern:
 * check the wallet, spend, note the spending, then report it to analytics. When the wallet is
 * short, both end in Refuse, which announces the shortage and returns false, so TryUnlock leaves
 * before anything is recorded.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Story;

/// <summary>Makes a chapter the player's: an ordinary one for a key, a book of the exclusive collection for diamonds.</summary>
internal sealed class ChapterUnlock(IFacade facade)
{
    public const string AnalyticsKeysSpentOnChapter = "AnalyticsKeysSpentOnChapter";
    public const string AnalyticsDiamondsSpentOnExclusiveBook = "AnalyticsDiamondsSpentOnExclusiveBook";
    public const string AnalyticsDiamondsSpentOnNovell = "AnalyticsDiamondsSpentOnNovell";

    /// <summary>Sent with the manifest of a chapter that was just paid for.</summary>
    public const string OnChapterBoughtEvent = "OnChapterBoughtEvent";

    /// <summary>False when the player cannot pay: nothing has changed then, and what is missing is offered.</summary>
    public bool TryUnlock(LobbyBookDataVO book, ChapterManifest chapter, bool isFree) => facade.ChangeTogether(() =>
    {
        // A free chapter skips both payments but is still recorded as bought and announced below,
        // like a paid one.
        if (!isFree && !(book.bookManifest.isExclusiveCollectionBook ? TryPayDiamonds(book, chapter) : TryPayKey(book, chapter)))
            return false;
        facade.GetPremiumContentSaveDataProxy().AddBoughtChapters(chapter.chapterNumber);
        facade.SendNotification(OnChapterBoughtEvent, chapter);
        return true;
    });

    private bool TryPayKey(LobbyBookDataVO book, ChapterManifest chapter)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        // The check comes before the spending, so a refusal leaves the wallet as it was. A chapter
        // costs one key, hence the 1 that is reported as missing.
        if (!wallet.HasKeys())
            return Refuse(ResourceType.Keys, 1);
        wallet.ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out var spent);
        facade.GetCurrencyTrackingProxy().NoteOnce("keys", $"{book.GetFullId()} chapter {chapter.chapterNumber}", -1);
        facade.SendNotification(AnalyticsKeysSpentOnChapter, new AnalyticsKeysSpentVO
        {
            bookName = book.GetFullId(),
            chapterNumber = book.chapterProgress.chapterNumber,
            sources = spent.sources,
        });
        return true;
    }

    private bool TryPayDiamonds(LobbyBookDataVO book, ChapterManifest chapter)
    {
        var bookId = book.GetFullId();
        // The event sets the price, which may be below the diamondsPrice of the manifest; the
        // check, the spending and the tracking all use this one value.
        var (price, _, _) = facade.GetExclusiveCollectionEventProxy().GetPriceOf(book.bookManifest);
        var wallet = facade.GetPlayerMonetaryDataProxy();
        // Only the difference is offered: at a price of 30 with 12 diamonds in the wallet, the
        // shortage is 18.
        if (!wallet.CanConsumeDiamonds(price))
            return Refuse(ResourceType.Diamonds, price - wallet.totalDiamonds);
        wallet.ConsumeDiamonds(price, ConsumeCurrencyObjectId.ExclusiveCollectionBook, out var spent);
        // Spending is noted as a negative amount, so a price of 30 is tracked as -30.
        facade.GetCurrencyTrackingProxy().NoteOnce("diamonds", $"{bookId} chapter {chapter.chapterNumber}", -price);
        facade.SendNotification(
            AnalyticsDiamondsSpentOnExclusiveBook, PremiumPurchase.Report(spent, "exclusive_collection_book", bookId));
        // An exclusive novel gets this second report besides the one above. Its specialPrice is
        // true only if less than the manifest's price was paid: 20 against 30 gives true, 30
        // against 30 gives false.
        if (book.bookManifest.isExclusiveNovel)
        {
            facade.SendNotification(AnalyticsDiamondsSpentOnNovell, new AnalyticsFestivallNovellBookBoughtVO
            {
                bookId = bookId,
                specialPrice = price < book.bookManifest.diamondsPrice,
            });
        }
        return true;
    }

    /// <summary>
    /// Returns false in each case, so that the payment methods can announce the shortage and give
    /// up in one statement.
    /// </summary>
    private bool Refuse(ResourceType type, int amount)
    {
        var shortage = new NotEnoughResourceVO { type = type, amount = amount, showTopMenu = true };
        facade.SendNotification(NotEnoughResourceVO.NotEnoughResource, shortage);
        return false;
    }
}
