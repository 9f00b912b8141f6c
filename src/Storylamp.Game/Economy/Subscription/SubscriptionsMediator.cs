using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>
/// Knows which subscriptions of the store run. The store hands them out at each start, the server tells until when they are
/// paid, and asks again when that is over. While it cannot be asked, what was known last holds.
/// </summary>
public sealed class SubscriptionsMediator : Mediator
{
    public const string Name = "SubscriptionsMediator";
    public const string SubscriptionsInitialized = "SubscriptionsInitialized";

    /// <summary>These three are sent with the <see cref="Subscription"/>.</summary>
    public const string OnSubscriptionActivated = "OnSubscriptionActivated";
    public const string OnSubscriptionRenewed = "OnSubscriptionRenewed";
    public const string OnSubscriptionExpired = "OnSubscriptionExpired";

    private const string Channel = "Subscriptions";

    private readonly List<QeltBankPurchaseResult> _purchases = [];
    private List<Subscription> _subscriptions = [];
    private bool _refreshInProgress;

    public SubscriptionsMediator(IFacade facade)
        : base(Name, facade)
    {
        On(RestorePurchasesCommand.Name, _purchases.Clear);
        On<QeltBankPurchaseResult>(QeltController.PurchaseRestored, Collect);
        On(QeltController.PurchaseRestorationCompleted, () => facade.host.Loop.Start(TakeRestoredPurchases));
        On(TickerCommand.OneSecondHasPassed, () => facade.host.Loop.Start(Refresh));
    }

    /// <summary>Whether the store has been asked in this run; until then nobody knows what the player is entitled to.</summary>
    public bool subscriptionsRefreshed { get; private set; }

    /// <summary>Whether the end of some subscription could not be learnt in this run.</summary>
    public bool subscriptionsInitializationFailure { get; private set; }

    private SubscriptionsFallbackInfoStorageProxy Fallback => facade.GetSubscriptionsFallbackInfoStorageProxy();

    /// <summary>True also for a subscription whose time is over, until it is known that it does not go on.</summary>
    public bool IsActive(string sku)
    {
        if (FindSubscription(sku) is not { } subscription)
            return false;
        UpdateSubscriptionStatus(subscription);
        return subscription.status != Subscription.Status.Expired;
    }

    public Subscription? FindSubscription(string sku) => _subscriptions.Find(subscription => subscription.sku == sku);

    public DateTime GetExpirationDate(string sku) => FindSubscription(sku)?.expirationDate ?? default;

    public IEnumerable<string> GetActiveSubscriptionsSkus() => _subscriptions
        .Where(subscription => subscription.status != Subscription.Status.Expired).Select(subscription => subscription.sku);

    /// <summary>Takes a subscription that was just bought.</summary>
    public async Task RegisterBoughtSubscription(QeltBankPurchaseResult purchase)
    {
        var sku = purchase.ProductIdentifier;
        var token = QeltController.GetPurchaseToken(purchase) ?? "";
        var expiration = await FindExpirationDate(sku, token) ?? Now() + Fallback.GetFallbackDuration(sku);
        Activate(new Subscription { sku = sku, purchaseToken = token, expirationDate = expiration });
    }

    /// <summary>Takes what is known now in place of what was known.</summary>
    public void SetActiveSubscriptions(IEnumerable<Subscription> subscriptions)
    {
        _subscriptions = [.. subscriptions.Where(subscription => !IsExpired(subscription))];
        var ended = FindEnded();
        SaveFallbackInfo();
        if (subscriptionsRefreshed)
            return;
        subscriptionsRefreshed = true;
        SendNotification(SubscriptionsInitialized);
        ended.ForEach(subscription => SendNotification(OnSubscriptionExpired, subscription));
    }

    /// <summary>Those that were known when the game was closed, and ended before it was opened again.</summary>
    private List<Subscription> FindEnded() =>
    [
        .. from known in Fallback.info
           where FindSubscription(known.productId) == null && Now() > known.expirationDate
           select new Subscription { sku = known.productId, expirationDate = known.expirationDate, status = Subscription.Status.Expired },
    ];

