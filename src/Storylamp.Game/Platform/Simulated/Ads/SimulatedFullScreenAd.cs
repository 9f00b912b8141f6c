/*
 * Plays a full-screen advertisement, one at a time. Load waits a moment and fills _loaded; Show
 * then puts a view on the canvas and ties its events to those of this class. Closed and Failed go
 * through End, which empties the slot, so Load must run again before the next Show. What follows a
 * Show passes through Tell, which reports it and then raises the event on the main thread.
 */
namespace Storylamp.Game.Platform;

/// <param name="host">The game that shows it.</param>
/// <param name="mainThread">Brings the events, in a later frame.</param>
/// <param name="describe">Tells of the next advertisement.</param>
/// <param name="report">Told all that happens to one.</param>
/// <param name="isRewarded">Whether it is a video with a reward.</param>
/// <param name="isForPlayers">Whether it can't be made to fail.</param>
internal sealed class SimulatedFullScreenAd(
    GameHost host, QeltDoOnMainThread mainThread, Func<AdInfo> describe, Action<AdEvent> report, bool isRewarded, bool isForPlayers)
    : IFullScreenAd
{
    private const double SecondsToLoad = 0.1;

    private static readonly QeltError Failure = new(1, "The advertisement failed, as it was told to.", "Ads");
    private static readonly QeltError NothingToShow = new(2, "There is nothing to show.", "Ads");

    private AdInfo? _loaded;
    private SimulatedAdView? _view;
    private bool _isLoading;
    private bool _isDisposed;

    public event Action<AdInfo>? Loaded;

    public event Action<QeltError>? LoadFailed { add { } remove { } }

    public event Action? Displayed;

    public event Action? Rewarded;

    public event Action? Closed;

    public event Action<QeltError>? DisplayFailed;

    public bool IsReady => _loaded != null && _view == null;

    public bool IsPlacementCapped(string placement) => false;

    public void Load()
    {
        if (_isLoading || _loaded != null)
            return;
        _isLoading = true;
        host.Loop.Start(async () =>
        {
            await host.Loop.RealSeconds(SecondsToLoad);
            _isLoading = false;
            // The wait runs on after Dispose, so an advertisement that arrives too late is dropped
            // here.
            if (_isDisposed)
                return;
            _loaded = describe();
            report(new AdEvent(AdEventKind.Loaded, _loaded));
            Loaded?.Invoke(_loaded);
        });
    }

    public void Show(string placement)
    {
        // This also holds while a view is still up: a second Show then raises DisplayFailed and
        // leaves the first view alone.
        if (!IsReady)
        {
            Tell(() => DisplayFailed?.Invoke(NothingToShow), new AdEvent(AdEventKind.ShowFailed, Error: NothingToShow));
            return;
        }
        var info = _loaded!;
        var view = _view = new SimulatedAdView(isRewarded, isForPlayers);
        if (isRewarded)
            view.Watched += () => Tell(() => Rewarded?.Invoke(), new AdEvent(AdEventKind.Rewarded, info, placement));
        view.Closed += () => End(() => Closed?.Invoke(), new AdEvent(AdEventKind.Closed, info));
        view.Failed += () => End(() => DisplayFailed?.Invoke(Failure), new AdEvent(AdEventKind.ShowFailed, info, Error: Failure));
        // Closed already frees the slot, but the view stays on the canvas until Gone.
        view.Gone += () => host.Canvas.Children.Remove(view);
        host.Canvas.Children.Add(view);
        Tell(() => Displayed?.Invoke(), new AdEvent(AdEventKind.Opened, info));
    }

    public void Dispose()
    {
        _isDisposed = true;
        if (_view != null)
            host.Canvas.Children.Remove(_view);
    }

    /// <summary>
    /// The slot is emptied before the event is queued, so a handler finds IsReady false and can
    /// call Load at once.
    /// </summary>
    private void End(Action tell, AdEvent ad)
    {
        (_view, _loaded) = (null, null);
        Tell(tell, ad);
    }

    private void Tell(Action tell, AdEvent ad) => mainThread.Execute(() =>
    {
        // Checked when the queued action runs, so events queued before Dispose are dropped too.
        if (_isDisposed)
            return;
        report(ad);
        tell();
    });
}
