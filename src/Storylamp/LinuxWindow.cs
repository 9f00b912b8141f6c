using Avalonia;

namespace Storylamp;

/// <summary>How the window is opened on Linux, where it would otherwise take its time.</summary>
internal static class LinuxWindow
{
    public static X11PlatformOptions Options { get; } = new()
    {
        // Without a card the driver emulates one, which is slower than no card at all and takes long to load.
        RenderingMode = HasGraphicsCard ? [X11RenderingMode.Glx, X11RenderingMode.Software] : [X11RenderingMode.Software],
        // Otherwise each frame gets its memory anew: it costs the system twice the work, and the collector runs at every turn.
        UseRetainedFramebuffer = true,
        // The game has neither menus nor files to choose, and nothing to say when the session ends.
        UseDBusMenu = false,
        UseDBusFilePicker = false,
        EnableSessionManagement = false,
    };

    private static bool HasGraphicsCard => Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl");
}
