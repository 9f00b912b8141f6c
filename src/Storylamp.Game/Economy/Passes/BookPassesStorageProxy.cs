
namespace Storylamp.Game.Economy;

/// <summary>The player's book passes. Nothing sells or grants them yet.</summary>
[Inactive]
public sealed class BookPassesStorageProxy : StorageFileProxy<BookPassesStorageVO>
{
    public const string Name = "BookPassesStorageProxy";

    public BookPassesStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("abp");

    public BookPassStorageVO? GetActivePassOrNullForBook(string bookId) => proxyData.bookPasses?
        .Find(pass => pass.bookId == bookId && pass.state == BookPassStorageVO.State.IsActive);

    public bool PassIsActiveFor(string bookId) => GetActivePassOrNullForBook(bookId) != null;

    protected override BookPassesStorageVO GetDefault() => new();
}
