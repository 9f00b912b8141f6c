/*
 * Answers every player's POST with the same book ids, in the order of the settings, without
 * looking at the request.
 */
using System.Text.Json.Nodes;
using Storylamp.Backend.Api;

namespace Storylamp.Backend.Recommendations;

/// <summary>Recommends to every player what the operators chose.</summary>
internal sealed class RecommendationsFeature : IFeature
{
    /// <summary>
    /// The settings are asked for within the handler, at each request, not when the route is
    /// mapped.
    /// </summary>
    public void Map(ApiRoutes api) => api.Post("synchronization/recommend/recommendBooks", _ => new JsonObject
    {
        ["results"] = new JsonObject
        {
            ["RECOMMENDED_BOOKS"] = new JsonObject
            {
                ["recommendedBooks"] = ApiJson.List(api.Services.Settings.RecommendedBooks.Select(book => (JsonNode)book)),
            },
        },
    });
}
