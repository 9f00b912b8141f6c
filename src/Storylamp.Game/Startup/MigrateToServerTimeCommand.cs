using Storylamp.Game.Server;

namespace Storylamp.Game.Startup;

/// <summary>Moves the instants of an older installation from the device's clock to the server's.</summary>
public sealed class MigrateToServerTimeCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string MigrateToServerTime = "MigrateToServerTime";

    public override string executeOnNotification => MigrateToServerTime;

    public override void Execute(INotification notification) => Migrate(facade);

    public static void Migrate(IFacade facade) => facade.GetStoredTimesProxy().Fit(facade.host.Loop.Clock.GetUtcNow().UtcDateTime);
}
