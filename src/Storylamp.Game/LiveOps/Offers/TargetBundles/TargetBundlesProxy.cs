namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A ladder of packs: whoever buys one is offered the next.</summary>
[Inactive]
public sealed class TargetBundlesProxy : StorageFileProxy<TargetBundlesVO>
{
    public const string Name = "TargetBundlesProxy";

    public TargetBundlesProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("tb");

    public void OnOfferBought()
    {
    }

    protected override TargetBundlesVO GetDefault() => new();
}
