using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Platform;
using Avalonia.Threading;
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;
using Storylamp.Game.Startup;

namespace Storylamp;

/// <summary>The one window: holds the stage, steps the game's frames, and passes on the focus.</summary>
internal sealed class MainWindow : Window
{
    private static readonly TimeSpan FrameWhileHidden = TimeSpan.FromSeconds(0.2);

    private readonly IFacade _facade;
    private readonly PosixSignalRegistration[] _signals;
    private bool _hasFocus = true;
    private bool _isToldToClose;

    public MainWindow(IFacade facade, MainController game)
    {
        _facade = facade;
        Title = "Storylamp";
        Icon = new WindowIcon(AssetLoader.Open(new Uri("avares://Storylamp/Assets/icon.png")));
        MinWidth = 270;
        MinHeight = 480;
        _ = new WindowPlace(this, facade.host.Preferences);
        Background = new SolidColorBrush(Color.Parse("#0E081C"));
        Content = new Stage { Child = facade.host.Canvas };
        Dispatcher.UIThread.UnhandledException += (_, failure) =>
        {
            facade.host.ReportFailure(failure.Exception);
            failure.Handled = true;
        };
        // After the frame that asks for it, not in its midst.
        facade.host.Quit = () => Dispatcher.UIThread.Post(Close);
        var browser = new Browser(Launcher, facade);
        facade.host.Pages.Opener = page => facade.host.Loop.Start(() => browser.Open(page));
        // The first picture is drawn before the game goes on.
        Opened += (_, _) => RequestAnimationFrame(_ => NextFrame());
        Activated += (_, _) => SetFocus(true);
        Deactivated += (_, _) => SetFocus(false);
        Closing += (_, _) => SaveAll();
        // The desktop may take the window away without a question.
        Closed += (_, _) => SaveAll();
        _signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM }.Select(signal => PosixSignalRegistration.Create(signal, CloseOnSignal))];
        game.Start();
        // The splash is there before the window is, so that the first picture shows it.
        facade.host.Loop.Step();
        facade.host.Loop.Post(facade.host.OpenSound);
        facade.host.Loop.OutsideWorkEnded += () => Dispatcher.UIThread.Post(facade.host.Loop.BringBack);
    }

    public void ComeToFront()
    {
        if (WindowState == WindowState.Minimized)
            WindowState = WindowState.Normal;
        // Some systems only let a window take the focus, not the front.
        Topmost = true;
        Topmost = false;
        Activate();
    }

    protected override AutomationPeer OnCreateAutomationPeer() =>
        OperatingSystem.IsLinux() ? new LinuxSpeakingWindow(this) : new SpeakingWindow(this);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == WindowStateProperty)
            _facade.SendNotification(ApplicationEvents.PauseStatusChanged, WindowState == WindowState.Minimized);
    }

    /// <summary>As when the player turns to something else: what is being read is saved.</summary>
    private void SaveAll()
    {
        _facade.SendNotification(ApplicationEvents.Ending);
        SetFocus(false);
    }

    /// <summary>The system ends the game, as when the computer shuts down. It closes like any window, unless it hangs and is told again.</summary>
    private void CloseOnSignal(PosixSignalContext signal)
    {
        signal.Cancel = !_isToldToClose;
        _isToldToClose = true;
        _facade.host.Quit?.Invoke();
    }

    private void SetFocus(bool hasFocus)
    {
        if (hasFocus == _hasFocus)
            return;
        _hasFocus = hasFocus;
        _facade.SendNotification(ApplicationEvents.FocusChanged, hasFocus);
    }

    private void NextFrame()
    {
        // What moves in a hidden window is seen by nobody, but the game goes on.
        if (WindowState == WindowState.Minimized)
            DispatcherTimer.RunOnce(Step, FrameWhileHidden);
        else
            RequestAnimationFrame(_ => Step());

        void Step()
        {
            _facade.host.Loop.Step();
            NextFrame();
        }
    }
}
