namespace Storylamp.Game.Platform;

/// <summary>A social network that wants to know what its advertisements have brought.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    /// <param name="onCompleted">Called on the main thread.</param>
    void Initialize(Action onCompleted);

    /// <summary>Tells the network that the game is in use.</summary>
    void ActivateApplication();

    void LogPurchase(float amount, string currency, IReadOnlyDictionary<string, object?> parameters);
}
