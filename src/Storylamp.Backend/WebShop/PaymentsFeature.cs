/*
 * Serves the game's side of web shop payments: it lists the open ones, marks them consumed or
 * records why they failed. A device must first tell its payer id through setQeltPushInfo. The
 * other calls go through the local Post, which finds the payer by device and fails with
 * AGG_ID_NOT_FOUND if there is none.
 */
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.WebShop;

/// <summary>Tells each game what was paid for in the browser, until it has handed that over.</summary>
internal sealed class PaymentsFeature : IFeature
{
    public void Map(ApiRoutes api)
    {
        var payments = api.Services.Payments;
        api.PostToDatabase("synchronization/sync/setQeltPushInfo", call =>
        {
            return payments.TrySetPayer(call.Device, call.Json("qeltPushInfo", ApiJson.Wire.PushInfo).userId)
                ? new JsonObject()
                : throw new ApiException("IT_IS_NOT_YOUR_PAYMENT");
        });
        // A payment with an error is still listed, since only consuming it takes it off.
        Post("getAllUnconsumedPayments", (_, payer) => new JsonObject { ["payments"] = ApiJson.List(payments.FindOpen(payer).Select(Describe)) });
        Post("consumePayment", (call, payer) =>
        {
            var payment = Get(call, payer);
            // Refusing a second time lets a game hand over the goods only on the first success.
            if (payment.IsConsumed)
                throw new ApiException("PAYMENT_ALREADY_CONSUMED");
            payments.SetConsumed(payment);
            return Describe(payment);
        });
        Post("setUnableToConsume", (call, payer) =>
        {
            var payment = Get(call, payer);
            // Without a text the error is stored as "", which still counts as one, because
            // Describe tests for null.
            payments.SetError(payment, call.OptionalText("consumeError") ?? "");
            // Read again because the record in hand still carries the old error.
            return Describe(Get(call, payer));
        });

        // Another payer's payment is reported just like one that does not exist.
        Payment Get(ApiCall call, string payer) =>
            payments.Find(payer, call.Text("paymentId")) ?? throw new ApiException("PAYMENT_NOT_FOUND");

        void Post(string method, Func<ApiCall, string, JsonObject> answer) => api.PostToDatabase(
            "payments/" + method,
            call => answer(call, payments.FindPayer(call.Device) ?? throw new ApiException("AGG_ID_NOT_FOUND")));
    }

    /// <remarks>The game reads the amount as hundredths of a dollar, whatever the field's name says.</remarks>
    private static JsonObject Describe(Payment payment) => new()
    {
        ["paymentId"] = payment.Id,
        ["bundleId"] = payment.Product,
        ["developerPayload"] = payment.Payload,
        ["payedAt"] = payment.Date,
        ["amountUsdMilli"] = payment.Cents,
        ["unableToConsume"] = payment.Error != null,
        ["unableToConsumeError"] = payment.Error ?? "",
    };
}
