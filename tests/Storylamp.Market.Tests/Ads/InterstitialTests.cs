/*
 * Checks who is due an interstitial before a chapter, and that one which arrives too late is not
 * shown. Both tests get their game from Start, which registers the proxies and the command around
 * the scripted network in _network. xUnit creates the class anew for each case, so the count of
 * shown ads begins at zero.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Tests.Ads;

public sealed class InterstitialTests
{
    private readonly ScriptedAds _network = new();

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void Only_players_who_have_never_paid_see_one_before_a_chapter_and_only_where_that_is_wanted(
        bool isWanted, bool hasPaid, bool isForced)
    {
        using var game = Start(isWanted);
        if (hasPaid)
            game.Facade.GetPlayerPlaythroughProgressProxy().SetBoughtSomething();
        // The purchase comes after Start has refreshed the config, so IsForced must notice it
        // without another refresh.
        Assert.Equal(isForced, game.Facade.GetInterstitialAdsProxy().IsForced());
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void It_is_shown_while_the_chapter_loads_or_not_at_all(bool isInTime, int shown)
    {
        using var game = Start(isWanted: true);
        game.Facade.SendNotification(ShowInterstitialAdCommand.Name, new ShowInterstitialAdCommand.Config
        {
            source = "lobby", gameState = CurrentGameStateProxy.Loading,
        });
        game.RunFor(0.1);
        // The request is still waiting here, as the network has nothing to show yet. In the late
        // case the chapter begins before Fill, and the ad that then arrives must stay unshown: 0
        // instead of 1.
        if (!isInTime)
            game.Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Chapter);
        game.RunFor(0.1);
        _network.Interstitial.Fill();
        game.RunFor(0.1);
        Assert.Equal(shown, _network.Interstitial.Shown.Count);
    }

    private TestGame Start(bool isWanted)
    {
        var game = new TestGame();
        game.WithEconomy(("interstitial_ads", isWanted ? """{"startDate":"01.01.2000"}""" : ""));
        _network.Start();
        game.Facade.RegisterProxy(new ABTestsProxy(game.Facade));
        game.Facade.RegisterProxy(new CurrentGameStateProxy(game.Facade));
        game.Facade.RegisterProxy(new BroadcastsProxy(game.Facade));
        game.Facade.RegisterProxy(new InterstitialAdsProxy(_network, game.Facade));
        game.Facade.RegisterCommand(new ShowInterstitialAdCommand(game.Facade));
        // Comes last because it needs the proxy registered above, and IsForced is asked right
        // after Start.
        game.Facade.GetInterstitialAdsProxy().RefreshInterstitialConfig();
        return game;
    }
}
