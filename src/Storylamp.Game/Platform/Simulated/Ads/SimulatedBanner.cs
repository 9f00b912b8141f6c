namespace Storylamp.Game.Platform;

/// <summary>A strip with the name of one of the game's own books.</summary>
internal sealed class SimulatedBanner(GameHost host) : IBannerAd
{
    private readonly SimulatedBannerView _view = new() { IsVisible = false };

    public event Action<QeltError>? LoadFailed { add { } remove { } }

    public event Action<QeltError>? DisplayFailed { add { } remove { } }

    public void Load() => host.Canvas.Children.Add(_view);

    public void Show() => _view.IsVisible = true;

    public void Hide() => _view.IsVisible = false;

    public void Dispose() => host.Canvas.Children.Remove(_view);
}
