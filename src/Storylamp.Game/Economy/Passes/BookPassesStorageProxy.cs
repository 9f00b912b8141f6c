
namespace Storylamp.Game.Economy;

/// <summary>The player's book passes. Nothing sells or grants them yet.</summary>
[Inactive]
public sealed class BookPassesStorageProxy : StorageFileProxy<BookPassesStorageVO>
{
    public const string Name = "BookPassesStorageProxy";
    public const string OnPassFinished = "OnPassFinished";

    public BookPassesStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("abp");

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
