/*
 * Checks when RecommendedBooksProxy asks the server, and that its recommendations stay null if it
 * may not ask or the request fails.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Lobby;

public sealed class RecommendationsTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("true", "a1 b1")]
    [InlineData("false", null)]
    public void The_server_is_asked_while_it_may_recommend(string isEnabled, string? expected)
    {
        // The server has an answer ready in both cases, so a null can only come from the setting.
        _game.ConnectServer("""{ "recommendedBooks": ["a1", "b1"] }""").WithEconomy(("server_recommendations", isEnabled));
        _game.Facade.RegisterMediator(new SynchronizationWrapperMediator(_game.Facade));
        _game.Run(_game.Facade.GetSynchronizationWrapperMediator().InstallIfNeeded);
        var proxy = new RecommendedBooksProxy(_game.Facade);
        _game.Run(proxy.LoadRecommendedBooksIfNeeded);
        Assert.Equal(expected, proxy.recommendations == null ? null : string.Join(' ', proxy.recommendations.recommendedBooks));
    }

    [Fact]
    public void A_server_that_fails_leaves_the_choice_to_the_catalogue()
    {
        // Recommendations are allowed here but no server was connected, so the request is made and
        // fails.
        _game.WithEconomy(("server_recommendations", "true"));
        var proxy = new RecommendedBooksProxy(_game.Facade);
        _game.Run(proxy.LoadRecommendedBooksIfNeeded);
        Assert.Null(proxy.recommendations);
        // Null alone would also fit a request that was never made; the log line shows that it was
        // tried.
        Assert.Contains(_game.Log, line => line.Contains("Loading recommendations error"));
    }
}
