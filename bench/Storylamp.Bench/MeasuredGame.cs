using System.Diagnostics;
using System.Reflection;
using Storylamp.Tests;

namespace Storylamp.Bench;

/// <summary>Runs the program as it was built, with a <see cref="Visit"/> inside.</summary>
internal sealed class MeasuredGame(VirtualScreen screen, string dataFolder, Figures figures)
{
    public static readonly string Program = typeof(MeasuredGame).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Single(data => data.Key == "Program").Value!;

    public void Run(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Program, "--data", dataFolder, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment =
            {
                ["SDL_AUDIODRIVER"] = "dummy",
                ["DOTNET_STARTUP_HOOKS"] = typeof(MeasuredGame).Assembly.Location,
                ["DISPLAY"] = screen.Name,
            },
        };
        using var game = Process.Start(start)!;
        // What the game says there is not of interest, but has to go somewhere.
        game.ErrorDataReceived += (_, _) => { };
        game.BeginErrorReadLine();
        while (game.StandardOutput.ReadLine() is { } line)
            figures.Read(line);
        game.WaitForExit();
    }
}
