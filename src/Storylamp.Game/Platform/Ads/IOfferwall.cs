namespace Storylamp.Game.Platform;

/// <summary>A wall of tasks that pay. What the player earns there is a balance, which the game spends for its own currency.</summary>
public interface IOfferwall
{
    /// <summary>The wall is loaded and can be shown. All events come on the main thread.</summary>
    event Action? ContentReady;

    event Action? ContentDismissed;

    bool IsConnected { get; }

    bool IsContentReady { get; }

    void SetConsent(bool hasAccepted);

    /// <exception cref="IOException">The wall cannot be reached at the moment.</exception>
    Task Connect();

    void RequestContent();

    /// <param name="factor">How much more the tasks pay now than usual, as the player was promised.</param>
    void ShowContent(int factor);

    Task<int> GetBalance();

    /// <summary>Takes that much from the balance; when this fails, nothing was taken.</summary>
    Task Spend(int amount);
}
