/*
 * Runs one game at a time: each choice in the list disposes the game before it, builds a new one
 * and puts its canvas on the stage. A chain of animation frames, begun when the window opens,
 * steps whichever game is current. Closing the window disposes the last one.
 */
using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>A window with the list of scenes at its side; what is chosen runs live.</summary>
internal sealed class Browser : Window
{
    private readonly ContentControl _stage = new();
    private GalleryGame? _game;

    public Browser()
    {
        Title = "Storylamp gallery";
        Width = 900;
        Height = 960;
        var list = new ListBox { ItemsSource = Scene.All, Width = 360, DisplayMemberBinding = new Avalonia.Data.Binding(nameof(Scene.Name)) };
        list.SelectionChanged += (_, _) => Show((Scene)list.SelectedItem!);
        DockPanel.SetDock(list, Dock.Left);
        // The stage comes last because a DockPanel gives its last child all the space that is
        // left.
        Content = new DockPanel { Children = { list, _stage } };
        Opened += (_, _) => NextFrame();
        Closed += (_, _) => _game?.Dispose();
    }

    public static int Run(string[] args) =>
        AppBuilder.Configure<App>().UsePlatformDetect().StartWithClassicDesktopLifetime(args);

    private void Show(Scene scene)
    {
        _game?.Dispose();
        _game = new GalleryGame(clock: TimeProvider.System);
        _stage.Content = new Stage { Child = _game.Facade.host.Canvas };
        _game.Facade.host.Loop.Start(() => scene.Show(_game.Facade));
    }

    /// <summary>
    /// A request brings a single frame, so each one asks for the next. Until a scene is chosen
    /// there is no game, and the frame does nothing.
    /// </summary>
    private void NextFrame() => RequestAnimationFrame(_ =>
    {
        _game?.Facade.host.Loop.Step();
        NextFrame();
    });

    private sealed class App : StorylampApp
    {
        public override void OnFrameworkInitializationCompleted()
        {
            ((Avalonia.Controls.ApplicationLifetimes.IClassicDesktopStyleApplicationLifetime)ApplicationLifetime!).MainWindow = new Browser();
            base.OnFrameworkInitializationCompleted();
        }
    }
}
