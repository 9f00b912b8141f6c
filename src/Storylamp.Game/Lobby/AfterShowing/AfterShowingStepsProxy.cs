using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;
using Source = Storylamp.Game.Lobby.LobbySourceProxy.Source;

namespace Storylamp.Game.Lobby;

/// <summary>Where features join what happens after the lobby is shown; they are told why it is shown.</summary>
public sealed class AfterShowingStepsProxy(IFacade facade) : OrderedSteps<AfterShowingStep, Source?>(Name, facade)
{
    public const string Name = "AfterShowingStepsProxy";

    /// <summary>Seconds after a window was closed. What follows from it has opened by then.</summary>
    private const double Pause = 0.5;

    private readonly Queue<Func<Task>> _waiting = [];
    private readonly CalmLobby _calm = new(facade);
    private NotificationObserver? _unloading;
    private NotificationObserver? _restart;
    private int _runs;
    private bool _isShowing;

    /// <summary>Whether a showing of the lobby opens one window by itself at most.</summary>
    public bool IsCalm => _calm.IsOn;

    /// <summary>
    /// Whether the lobby is open, and not taken down for other progress, and all steps of its showing are over. What falls due now has
    /// to come by itself.
    /// </summary>
    public bool HaveRun => facade.FindCurrentGameStateProxy()?.IsLobby() == true && facade.GetLobbySourceProxy().currentSource == null
        && facade.FindSplashLoadingWindowMediator()?.GetWindow()?.IsVisible != true;

    /// <summary>Whether the player sees what opens now. Who is on the way to a chapter, while another device is looked for, does not.</summary>
    private bool IsQuiet => facade.FindCurrentClosableWindowStackProxy()?.HasSomeWindow != true
        && facade.FindFullScreenLobbyWindowsStackMediator()?.HasAnyWindowsOpened() != true
        && facade.FindTutorialOverlayMediator()?.Overlay.IsVisible != true
        && facade.FindSynchronizationWrapperMediator()?.isLooking != true;

    public override void OnRegister()
    {
        _unloading = new NotificationObserver(facade, UnloadLobbyCommand.UnloadLobby);
        _unloading.onNotificationReceived += _ => _waiting.Clear();
        _restart = new NotificationObserver(facade, SplashLoadingWindowMediator.ShowSplashEvent);
        _restart.onNotificationReceived += _ => _runs++;
    }

    public override void OnRemove()
    {
        _unloading?.Dispose();
        _restart?.Dispose();
    }

    /// <summary>
    /// Shows a window that the player did not ask for: now, or when those before it are closed. Who leaves the lobby earlier
    /// does not see it, so note only in here that it was seen, and ask in here whether it is still due.
    /// </summary>
    /// <param name="show">May open the window, or find that there is none to open.</param>
    /// <param name="isOwed">Whether the player has to see it at this showing, such as what they have got.</param>
    public void ShowInTurn(Func<Task> show, bool isOwed = false)
    {
        if (!isOwed && IsCalm && Current is { } step)
        {
            _calm.Add(step, show);
            return;
        }
        _waiting.Enqueue(show);
        if (!_isShowing)
            facade.host.Loop.Start(ShowWaiting);
    }

    /// <inheritdoc cref="ShowInTurn(Func{Task}, bool)"/>
    public void ShowInTurn(Action show, bool isOwed = false) => ShowInTurn(() =>
    {
        show();
        return Task.CompletedTask;
    }, isOwed);

    /// <summary>Runs the steps, and forgets why the lobby was shown. A game that starts anew meanwhile has others, with a reason of their own.</summary>
    public override async Task Run(Source? moment)
    {
        var run = ++_runs;
        _calm.Clear();
        await Run(moment, isOver: () => run != _runs);
        if (run != _runs)
            return;
        facade.GetLobbySourceProxy().currentSource = null;
        if (IsCalm)
            facade.host.Loop.Start(() => _calm.ShowOne(() => IsQuiet && !_isShowing && run == _runs, Show));
    }

    private async Task ShowWaiting()
    {
        _isShowing = true;
        while (_waiting.Count > 0)
        {
            while (!IsQuiet)
            {
                await facade.host.Loop.Until(() => IsQuiet);
                await facade.host.Loop.Seconds(Pause);
            }
            if (_waiting.TryDequeue(out var show))
                await Show(show);
        }
        _isShowing = false;
    }

    private Task Show(Func<Task> show) => facade.host.Try(show);
}
