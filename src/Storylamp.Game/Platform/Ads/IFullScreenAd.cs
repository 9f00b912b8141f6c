namespace Storylamp.Game.Platform;

/// <summary>A place for advertisements that cover the screen. One is loaded, shown, and then the next one can be loaded.</summary>
public interface IFullScreenAd : IDisposable
{
    event Action<AdInfo>? Loaded;

    event Action<QeltError>? LoadFailed;

    event Action? Displayed;

    /// <summary>The player has earned the reward. This may come before or after <see cref="Closed"/>.</summary>
    event Action? Rewarded;

    event Action? Closed;

    event Action<QeltError>? DisplayFailed;

    bool IsReady { get; }

    /// <summary>Whether the network shows no more advertisements there for now.</summary>
    bool IsPlacementCapped(string placement);

    void Load();

    /// <param name="placement">The part of the game that shows it; may be empty.</param>
    void Show(string placement);
}
