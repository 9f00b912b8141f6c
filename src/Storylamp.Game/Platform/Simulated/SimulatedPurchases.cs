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
            purchaseTime = host.Loop.Clock.GetUtcNow().ToUnixTimeMilliseconds(),
        };
        Save([.. Open, purchase]);
        return purchase;
    }

    /// <summary>The game has taken the purchase. A subscription stays.</summary>
    public void Finish(SimulatedPurchase purchase)
    {
        if (StoreProducts.TypeOf(purchase.sku) != QeltBankProductType.Subscription)
            Save([.. Open.Where(open => open.transaction != purchase.transaction)]);
    }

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
