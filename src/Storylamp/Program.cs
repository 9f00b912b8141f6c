using Avalonia;

namespace Storylamp;

internal static class Program
{
    [STAThread]
    public static int Main(string[] args)
    {
        LinuxMemory.ReturnLargePieces();
        // The game's own side comes up on another thread, while this one opens the window.
        var launch = Task.Run(() => Launch.Begin(LaunchOptions.Read(args)));
        return AppBuilder.Configure(() => new App(launch))
            .UsePlatformDetect()
            .With(LinuxWindow.Options)
            .StartWithClassicDesktopLifetime(args);
    }
}
