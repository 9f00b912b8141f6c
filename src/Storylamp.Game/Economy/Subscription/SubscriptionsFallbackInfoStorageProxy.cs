using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>Remembers until when subscriptions are paid, for times at which nobody can be asked, and for the player's other devices.</summary>
public sealed class SubscriptionsFallbackInfoStorageProxy : StorageFileProxy<SubscriptionsFallbackInfoStorageProxyVO>
{
    public const string Name = "SubscriptionsFallbackInfoStorageProxy";

    public SubscriptionsFallbackInfoStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.HearAtOnce(GameStateProxy.StateGivenUp, state => facade.host.Try(() => TakeFrom((SyncPublicPlayerState)state.body!)));
    }

    /// <summary>Setting it saves it.</summary>
    public IReadOnlyList<SubscriptionInfo> info
    {
        get => proxyData.subscriptionsFallbackInfo ?? [];
        set
        {
            proxyData.subscriptionsFallbackInfo = [.. value];
            Save();
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant());
        }
    }

    protected override string _savePath => GetPath("subsfallback");

    /// <summary>The date that was known last; null for a subscription that was never known.</summary>
    public DateTime? FindFallbackExpirationDate(string sku) => info.FirstOrDefault(entry => entry.productId == sku)?.expirationDate;

    /// <summary>How long a new subscription is taken to last while its end cannot be learnt: a month.</summary>
    public TimeSpan GetFallbackDuration(string sku)
    {
        if (sku != StoreProducts.SubscriptionMonthly)
            Ovrix.LogError("Unknown fallback duration, 1 months will be returned instead. Subscription sku: " + sku);
        var today = facade.GetTimeServerProxy().GetLocalDateNow();
        return TimeSpan.FromDays(DateTime.DaysInMonth(today.Year, today.Month));
    }

    protected override SubscriptionsFallbackInfoStorageProxyVO GetDefault() => new();

    /// <summary>What was paid on another device stays paid, whichever progress goes on.</summary>
    private void TakeFrom(SyncPublicPlayerState givenUp)
    {
        var other = new SubscriptionsFallbackInfoStorageProxyVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(givenUp, other);
        if (other.subscriptionsFallbackInfo is { Count: > 0 } theirs)
            info = [.. info.Concat(theirs).OrderByDescending(known => known.expirationDate).DistinctBy(known => known.productId)];
    }
}
