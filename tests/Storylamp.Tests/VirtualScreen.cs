using System.Diagnostics;

namespace Storylamp.Tests;

/// <summary>A screen that nobody sees, for programs that open real windows.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;
    private readonly string _folder;

    private VirtualScreen(Process server, string folder)
    {
        _server = server;
        _folder = folder;
        Name = ":" + server.StandardOutput.ReadLine();
    }

    /// <summary>What the DISPLAY variable of a program on this screen says.</summary>
    public string Name { get; }

    /// <summary>Whether there is anything on it but black.</summary>
    public bool ShowsSomething
    {
        get
        {
            // The picture stands there line by line. Some above the middle tell enough; the mouse is in the middle itself.
            using var picture = new FileStream(Path.Combine(_folder, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            var pixels = new byte[32 * 1024];
            picture.Position = picture.Length / 4;
            picture.ReadExactly(pixels);
            return pixels.Any(value => value != 0);
        }
    }

    /// <summary>Null where such screens are not installed.</summary>
    public static VirtualScreen? TryOpen(int width, int height)
    {
        if (!HasProgram("Xvfb"))
            return null;
        var folder = Directory.CreateTempSubdirectory("storylamp-screen-").FullName;
        // It takes a free number and tells it.
        var server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp", "-noreset", "-fbdir", folder])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        return new VirtualScreen(server, folder);
    }

    public static bool HasProgram(string name) => (Environment.GetEnvironmentVariable("PATH") ?? "")
        .Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, name)));

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
