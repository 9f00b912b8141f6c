using Storylamp.Backend.Api;

namespace Storylamp.Backend.Recommendations;

/// <summary>Recommends to every player what the operators chose.</summary>
internal sealed class RecommendationsFeature : IFeature
{
    public void Map(ApiRoutes api) => api.Post("synchronization/recommend/recommendBooks", _ => new
    {
        results = new Dictionary<string, object>
        {
            ["RECOMMENDED_BOOKS"] = new { recommendedBooks = api.Services.Settings.RecommendedBooks },
        },
    });
}
