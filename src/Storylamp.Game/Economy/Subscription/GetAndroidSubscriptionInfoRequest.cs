using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>Lets the server ask the store until when a subscription is paid.</summary>
public sealed class GetAndroidSubscriptionInfoRequest : ClientRequest<SyncDtoAndroidSubscriptionInfo>
{
    public string? productId;
    public string? purchaseToken;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "subscriptions/getAndroidSubscriptionInfo";
}
