namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The shop's own offers, one after another.</summary>
[Inactive]
public sealed class SpecialOffersProxy : StorageFileProxy<SpecialOffersVO>
{
    public const string Name = "SpecialOffersProxy";

    public SpecialOffersProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("spof");

    public void SetCurrentSpecialOfferBought()
    {
    }

    protected override SpecialOffersVO GetDefault() => new();
}
