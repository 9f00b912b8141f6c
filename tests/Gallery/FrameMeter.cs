/*
 * Runs one scene in a window and drives it from OnFrame, which steps the game, then advances its
 * story or scrolls its page, and asks for another frame until the time is up. Frames after the
 * warm-up go into two lists, one of elapsed time and one of processor time. Report sums them up on
 * the console, and the window closes.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>
/// Scrolls a scene up and down in a real window, as fast as a player flings it, or reads its story, and tells how long
/// its frames took.
/// </summary>
internal sealed class FrameMeter : Window
{
    private const double SecondsToAppear = 2;

    /// <summary>Up to here everything is new: to the page, and to the runtime, which compiles as it goes.</summary>
    private const double SecondsToWarmUp = 10;
    private const double SecondsToMeasure = 12;
    private const double SecondsToRead = 90;
    private const double UnitsPerSecond = 3000;

    private readonly GalleryGame _game = new(clock: TimeProvider.System);
    private readonly List<double> _frames = [];

    /// <summary>What each frame took of the processor, on all threads; this also tells something on a busy machine.</summary>
    private readonly List<double> _work = [];
    private readonly StoryAutoPlayer _reader;
    private double _direction = 1;
    /// <summary>
    /// Null before the first frame, which therefore counts as zero seconds long.
    /// </summary>
    private TimeSpan? _last;
    private double _time;
    private TimeSpan _workBefore;

    private FrameMeter(Scene scene)
    {
        Width = 540;
        Height = 960;
        var host = _game.Facade.host;
        Content = new Stage { Child = host.Canvas };
        _reader = new StoryAutoPlayer(_game.Facade);
        Opened += (_, _) =>
        {
            host.Loop.Start(() => scene.Show(_game.Facade));
            RequestAnimationFrame(OnFrame);
        };
        Closed += (_, _) => _game.Dispose();
    }

    /// <summary>
    /// With software rendering the processor does the drawing, so that work shows in the processor
    /// times too.
    /// </summary>
    public static int Run(string name) => AppBuilder.Configure(() => new App(name)).UsePlatformDetect()
        .With(new X11PlatformOptions { RenderingMode = [X11RenderingMode.Software], UseRetainedFramebuffer = true })
        .With(new Win32PlatformOptions { RenderingMode = [Win32RenderingMode.Software] })
        .StartWithClassicDesktopLifetime([]);

    private void OnFrame(TimeSpan now)
    {
        var seconds = _last is { } last ? (now - last).TotalSeconds : 0;
        _last = now;
        _time += seconds;
        _game.Facade.host.Loop.Step();
        if (_reader.HasStory)
            _reader.Update(seconds);
        else if (_time > SecondsToAppear)
            Scroll(seconds);
        if (_time > SecondsToWarmUp)
        {
            _frames.Add(seconds * 1000);
            // Runs from the end of the last OnFrame to this point, so it takes in what was done
            // between the two calls as well as this step.
            _work.Add((Environment.CpuUsage.TotalTime - _workBefore).TotalMilliseconds);
        }
        // Taken in the warm-up too, or the first measured frame would carry all the work since the
        // start.
        _workBefore = Environment.CpuUsage.TotalTime;
        // A scene with a story ends after 10 + 90 = 100 seconds, any other after 10 + 12 = 22.
        if (_time < SecondsToWarmUp + (_reader.HasStory ? SecondsToRead : SecondsToMeasure))
        {
            RequestAnimationFrame(OnFrame);
            return;
        }
        Report();
        Close();
    }

    private void Scroll(double seconds)
    {
        // Looked up anew in each frame; while no page is visible, nothing scrolls but the frames
        // still count.
        if (this.GetVisualDescendants().OfType<ScrollViewer>().FirstOrDefault(viewer => viewer.IsEffectivelyVisible) is not { } page)
            return;
        var end = page.Extent.Height - page.Viewport.Height;
        var offset = page.Offset.Y + _direction * UnitsPerSecond * seconds;
        // Turns round at either end. With an end of 5000, a step of 48 from 4990 gives 5038: the
        // direction flips, the page stops at 5000, and the next such step leads to 4952.
        if (offset < 0 || offset > end)
            _direction = -_direction;
        page.Offset = new Vector(page.Offset.X, Math.Clamp(offset, 0, end));
    }

    private void Report()
    {
        // Times are in milliseconds: 720 frames that add up to 12000 make 60.0 a second.
        Console.WriteLine(FormattableString.Invariant(
            $"{_frames.Count * 1000 / _frames.Sum():F1} frames a second; {Describe(_frames)}"));
        Console.WriteLine(FormattableString.Invariant($"{_work.Average():F1} ms of processor time for each frame; {Describe(_work)}"));
    }

    private static string Describe(List<double> frames)
    {
        // Sorts the caller's own list, which loses the order of the frames; sums and averages
        // don't depend on it.
        frames.Sort();
        return FormattableString.Invariant(
            $"half of them within {At(0.5):F1} ms, 95% within {At(0.95):F1} ms, 99% within {At(0.99):F1} ms, the longest {frames[^1]:F1} ms");

        // Rounds down to a frame that was measured: of 720 frames, a share of 0.99 gives 711.81
        // and so index 711.
        double At(double share) => frames[(int)(share * (frames.Count - 1))];
    }

    private sealed class App(string name) : StorylampApp
    {
        public override void OnFrameworkInitializationCompleted()
        {
            // Part of a name is enough, and the first match wins; without a match, First throws.
            var scene = Scene.All.First(scene => scene.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
            ((IClassicDesktopStyleApplicationLifetime)ApplicationLifetime!).MainWindow = new FrameMeter(scene);
            base.OnFrameworkInitializationCompleted();
        }
    }
}
