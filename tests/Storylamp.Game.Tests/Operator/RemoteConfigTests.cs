/*
 * Checks how operators' values are read as other types, what happens to bad ones, and how long
 * fetched values are kept. WithEconomy supplies the values to a test game, and the controller
 * reads them by key.
 */
using System.Globalization;
using Storylamp.Game.Analytics;

namespace Storylamp.Game.Tests.Operator;

public sealed class RemoteConfigTests
{
    [Fact]
    public void Values_are_read_alike_in_every_country_and_bad_ones_are_logged()
    {
        using var game = new TestGame().WithEconomy(
            ("banner_enabled", " TRUE "), ("day_pass_duration", "1.5"), ("ui_time_restore_key", "soon"), ("shop_v2", "{"),
            ("new_players_shop_multiplier", "3"));
        var config = game.Facade.GetRemoteConfigControllerMediator();
        var before = CultureInfo.CurrentCulture;
        // In German the dot separates thousands, so "1.5" would be read as 15 if the player's
        // culture were used.
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        try
        {
            Assert.True(config.GetBoolFromRemoteConfig("banner_enabled"));
            Assert.Equal(1.5f, config.GetFloatFromRemoteConfig("day_pass_duration"));
            Assert.Equal(1f, config.GetFloatFromRemoteConfig("hour_pass_duration"));
            Assert.Equal(3, config.GetIntFromRemoteConfig("new_players_shop_multiplier"));
            // Nothing is logged up to here, though "hour_pass_duration" was not set above and was
            // read as 1.
            Assert.Empty(game.Log);
            Assert.Null(config.GetIntFromRemoteConfig("ui_time_restore_key"));
            Assert.Equal("own", config.GetObjectFromRemoteConfig("shop_v2", "own"));
            Assert.Null(config.GetValueFromRemoteConfig("unheard_of"));
            // The three entries are the word read as a number, the broken JSON, which gives back
            // the caller's own value, and the unknown key.
            Assert.Equal(3, game.Log.Count);
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    /// <summary>
    /// The second game shares the data folder of the first. At 119 minutes it still uses the stored
    /// value, and at exactly 120 it fetches the new one.
    /// </summary>
    [Theory]
    [InlineData(119, "old")]
    [InlineData(120, "new")]
    public void Values_are_fetched_again_after_two_hours(int minutes, string expected)
    {
        using var first = new TestGame().WithEconomy(("test_ab", "old"));
        using var second = new TestGame(first.Data);
        second.Clock.Advance(TimeSpan.FromMinutes(minutes));
        second.WithEconomy(("test_ab", "new"));
        Assert.Equal(expected, second.Facade.GetRemoteConfigControllerMediator().GetAbIntegrationValue());
    }
}
