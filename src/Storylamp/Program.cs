using Avalonia;
using Storylamp.Game.Core;

namespace Storylamp;

internal static class Program
{
    [STAThread]
    public static int Main(string[] args)
    {
        LinuxMemory.ReturnLargePieces();
        var options = LaunchOptions.Read(args);
        using var only = OnlyGame.TryStart(options.DataFolder ?? GameHost.DefaultDataFolder);
        if (only == null)
            return 0;
        // The game's own side comes up on another thread, while this one opens the window.
        var launch = Task.Run(() => Launch.Begin(options));
        return AppBuilder.Configure(() => new App(launch, only))
            .UsePlatformDetect()
            .With(LinuxWindow.Options)
            .StartWithClassicDesktopLifetime(args);
    }
}
