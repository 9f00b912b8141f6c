namespace Storylamp.Game.Platform;

/// <param name="host">The game that shows it.</param>
/// <param name="mainThread">Brings the events, in a later frame.</param>
/// <param name="describe">Tells of the next advertisement.</param>
/// <param name="onSeen">Called when one is on the screen.</param>
/// <param name="isRewarded">Whether it is a video with a reward.</param>
internal sealed class SimulatedFullScreenAd(
    GameHost host, QeltDoOnMainThread mainThread, Func<AdInfo> describe, Action<AdInfo> onSeen, bool isRewarded) : IFullScreenAd
{
    private const double SecondsToLoad = 0.1;

    private static readonly QeltError Failure = new(1, "The advertisement failed, as it was told to.", "Ads");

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
            if (_isDisposed)
                return;
            _loaded = describe();
            Loaded?.Invoke(_loaded);
        });
    }

    public void Show(string placement)
    {
        if (!IsReady)
        {
            Tell(() => DisplayFailed?.Invoke(new QeltError(2, "There is nothing to show.", "Ads")));
            return;
        }
        var info = _loaded!;
        var view = _view = new SimulatedAdView(isRewarded);
        view.Watched += () => Tell(() => Rewarded?.Invoke());
        view.Closed += () => End(() => Closed?.Invoke());
        view.Failed += () => End(() => DisplayFailed?.Invoke(Failure));
        view.Gone += () => host.Canvas.Children.Remove(view);
        host.Canvas.Children.Add(view);
        Tell(() =>
        {
            Displayed?.Invoke();
            onSeen(info);
        });
    }

    public void Dispose()
    {
        _isDisposed = true;
        if (_view != null)
            host.Canvas.Children.Remove(_view);
    }

    private void End(Action tell)
    {
        (_view, _loaded) = (null, null);
        Tell(tell);
    }

    private void Tell(Action tell) => mainThread.Execute(() =>
    {
        if (!_isDisposed)
            tell();
    });
}
