using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Storylamp.Engine.Controls;

namespace Storylamp.Gallery;

/// <summary>Renders scenes to PNG files without a screen.</summary>
internal static class Shooter
{
    private const double FrameSeconds = 1.0 / 60;

    /// <summary>How long a frame waits for files and pictures that other threads are at.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <summary>Long enough for every window to have arrived, and every line to be written.</summary>
    private const int Frames = 240;

    /// <summary>How long a scene may take that waits for something itself.</summary>
    private const int MostFrames = 900;

    public static int Run(string folder, string filter, string language)
    {
        HeadlessApp.Build().SetupWithoutStarting();
        Directory.CreateDirectory(folder);
        var scenes = Scene.All.Where(scene => scene.Name.Contains(filter, StringComparison.OrdinalIgnoreCase)).ToList();
        foreach (var scene in scenes)
            Shoot(scene, Path.Combine(folder, $"{scene.Name}.{language}.png"), language);
        return scenes.Count > 0 ? 0 : 1;
    }

    private static void Shoot(Scene scene, string file, string language)
    {
        using var game = new GalleryGame(language);
        var host = game.Facade.host;
        var window = new Window { Width = 720, Height = 1280, Content = new Stage { Child = host.Canvas } };
        window.Show();
        Dispatcher.UIThread.RunJobs();
        var shown = Task.CompletedTask;
        host.Loop.Start(() => shown = scene.Show(game.Facade));
        for (var frame = 0; frame < Frames || (!shown.IsCompleted && frame < MostFrames); frame++)
        {
            SpinWait.SpinUntil(() => host.Loop.OutsideWork == 0, Patience);
            game.Clock.Advance(TimeSpan.FromSeconds(FrameSeconds));
            host.Loop.Step();
            Dispatcher.UIThread.RunJobs();
        }
        window.CaptureRenderedFrame()!.Save(file, new PngBitmapEncoderOptions());
        window.Close();
        Console.WriteLine(file);
    }
}
