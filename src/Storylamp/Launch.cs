using Storylamp.Backend;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;

namespace Storylamp;

/// <summary>The game before its window is there: what it stands on, and where its server is.</summary>
internal sealed record Launch(GameHost Host, Uri Server, DeveloperStart? Developer)
{
    public static Launch Begin(LaunchOptions options)
    {
        var host = new GameHost(options.DataFolder);
        var server = options.Server ?? StartServer(host);
        host.Pages.OwnServer = server;
        return new Launch(host, server, options.Developer);
    }

    /// <summary>Starts the game's own server. It need not answer yet for the game to go on.</summary>
    private static Uri StartServer(GameHost host) => BackendServer.Start(new BackendOptions
    {
        DataFolder = host.BackendFolder,
        OnFailure = exception => host.Loop.Post(() => host.ReportFailure(exception)),
    }).Address;
}
