using Storylamp.Game.Ads;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Server;

namespace Storylamp.Game.Startup;

/// <summary>Moves the instants of an older installation from the device's clock to the server's.</summary>
public sealed class MigrateToServerTimeCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string MigrateToServerTime = "MigrateToServerTime";

    private static readonly string[] Records = [AdsShowSaveDataProxy.Name, DailyRewardProxy.Name, KeysRestorationProxy.Name];

    public override string executeOnNotification => MigrateToServerTime;

    public override void Execute(INotification notification) => Migrate(facade);

    public static void Migrate(IFacade facade)
    {
        var change = new ClockChange(facade.GetTimeServerProxy().GetUtcDateNow(), facade.host.Loop.Clock.GetUtcNow().UtcDateTime);
        foreach (var record in Records.Where(facade.HasProxy).Select(facade.GetProxy).OfType<IKeepsDeviceTimes>())
            record.MigrateToServerTime(change);
    }
}
