using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>The codes that support gives to players.</summary>
[Inactive]
public sealed class PromoCodesProxy : StorageFileProxy<PromoCodesCacheVO>, IKeepsDeviceTimes
{
    public const string Name = "PromoCodesProxy";

    public PromoCodesProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("pc");

    public void MigrateToServerTime(ClockChange change)
    {
        foreach (var code in proxyData.cachedGuidsMap.Values)
            code.created = change.GetTimeAfterMigration(code.created);
        Save();
    }

    protected override PromoCodesCacheVO GetDefault() => new();
}
