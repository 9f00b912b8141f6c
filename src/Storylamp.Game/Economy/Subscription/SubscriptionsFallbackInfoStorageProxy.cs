namespace Storylamp.Game.Economy;

/// <summary>Remembers until when subscriptions run, for starts without a store.</summary>
[Inactive]
public sealed class SubscriptionsFallbackInfoStorageProxy : StorageFileProxy<SubscriptionsFallbackInfoStorageProxyVO>
{
    public const string Name = "SubscriptionsFallbackInfoStorageProxy";

    public SubscriptionsFallbackInfoStorageProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("subsfallback");

    protected override SubscriptionsFallbackInfoStorageProxyVO GetDefault() => new();
}
