namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells of the sister game.</summary>
[Inactive]
public sealed class PelliwinkCrossPromoProxy : StorageFileProxy<CrossPromoProxyVO>
{
    public const string Name = "PelliwinkCrossPromoProxy";

    public PelliwinkCrossPromoProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("pwcpp");

    protected override CrossPromoProxyVO GetDefault() => new();
}
