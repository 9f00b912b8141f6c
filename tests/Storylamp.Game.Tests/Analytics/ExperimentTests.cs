/*
 * Checks how three experiments read their remote settings through ABTestsProxy. The tests build a
 * TestGame with an economy, pass a setting as JSON where the case needs one, and ask a fresh proxy
 * for the experiment by type. What comes back is compared with a fixed answer, so the proxy is
 * exercised together with the parsing behind it.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Offers;

namespace Storylamp.Game.Tests.Analytics;

public class ExperimentTests
{
    [Fact]
    public void There_is_one_object_of_each_experiment()
    {
        using var game = new TestGame().WithEconomy();
        var experiments = new ABTestsProxy(game.Facade);
        Assert.Same(experiments.Get<ShopV2AbTest>(), experiments.Get<ShopV2AbTest>());
        Assert.True(experiments.Get<ShopV2AbTest>().IsPopular("app.storylamp.120_diamonds"));
        Assert.Equal(600, experiments.Get<ShopV2AbTest>().GetCrossedAmount("app.storylamp.700_diamonds"));
    }

    // The player's first day is 2 March 2026.
    [Theory]
    [InlineData("2026-03-31", true)]
    [InlineData("2026-04-01T10:00:00Z", false)]
    [InlineData("2026-04-11", false)]
    [InlineData("some day", false)]
    public void Interstitials_are_for_players_who_came_less_than_thirty_days_before(string startDate, bool expected)
    {
        // From 2 to 31 March is 29 days, which still counts; 1 April makes 30 and does not. A date
        // that cannot be read switches the experiment off instead of throwing.
        using var game = new TestGame().WithEconomy(("interstitial_ads", $$"""{ "startDate": "{{startDate}}" }"""));
        Assert.Equal(expected, new ABTestsProxy(game.Facade).Get<InterstitialAbTest>().IsActive());
    }

    [Theory]
    [InlineData(0, 5)]
    [InlineData(6, 50)]
    [InlineData(51, null)]
    public void The_long_term_offer_follows_the_largest_payment(float paid, int? expected)
    {
        const string goods = """ "sku": "app.storylamp.2_99_dollars", "reward": 20, "dailyReward": 5 """;
        using var game = new TestGame().WithEconomy(("long_term_offer", $$"""
            { "id": "x", "configs": [ { "maxPayment": 50, "days": 50, {{goods}} }, { "maxPayment": 5, "days": 5, {{goods}} } ] }
            """));
        // The configs stand largest first on purpose: a payment of 0 must still find the ceiling
        // of 5, 6 goes on to the ceiling of 50, and 51 is above both and gives null.
        Assert.Equal(expected, new ABTestsProxy(game.Facade).Get<LongTermOfferAbTest>().GetConfigForMaxPayment(paid)?.days);
    }
}
