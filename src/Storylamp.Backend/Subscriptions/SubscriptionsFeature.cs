using System.Globalization;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Subscriptions;

/// <summary>Tells until when a subscription of the simulated store is paid.</summary>
internal sealed class SubscriptionsFeature : IFeature
{
    public void Map(ApiRoutes api) => api.Post("synchronization/subscriptions/getAndroidSubscriptionInfo", call =>
    {
        call.Text("productId");
        var receipt = SubscriptionReceipt.Read(call.Text("purchaseToken")) ?? throw new ApiException(ApiException.WrongParameters);
        return new
        {
            data = new
            {
                startTimeMillis = Milliseconds(receipt.Start),
                expiryTimeMillis = Milliseconds(receipt.GetExpiry(api.Services.Clock.GetUtcNow())),
            },
        };
    });

    private static string Milliseconds(DateTimeOffset date) => date.ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture);
}
