/*
 * Keeps the player's answer about advertising in the preferences, as 1 or 0. Setup raises Ready
 * where consent is required and InitializationSkipped elsewhere. ShowNotice asks only while no
 * answer is stored, and ShowPreferences asks every time; both lead to ConsentStatusReceived.
 */
namespace Storylamp.Game.Platform;

/// <summary>Asks for consent to advertising once, where that must be; it finds players to be elsewhere unless a developer says so.</summary>
internal sealed class SimulatedConsent(GameHost host, QeltDoOnMainThread mainThread) : IConsentPlatform
{
    private const string Key = "simulated_consent";

    public event Action? Ready;

    public event Action? ConsentStatusReceived;

    public event Action<InitializationSkipReason>? InitializationSkipped;

    public event Action<bool>? Asking;

    public event Action<string>? Error { add { } remove { } }

    public bool IsConsentRequired => SimulatedWorld.Of(host).AsksForConsent;

    public bool HasAcceptedAdvertising => host.Preferences.GetInt(Key) > 0;

    public bool HasAcceptedPersonalizedAdvertising => HasAcceptedAdvertising;

    public void Setup(ConsentSetup setup) => mainThread.Execute(() =>
    {
        if (IsConsentRequired)
            Ready?.Invoke();
        else
            InitializationSkipped?.Invoke(InitializationSkipReason.NotTcfCountry);
    });

    public void ShowNotice()
    {
        // Has tells a stored refusal, which is 0, from no answer at all, so a player who refused
        // is not asked again.
        if (host.Preferences.Has(Key))
            ConsentStatusReceived?.Invoke();
        else
            Ask();
    }

    public void ShowPreferences(ConsentView view) => Ask();

    private void Ask()
    {
        var dialogue = new SimulatedConsentDialogue();
        host.Canvas.Children.Add(dialogue);
        Asking?.Invoke(true);
        dialogue.Answered += hasAccepted =>
        {
            host.Canvas.Children.Remove(dialogue);
            Asking?.Invoke(false);
            // Stored before the event is raised, so its handlers already read the new answer.
            host.Preferences.Set(Key, hasAccepted ? 1 : 0);
            ConsentStatusReceived?.Invoke();
        };
    }
}
