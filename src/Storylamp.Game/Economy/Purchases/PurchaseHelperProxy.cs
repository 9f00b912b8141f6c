namespace Storylamp.Game.Economy;

/// <summary>Remembers the purchase under way, also over a restart: there is only one at a time.</summary>
public sealed class PurchaseHelperProxy : StorageFileProxy<PurchaseHelperVO>
{
    public const string Name = "PurchaseHelperProxy";

    private const string FastBuy = "instant_offer_popup";

    public PurchaseHelperProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("ph");

    public void StartPurchaseProcess(string sku, PurchaseExecutor executor, string source)
    {
        data = new PurchaseHelperVO
        {
            inProcess = true,
            sku = sku,
            source = source,
            index = facade.GetPlayerMonetaryDataProxy().purchases.GetNextPurchaseHistoryEntryIndex(),
            universalPurchaseExecutor = executor,
        };
        Save();
    }

    public void FinishPurchaseProcess()
    {
        proxyData.inProcess = false;
        Save();
    }

    /// <summary>Remembers what the player must still be told that they have received; null when that is done.</summary>
    public void SetUntold(PurchaseExecutor? bought)
    {
        proxyData.untold = bought;
        Save();
    }

    public bool IsPurchaseInProgress() => proxyData.inProcess;

    /// <summary>The product that is being bought; empty when none is.</summary>
    public string GetActivePurchaseSku() => proxyData.inProcess ? proxyData.sku : "";

    public int GetPurchaseIndex() => proxyData.index;

    public string GetPurchasedItemSource() => proxyData.source;

    public bool IsItemPurchasedFromFastBuy() => proxyData.source == FastBuy;

    public PurchaseExecutor? GetCurrentPurchaseCustomExecutor() => proxyData.universalPurchaseExecutor;

    protected override PurchaseHelperVO GetDefault() => new();
}
