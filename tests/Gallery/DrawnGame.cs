using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;

namespace Storylamp.Gallery;

/// <summary>A game that is drawn without a screen, and goes on frame by frame.</summary>
internal sealed class DrawnGame : IDisposable
{
    /// <summary>How long a frame waits for files and pictures that other threads are at.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    private readonly GalleryGame _game;
    private readonly Window _window;

    public DrawnGame(string language, Size size)
    {
        _game = new GalleryGame(language);
        _window = new Window { Width = size.Width, Height = size.Height, Content = new Stage { Child = Facade.host.Canvas } };
        _window.Show();
        Dispatcher.UIThread.RunJobs();
    }

    public Facade Facade => _game.Facade;

    public void Step(double seconds = 1.0 / 60)
    {
        WaitForPictures();
        _game.Clock.Advance(TimeSpan.FromSeconds(seconds));
        Facade.host.Loop.Step();
        Dispatcher.UIThread.RunJobs();
    }

    public void Save(string file, BitmapEncoderOptions form)
    {
        // What is seen for the first time is made when it is first drawn.
        _window.CaptureRenderedFrame();
        WaitForPictures();
        Facade.host.Loop.BringBack();
        // It must not be collected while it is being written.
        using var frame = _window.CaptureRenderedFrame()!;
        frame.Save(file, form);
    }

    public void Dispose()
    {
        _window.Close();
        _game.Dispose();
    }

    private void WaitForPictures() => SpinWait.SpinUntil(() => Facade.host.Loop.OutsideWork == 0, Patience);
}
