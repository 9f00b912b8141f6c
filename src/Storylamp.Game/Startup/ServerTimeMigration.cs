using Storylamp.Game.Core;
using Storylamp.Game.Server;

namespace Storylamp.Game.Startup;

/// <summary>Moves the instants that were stored by the device's clock to the server's, once for each installation.</summary>
internal static class ServerTimeMigration
{
    public static void RunIfNeeded(IFacade facade)
    {
        var metadata = facade.GetGameStateMetadataProxy();
        if (metadata.proxyData.isUsedServerTime)
            return;
        facade.ChangeTogether(() =>
        {
            // A new player has stored nothing yet.
            if (!facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
                MigrateToServerTimeCommand.Migrate(facade);
            metadata.proxyData.isUsedServerTime = true;
            metadata.Save();
        });
    }
}
