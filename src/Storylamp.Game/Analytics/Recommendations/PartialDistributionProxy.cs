namespace Storylamp.Game.Analytics;

/// <summary>Keeps the numbers by which players are sorted into groups.</summary>
public sealed class PartialDistributionProxy : StorageFileProxy<PartialDistributionVO>
{
    public const string Name = "PartialDistributionProxy";

    public PartialDistributionProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("partdist");

    protected override PartialDistributionVO GetDefault() => new();
}
