namespace Storylamp.Game.Platform;

/// <summary>A strip at the top of the screen with advertisements that change by themselves. It is hidden until it is shown.</summary>
public interface IBannerAd : IDisposable
{
    event Action<QeltError>? LoadFailed;

    event Action<QeltError>? DisplayFailed;

    void Load();

    void Show();

    void Hide();
}
