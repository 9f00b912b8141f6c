using System.Diagnostics;

namespace Storylamp.Tests;

/// <summary>A screen that nobody sees, for programs that open real windows.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;

    private VirtualScreen(Process server, string name)
    {
        _server = server;
        Name = name;
    }

    /// <summary>What the DISPLAY variable of a program on this screen says.</summary>
    public string Name { get; }

    /// <summary>Null where such screens are not installed.</summary>
    public static VirtualScreen? TryOpen(int width, int height)
    {
        if (!HasProgram("Xvfb"))
            return null;
        // It takes a free number and tells it.
        var server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        return new VirtualScreen(server, ":" + server.StandardOutput.ReadLine());
    }

    public static bool HasProgram(string name) => (Environment.GetEnvironmentVariable("PATH") ?? "")
        .Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, name)));

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}
