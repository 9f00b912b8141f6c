using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>Knows which subscriptions of the store run.</summary>
[Inactive]
public sealed class SubscriptionsMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "SubscriptionsMediator";
    public const string SubscriptionsInitialized = "SubscriptionsInitialized";
    public const string OnSubscriptionActivated = "OnSubscriptionActivated";
    public const string OnSubscriptionExpired = "OnSubscriptionExpired";

    private readonly List<Subscription> _subscriptions = [];

    /// <summary>Whether the store has been asked in this run; until then nobody knows what the player is entitled to.</summary>
    public bool subscriptionsRefreshed { get; private set; }

    public bool subscriptionsInitializationFailure => false;

    public bool IsActive(string sku) =>
        _subscriptions.Any(subscription => subscription.sku == sku && subscription.expirationDate > Now());

    /// <summary>Learns which subscriptions run, once the store has handed out what it has.</summary>
    public Task InitializeAsync()
    {
        if (!subscriptionsRefreshed)
            SetSubscriptions([]);
        return Task.CompletedTask;
    }

    /// <summary>Takes a subscription that was just bought.</summary>
    public Task RegisterBoughtSubscription(QeltBankPurchaseResult purchase) => Task.CompletedTask;

    /// <summary>Takes what the store says in place of what was known.</summary>
    public void SetSubscriptions(IEnumerable<Subscription> subscriptions)
    {
        _subscriptions.Clear();
        _subscriptions.AddRange(subscriptions);
        subscriptionsRefreshed = true;
        SendNotification(SubscriptionsInitialized);
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
