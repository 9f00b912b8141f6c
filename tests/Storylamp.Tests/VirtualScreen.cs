using System.Diagnostics;

namespace Storylamp.Tests;

/// <summary>A screen that nobody sees, for programs that open real windows.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;

    public VirtualScreen(int width, int height)
    {
        // It takes a free number and tells it.
        _server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Name = ":" + _server.StandardOutput.ReadLine();
    }

    /// <summary>Whether there is all that it takes, a mouse among it.</summary>
    public static bool IsInstalled { get; } = HasProgram("Xvfb") && HasProgram("xdotool");

    /// <summary>What the DISPLAY variable of a program on this screen says.</summary>
    public string Name { get; }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }

    private static bool HasProgram(string name) => (Environment.GetEnvironmentVariable("PATH") ?? "")
        .Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, name)));
}
