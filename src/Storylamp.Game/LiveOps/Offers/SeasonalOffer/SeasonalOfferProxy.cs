namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The offers of Christmas and Saint Valentine.</summary>
[Inactive]
public sealed class SeasonalOfferProxy : StorageFileProxy<SeasonalOfferVO>
{
    public const string Name = "SeasonalOfferProxy";

    public SeasonalOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("co");

    public bool IsActive() => false;

    public void OnOfferBought()
    {
    }

    public void TryToDeactivateByTimer()
    {
    }

    protected override SeasonalOfferVO GetDefault() => new();
}
