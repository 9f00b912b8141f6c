using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>What the player pays for in the browser.</summary>
[Inactive]
public sealed class TopUpsProxy : StorageFileProxy<TopUpsProxy.Data>
{
    public const string Name = "TopUpsProxy";

    public TopUpsProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("tpup");

    protected override TopUpsProxy.Data GetDefault() => new();

    public sealed class Data
    {
        [SaveStateProperty]
        public string inProgressPaymentId = "";
    }
}
