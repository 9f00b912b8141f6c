/*
 * Redeems a support code for the game; "_reqId" goes along so that a repeated request gets its
 * payload again.
 */
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Promocodes;

internal sealed class SupportCodesFeature : IFeature
{
    public void Map(ApiRoutes api) => api.PostToDatabase(
        "promocodes/prm/consumePromoCode",
        call => new JsonObject { ["payload"] = api.Services.SupportCodes.Use(call.Text("promoCode"), call.Text("_reqId")) });
}
