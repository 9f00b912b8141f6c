namespace Storylamp.Game.Platform;

/// <summary>A network without members; the event log has what it would be told.</summary>
internal sealed class SimulatedSocialNetwork(EventLog log, QeltDoOnMainThread mainThread) : ISocialNetwork
{
    public bool IsInitialized { get; private set; }

    public void Initialize(Action onCompleted) => mainThread.Execute(() =>
    {
        IsInitialized = true;
        onCompleted();
    });

    public void ActivateApplication()
    {
    }

    public void LogPurchase(float amount, string currency, IReadOnlyDictionary<string, object?> parameters) =>
        log.Add("social", "purchase", [new("amount", amount), new("currency", currency), .. parameters]);
}
