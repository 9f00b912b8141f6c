namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The pack that is offered once, to those who have just begun.</summary>
[Inactive]
public sealed class StarterPackProxy : StorageFileProxy<StarterPackVO>
{
    public const string Name = "StarterPackProxy";

    public StarterPackProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("strpck");

    public void SetStarterPackBought()
    {
    }

    protected override StarterPackVO GetDefault() => new();

    public enum Status
    {
        None = 0,
        Started = 1,
        Finished = 2,
        Bought = 3,
    }
}
