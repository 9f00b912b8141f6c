namespace Storylamp.Game.LiveOps.Events;

/// <summary>Eggs that turn up while the player reads.</summary>
[Inactive]
public sealed class EasterOfferProxy : StorageFileProxy<EasterOfferVO>
{
    public const string Name = "EasterOfferProxy";

    public EasterOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("easter");

    protected override EasterOfferVO GetDefault() => new();
}
