namespace Storylamp.Game.Economy;

/// <summary>The pass that makes all of a finished book free.</summary>
[Inactive]
public sealed class GoldenPassProxy : StorageFileProxy<GoldenPassConfig>
{
    public const string Name = "GoldenPassProxy";

    /// <summary>Sent with a full book id; the type "AutoShow" says that the player did not ask for it.</summary>
    public const string ShowGoldenPassOffer = "ShowGoldenPassOffer";

    public GoldenPassProxy(IFacade facade)
        : base(Name, facade)
    {
        Reset();
    }

    protected override string _savePath => GetPath("gldnpss");

    public void RefreshOffer()
    {
    }

    public bool HasGoldenPassAvailable(string fullBookId) => false;

    protected override GoldenPassConfig GetDefault() => new();
}
