namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells of the second app.</summary>
[Inactive]
public sealed class QuorvanePromoProxy : StorageFileProxy<CrossPromoProxyVO>
{
    public const string Name = "QuorvanePromoProxy";

    public QuorvanePromoProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("qvpp");

    protected override CrossPromoProxyVO GetDefault() => new();
}