    private void Collect(QeltBankPurchaseResult purchase)
    {
        if (purchase.Product?.ProductType == QeltBankProductType.Subscription)
            _purchases.Add(purchase);
    }

    private async Task TakeRestoredPurchases()
    {
        var restored = new List<Subscription>();
        foreach (var purchase in _purchases.ToList())
            await Restore(purchase.ProductIdentifier, QeltController.GetPurchaseToken(purchase) ?? "");
        // What was paid on another device of the player, this one's store may not know.
        foreach (var known in Fallback.info.Where(known => known.purchaseToken.Length > 0).ToList())
        {
            if (!restored.Exists(held => held.sku == known.productId && !IsExpired(held)))
                await Restore(known.productId, known.purchaseToken);
        }
        SetActiveSubscriptions(restored);

        async Task Restore(string sku, string token)
        {
            if ((await FindExpirationDate(sku, token) ?? Fallback.FindFallbackExpirationDate(sku)) is { } expiration)
                restored.Add(new Subscription { sku = sku, purchaseToken = token, expirationDate = expiration });
            else
                Ovrix.LogError("Cannot get subscription info " + sku, Channel);
        }
    }

    private void Activate(Subscription subscription)
    {
        _subscriptions.RemoveAll(held => held.sku == subscription.sku);
        _subscriptions.Add(subscription);
        SaveFallbackInfo();
        SendNotification(OnSubscriptionActivated, subscription);
    }

    /// <summary>Takes what has come with the progress of another device while the game ran.</summary>
    private void TakeFromOtherDevice()
    {
        foreach (var known in Fallback.info.ToList())
        {
            if (Now() < known.expirationDate && GetExpirationDate(known.productId) < known.expirationDate)
                Activate(new Subscription { sku = known.productId, purchaseToken = known.purchaseToken, expirationDate = known.expirationDate });
        }
    }

    /// <summary>Asks about each subscription whose time is over.</summary>
    private async Task Refresh()
    {
        if (_refreshInProgress || !subscriptionsRefreshed)
            return;
        _refreshInProgress = true;
        try
        {
            TakeFromOtherDevice();
            foreach (var subscription in _subscriptions.ToList())
            {
                UpdateSubscriptionStatus(subscription);
                if (subscription.status != Subscription.Status.Active)
                    await RenewOrRemove(subscription);
            }
        }
        finally
        {
            _refreshInProgress = false;
        }
    }

    private async Task RenewOrRemove(Subscription subscription)
    {
        var expiration = await FindExpirationDate(subscription.sku, subscription.purchaseToken);
        // It may have been bought again, or restored, in the meantime.
        if (!_subscriptions.Contains(subscription))
            return;
        subscription.expirationDate = expiration ?? subscription.expirationDate;
        var isOver = IsExpired(subscription);
        subscription.status = isOver ? Subscription.Status.Expired : Subscription.Status.Active;
        if (isOver)
            _subscriptions.Remove(subscription);
        SaveFallbackInfo();
        SendNotification(isOver ? OnSubscriptionExpired : OnSubscriptionRenewed, subscription);
    }

    /// <summary>Until when a subscription is paid; null when that cannot be learnt.</summary>
    private async Task<DateTime?> FindExpirationDate(string sku, string purchaseToken)
    {
        try
        {
            var request = new GetAndroidSubscriptionInfoRequest { productId = sku, purchaseToken = purchaseToken };
            return (await request.SendAsync(facade))!.GetInfo().Expiry;
        }
        catch (Exception exception)
        {
            subscriptionsInitializationFailure = true;
            Ovrix.LogError($"Error in GetAndroidSubscriptionInfoRequest:\n{exception}");
            return null;
        }
    }

    private void UpdateSubscriptionStatus(Subscription subscription)
    {
        if (subscription.status == Subscription.Status.Active && IsExpired(subscription))
            subscription.status = Subscription.Status.Pending;
    }

    private bool IsExpired(Subscription subscription) => Now() > subscription.expirationDate;

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();

    private void SaveFallbackInfo() => Fallback.info =
        [.. _subscriptions.Select(held => new SubscriptionInfo { productId = held.sku, purchaseToken = held.purchaseToken, expirationDate = held.expirationDate })];
}
