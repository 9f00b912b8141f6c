using Storylamp.Backend;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;

namespace Storylamp;

/// <summary>The game before its window is there: what it stands on, and where its server is.</summary>
/// <param name="OwnServer">The server inside the game; null when the player named another.</param>
internal sealed record Launch(GameHost Host, Uri Server, BackendServer? OwnServer, DeveloperStart? Developer)
{
    public static Launch Begin(LaunchOptions options)
    {
        var host = new GameHost(options.DataFolder);
        var ownServer = options.Server == null ? StartServer(host) : null;
        var server = options.Server ?? ownServer!.Address;
        host.Pages.OwnServer = server;
        return new Launch(host, server, ownServer, options.Developer);
    }

    /// <summary>Starts the game's own server. It need not answer yet for the game to go on.</summary>
    private static BackendServer StartServer(GameHost host) => BackendServer.Start(new BackendOptions
    {
        DataFolder = host.BackendFolder,
        SettingsClock = host.Clock,
        OnFailure = exception => host.Loop.Post(() => host.ReportFailure(exception)),
        OnSlip = slip => host.Loop.Post(() => Ovrix.LogError(slip, "Settings")),
    });
}
