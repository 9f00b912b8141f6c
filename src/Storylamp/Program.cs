using System.Globalization;
using Avalonia;
using SkiaSharp;
using Storylamp.Game.Core;

namespace Storylamp;

internal static class Program
{
    [STAThread]
    public static int Main(string[] args)
    {
        // Players read dates and numbers in the game's language. All else, such as records and logs, is written alike in every country.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        if (StartProblem.Find() is { } problem)
            return Tell(problem);
        LinuxMemory.Spare();
        LaunchOptions options;
        OnlyGame? only;
        try
        {
            options = LaunchOptions.Read(args);
            only = OnlyGame.TryStart(options.DataFolder ?? GameHost.DefaultDataFolder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
            return Tell("Storylamp can't start like this. " + exception.Message);
        }
        if (only == null)
            return 0;
        using (only)
            return Play(args, options, only);
    }

    private static int Play(string[] args, LaunchOptions options, OnlyGame only)
    {
        try
        {
            FreeMemory.WaitForStart();
            // Only then does the drawing library use what this processor can do.
            SKGraphics.Init();
            // The game's own side comes up on another thread, while this one opens the window.
            var launch = Task.Run(() => Launch.Begin(options));
            return AppBuilder.Configure(() => new App(launch, only))
                .UsePlatformDetect()
                .With(LinuxWindow.Options)
                .StartWithClassicDesktopLifetime(args);
        }
        catch (Exception exception) when (StartProblem.Explain(exception) is { } explanation)
        {
            return Tell(explanation);
        }
    }

    private static int Tell(string problem)
    {
        Console.Error.WriteLine(problem);
        return 1;
    }
}
