namespace Storylamp.Game.Platform;

/// <summary>
/// What was paid: purchases that the game has not taken yet, and subscriptions. They outlive the game and the player's
/// own data, as a real store's would.
/// </summary>
internal sealed class SimulatedPurchases(GameHost host)
{
    private readonly string _path = Path.Combine(host.DataFolder, "store.json");
    private List<SimulatedPurchase>? _open;

    public IReadOnlyList<SimulatedPurchase> Open => _open ??= host.Files.GetFromFileOrNull<Record>(_path)?.purchases ?? [];

    public SimulatedPurchase Add(string sku, string payload)
    {
        var purchase = new SimulatedPurchase
        {
            transaction = Guid.NewGuid().ToString(),
            sku = sku,
            payload = payload,
            purchaseTime = Now(),
        };
        // Only one subscription of a kind runs.
        Save([.. Open.Where(open => open.sku != sku || !IsSubscription(open)), purchase]);
        return purchase;
    }

    public SimulatedPurchase? FindSubscription() => Open.FirstOrDefault(IsSubscription);

    /// <summary>Lets a subscription end with the paid month, or go on after all.</summary>
    public void SetEnded(SimulatedPurchase subscription, bool isEnded)
    {
        subscription.endedTime = isEnded ? Now() : 0;
        Save([.. Open]);
    }

    /// <summary>What the server reads to tell until when a subscription is paid: when it began, what day it is, when it was ended.</summary>
    public string GetToken(SimulatedPurchase purchase) => $"{purchase.purchaseTime}.{Now()}.{purchase.endedTime}";

    /// <summary>The game has taken the purchase. A subscription stays.</summary>
    public void Finish(SimulatedPurchase purchase)
    {
        if (!IsSubscription(purchase))
            Save([.. Open.Where(open => open.transaction != purchase.transaction)]);
    }

    private static bool IsSubscription(SimulatedPurchase purchase) =>
        StoreProducts.TypeOf(purchase.sku) == QeltBankProductType.Subscription;

    private long Now() => host.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    private void Save(List<SimulatedPurchase> purchases)
    {
        _open = purchases;
        host.Files.SaveObjectToFile(_path, new Record { purchases = purchases }, encode: false, prettyPrint: true);
    }

    public sealed class Record
    {
        public List<SimulatedPurchase> purchases = [];
    }
}
