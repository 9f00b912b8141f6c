/*
 * Answers a POST with a subscription's start and expiry, worked out from the purchase token and
 * the clock without looking anything up in the database.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Subscriptions;

/// <summary>Tells until when a subscription of the simulated store is paid.</summary>
internal sealed class SubscriptionsFeature : IFeature
{
    public void Map(ApiRoutes api) => api.Post("synchronization/subscriptions/getAndroidSubscriptionInfo", call =>
    {
        call.Text("productId");
        // Read gives null for a malformed token, such as "5.6" with two parts instead of three.
        var receipt = SubscriptionReceipt.Read(call.Text("purchaseToken")) ?? throw new ApiException(ApiException.WrongParameters);
        return new JsonObject
        {
            ["data"] = new JsonObject
            {
                ["startTimeMillis"] = Milliseconds(receipt.Start),
                ["expiryTimeMillis"] = Milliseconds(receipt.GetExpiry(api.Services.Clock.GetUtcNow())),
            },
        };
    });

    /// <summary>
    /// Gives the number as text, so the JSON holds a string.
    /// </summary>
    private static string Milliseconds(DateTimeOffset date) => date.ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture);
}
