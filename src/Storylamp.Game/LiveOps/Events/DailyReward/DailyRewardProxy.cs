using Storylamp.Game.Server;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Diamonds for coming back, seven days long.</summary>
[Inactive]
public sealed class DailyRewardProxy : StorageFileProxy<DailyRewardDataVO>, IKeepsDeviceTimes
{
    public const string Name = "DailyRewardProxy";

    public DailyRewardProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("daily_reward", "dreward");

    public void MigrateToServerTime(ClockChange change)
    {
        proxyData.claimDateTime = change.GetTimeAfterMigration(proxyData.claimDateTime);
        Save();
    }

    protected override DailyRewardDataVO GetDefault() => new();
}
