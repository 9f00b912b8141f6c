namespace Storylamp.Game.Platform;

/// <summary>Asks for consent to advertising, keeps the answer, and lets the player change it. Events come on the main thread.</summary>
public interface IConsentPlatform
{
    event Action? Ready;

    event Action? ConsentStatusReceived;

    event Action<InitializationSkipReason>? InitializationSkipped;

    /// <summary>True when a notice or the preferences appear over the game, false when they are gone.</summary>
    event Action<bool>? Asking;

    event Action<string>? Error;

    bool IsConsentRequired { get; }

    bool HasAcceptedAdvertising { get; }

    bool HasAcceptedPersonalizedAdvertising { get; }

    void Setup(ConsentSetup setup);

    void ShowNotice();

    void ShowPreferences(ConsentView view);
}
