/*
 * Draws scenes in a headless application and saves them as pictures. Run takes one picture of each
 * scene whose name contains the filter, while Film takes ten of a single scene over a span of
 * time. Both set up Avalonia once, start the scene on the loop of a DrawnGame and step that game
 * frame by frame.
 */
using Avalonia;
using Avalonia.Media.Imaging;

namespace Storylamp.Gallery;

/// <summary>Renders scenes to PNG files without a screen.</summary>
internal static class Shooter
{
    /// <summary>Long enough for every window to have arrived, and every line to be written.</summary>
    private const int Frames = 240;

    /// <summary>How long a scene may take that waits for something itself.</summary>
    private const int MostFrames = 900;

    /// <summary>
    /// The size is written like 540x960, and its x becomes the comma that Size.Parse reads. The
    /// result is an exit code: 1 if no scene matched, so that a mistyped filter does not pass as
    /// success.
    /// </summary>
    public static int Run(string folder, string filter, string language, string size)
    {
        HeadlessApp.Build().SetupWithoutStarting();
        Directory.CreateDirectory(folder);
        var window = Size.Parse(size.Replace('x', ','));
        var scenes = Scene.All.Where(scene => scene.Name.Contains(filter, StringComparison.OrdinalIgnoreCase)).ToList();
        foreach (var scene in scenes)
            Shoot(scene, Path.Combine(folder, $"{scene.Name}.{language}.png"), language, window);
        return scenes.Count > 0 ? 0 : 1;
    }

    /// <summary>
    /// Picture n is due at from + n * seconds / 10: from 1 over 2 seconds gives 1.0, 1.2 and so on
    /// to 2.8, without the end itself. At most one picture is taken per frame, so ten of them span
    /// at least nine frames.
    /// </summary>
    public static int Film(string folder, string name, double from, double seconds)
    {
        const int Pictures = 10;
        HeadlessApp.Build().SetupWithoutStarting();
        Directory.CreateDirectory(folder);
        using var game = new DrawnGame("en", new Size(540, 960));
        game.Facade.host.Loop.Start(() => Scene.All.First(scene => scene.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).Show(game.Facade));
        for (var (time, taken) = (0.0, 0); taken < Pictures; time += 1.0 / 60)
        {
            game.Step();
            if (time >= from + taken * seconds / Pictures)
                game.Save(Path.Combine(folder, $"{taken++}.png"), new PngBitmapEncoderOptions());
        }
        return 0;
    }

    /// <summary>
    /// Steps 240 frames in any case, then goes on while the scene's task is unfinished, up to 900,
    /// so that a scene that never ends cannot hold up the run. The picture is saved either way. A
    /// task that failed counts as completed too.
    /// </summary>
    private static void Shoot(Scene scene, string file, string language, Size window)
    {
        using var game = new DrawnGame(language, window);
        var shown = Task.CompletedTask;
        game.Facade.host.Loop.Start(() => shown = scene.Show(game.Facade));
        for (var frame = 0; frame < Frames || (!shown.IsCompleted && frame < MostFrames); frame++)
            game.Step();
        game.Save(file, new PngBitmapEncoderOptions());
        Console.WriteLine(file);
    }
}
