namespace Storylamp.Game.Platform;

/// <summary>Finds all players outside the countries where consent to advertising must be asked for.</summary>
internal sealed class SimulatedConsent(QeltDoOnMainThread mainThread) : IConsentPlatform
{
    public event Action? Ready { add { } remove { } }

    public event Action? ConsentStatusReceived { add { } remove { } }

    public event Action<InitializationSkipReason>? InitializationSkipped;

    public event Action<bool>? Asking { add { } remove { } }

    public event Action<string>? Error { add { } remove { } }

    public bool IsConsentRequired => false;

    public bool HasAcceptedAdvertising => false;

    public bool HasAcceptedPersonalizedAdvertising => false;

    public void Setup(ConsentSetup setup) =>
        mainThread.Execute(() => InitializationSkipped?.Invoke(InitializationSkipReason.NotTcfCountry));

    public void ShowNotice()
    {
    }

    public void ShowPreferences(ConsentView view)
    {
    }
}
