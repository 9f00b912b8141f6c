namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Small packs for players who have never paid.</summary>
[Inactive]
public sealed class ConversionPromoProxy : StorageFileProxy<ConversionPromoVO>
{
    public const string Name = "ConversionPromoProxy";

    public ConversionPromoProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("cnvrsnprm");

    public void SetConversionPromoFinished(bool isBought)
    {
    }

    protected override ConversionPromoVO GetDefault() => new();

    public enum Status
    {
        None = 0,
        Started = 1,
        Finished = 2,
    }
}
