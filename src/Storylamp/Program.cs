using Avalonia;
using Storylamp.Backend;
using Storylamp.Game.Core;

namespace Storylamp;

internal static class Program
{
    [STAThread]
    public static int Main(string[] args)
    {
        var options = LaunchOptions.Read(args);
        var facade = Facade.GetInstance(new GameHost(options.DataFolder));
        var server = options.Server ?? StartServer(facade.host);
        facade.host.Pages.OwnServer = server;
        return AppBuilder.Configure(() => new App(facade, server))
            .UsePlatformDetect()
            // Without a graphics card, a picture that is kept from frame to frame is drawn several times as fast.
            .With(new X11PlatformOptions { UseRetainedFramebuffer = true })
            .StartWithClassicDesktopLifetime(args);
    }

    /// <summary>Starts the game's own server. It comes up on another thread while the window opens.</summary>
    private static Uri StartServer(GameHost host) => BackendServer.Start(new BackendOptions
    {
        DataFolder = host.BackendFolder,
        OnFailure = exception => host.Loop.Post(() => host.ReportFailure(exception)),
    }).Address;
}
