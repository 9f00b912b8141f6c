namespace Storylamp.Game.Economy;

/// <summary>Gives new players more for their first purchase of each pack.</summary>
[Inactive]
public sealed class PurchaseMultiplierProxy : StorageFileProxy<PurchaseMultiplierVO>
{
    public const string Name = "PurchaseMultiplierProxy";

    public PurchaseMultiplierProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("prchsmltplr");

    protected override PurchaseMultiplierVO GetDefault() => new();
}
