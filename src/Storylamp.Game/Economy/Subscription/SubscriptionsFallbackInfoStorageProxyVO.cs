/*
 * Saves the last known subscriptions; a null list is read as empty by
 * SubscriptionsFallbackInfoStorageProxy.
 */
namespace Storylamp.Game.Economy;

public sealed class SubscriptionsFallbackInfoStorageProxyVO
{
    [SaveStateProperty]
    public List<SubscriptionInfo>? subscriptionsFallbackInfo;
}
