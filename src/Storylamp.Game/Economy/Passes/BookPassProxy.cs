namespace Storylamp.Game.Economy;

/// <summary>The passes that are offered for an hour or a day.</summary>
[Inactive]
public sealed class BookPassProxy : StorageFileProxy<BookPassVO>
{
    public const string Name = "BookPassProxy";

    public BookPassProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("bpss");

    public void AddAndActivatePurchasedHourPassFor(string bookId)
    {
    }

    public void AddAndActivatePurchasedDayPassFor(string bookId)
    {
    }

    protected override BookPassVO GetDefault() => new();
}
