using Storylamp.Game.Analytics;


namespace Storylamp.Game.Economy;

/// <summary>The player's book passes. Nothing sells or grants them yet.</summary>
[Inactive]
public sealed class BookPassesStorageProxy : StorageFileProxy<BookPassesStorageVO>
{
    public const string Name = "BookPassesStorageProxy";
    public const string OnPassActivated = "OnPassActivated";
    public const string OnPassFinished = "OnPassFinished";

    public BookPassesStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("abp");

    /// <summary>Puts passes in stock, for whatever book the player will choose.</summary>
    public void AddInStockPasses(BookPassStorageVO.Type type, int amount, AddCurrencyObjectId recommendationObjectId)
    {
    }

    public int GetNotActiveHourPassesAmount() => 0;

    /// <summary>Makes the pass that was on offer run for the book it was bought for.</summary>
    public void ActivatePurchasedOfferPass(string bookId, BookPassStorageVO.Type type)
    {
    }

    public BookPassStorageVO? GetActivePassOrNullForBook(string bookId) => proxyData.bookPasses?
        .Find(pass => pass.bookId == bookId && pass.state == BookPassStorageVO.State.IsActive);

    public bool PassIsActiveFor(string bookId) => GetActivePassOrNullForBook(bookId) != null;

    /// <summary>Takes away the offers and passes whose time is over. A gold pass has no end.</summary>
    public void CheckAllPassesAndDeactivateByTimerIfNeed()
    {
        if (proxyData.bookPasses is not { Count: > 0 } passes)
            return;
        var now = facade.GetTimeServerProxy().GetUtcDateNow();
        if (passes.RemoveAll(pass => IsOver(pass, now)) == 0)
            return;
        Save();
        SendNotification(OnPassFinished);
    }

    private static bool IsOver(BookPassStorageVO pass, DateTime now) => pass.type != BookPassStorageVO.Type.Gold
        && pass.state is BookPassStorageVO.State.Offer or BookPassStorageVO.State.IsActive
        && pass.endDate <= now;

    protected override BookPassesStorageVO GetDefault() => new();
}
