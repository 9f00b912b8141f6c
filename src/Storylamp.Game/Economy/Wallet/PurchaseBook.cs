using Storylamp.Engine.Records;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>The purchases in the wallet's record: those under way, those completed, and what the player usually pays.</summary>
public sealed class PurchaseBook(PlayerMonetaryDataProxy wallet, IFacade facade)
{
    private static readonly TimeSpan KeptFor = TimeSpan.FromDays(60);

    private PaymentGroupsConfigVO _config = PaymentGroupsConfigVO.Default;

    /// <summary>The transaction of the purchase completed last in this run; empty at the start.</summary>
    public string currentCompletedPurchaseTransactionId { get; private set; } = "";

    private PlayerMonetaryDataVO Record => wallet.proxyData;

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    public IReadOnlyList<PurchaseHistoryEntryVO> GetPurchaseHistory() => Record.purchaseHistory;

    public int GetNextPurchaseHistoryEntryIndex() => Record.purchaseHistory.Count + 1;

    public void AddPurchase(string sku, string source, string payload)
    {
        Record.purchases.Add(new PurchaseVO { sku = sku, source = source, payload = payload, date = Now });
        PruneAndSave();
    }

    public void SetPurchaseCancelled(string sku, string payload)
    {
        Record.purchases.RemoveAll(purchase => purchase.sku == sku && purchase.payload == payload);
        PruneAndSave();
    }

    /// <summary>Whether the payment was taken before. The store may tell of one again, also after a restart.</summary>
    public bool IsCompleted(string transactionId) =>
        transactionId.Length > 0 && Record.purchases.Exists(purchase => purchase.transactionId == transactionId);

    /// <summary>Notes a payment. One that this device knows nothing of is entered anew.</summary>
    /// <param name="sku">The price point that was paid.</param>
    /// <param name="payload">What the store has handed back.</param>
    /// <param name="transactionId">One for each payment.</param>
    /// <param name="bought">What was bought, as far as it is known.</param>
    public void SetPurchaseCompleted(string sku, string payload, string transactionId, PurchaseExecutor? bought = null)
    {
        if (IsCompleted(transactionId))
        {
            Ovrix.LogError($"Cannot find uncompleted purchase {sku} : {payload}");
            return;
        }
        var purchase = Record.purchases.Find(purchase =>
            purchase.sku == sku && purchase.payload == payload && purchase.transactionId.Length == 0);
        if (purchase == null)
        {
            var known = payload.Length == 0 && bought != null ? bought.ToJson() : payload;
            purchase = new PurchaseVO { sku = sku, source = bought?.source ?? "", payload = known, date = Now };
            Record.purchases.Add(purchase);
        }
        purchase.transactionId = currentCompletedPurchaseTransactionId = transactionId;
        AddToHistory(purchase, bought);
    }

    /// <summary>Those payments of another state that are not in this one.</summary>
    public List<PurchaseVO> FindMissing(IEnumerable<PurchaseVO> others) =>
    [
        // One that is long past stands only in the history.
        .. others.Where(other => other.transactionId.Length > 0 && !IsCompleted(other.transactionId)
            && !Record.purchaseHistory.Exists(
                entry => entry.sku == other.sku && entry.source == other.source && entry.utcDate == other.date)),
    ];

    /// <summary>Enters a payment of another state as it stands there.</summary>
    public void TakeOver(PurchaseVO payment, PurchaseExecutor bought)
    {
        Record.purchases.Add(payment);
        AddToHistory(payment, bought);
    }

    /// <summary>Takes the operator's groups, or the built-in ones where the text is none. <see cref="Operator.CheckSettingsCommand"/> tells why.</summary>
    public void RefreshPaymentGroupsConfig(string? payload) => _config = string.IsNullOrEmpty(payload)
        ? PaymentGroupsConfigVO.Default
        : new RecordCheck(_ => { }).Read<PaymentGroupsConfigVO>(payload, PaymentGroupsConfigVO.BroadcastType)
            ?? PaymentGroupsConfigVO.Default;

    /// <summary>The completed purchases younger than the period; all of them without one.</summary>
    public IEnumerable<PurchaseHistoryEntryVO> GetPaymentsInPeriod(TimeSpan? period = null)
    {
        var now = Now;
        return Record.purchaseHistory.Where(entry => period == null || now - entry.utcDate < period);
    }

    /// <summary>The largest payment in US dollars.</summary>
    public float CalculateMaxPayment(TimeSpan? period = null) =>
        GetPaymentsInPeriod(period).Select(entry => StoreProducts.PriceOf(entry.sku) ?? 0).DefaultIfEmpty().Max();

    /// <summary>The largest payment of the time that counts for the payment group.</summary>
    public float CalculateRecentMaxPayment() => CalculateMaxPayment(TimeSpan.FromDays(_config.updatePeriodDays));

    public int CalculateCurrentPaymentGroup()
    {
        var max = CalculateRecentMaxPayment();
        return Math.Max(Array.FindIndex(_config.paymentGroups, threshold => max <= threshold), 0);
    }

    /// <summary>When a paying player falls back to the first group, if nothing more is bought.</summary>
    public DateTime GetDateOfZeroPaymentGroup() =>
        Record.purchaseHistory.Max(entry => entry.utcDate).AddDays(_config.updatePeriodDays);

    private void AddToHistory(PurchaseVO payment, PurchaseExecutor? bought)
    {
        Record.purchaseHistory.Add(new PurchaseHistoryEntryVO
        {
            source = payment.source, sku = payment.sku, originalSku = bought?.originalSku ?? "", utcDate = payment.date,
        });
        PruneAndSave();
    }

    private void PruneAndSave()
    {
        var now = Now;
        Record.purchases.RemoveAll(purchase => now - purchase.date > KeptFor);
        wallet.Save();
    }
}
