/*
 * Checks how a request for a rewarded video is answered, whatever the ad network does. Start puts
 * the mediators, proxies and command around the scripted network, Watch makes a request whose
 * result is added to _results, and Fill and Tell play the network's part. The rule behind most
 * tests is one result for each request, with music and time running again afterwards. The consent
 * test builds its own game, because Start would already have started the network.
 */
using Storylamp.Gallery;
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Ads;

public sealed class VideoAdsTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly ScriptedAds _network = new();
    private readonly List<VideoAdResult> _results = [];

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A number in a story lets that many seconds pass, "ending" announces the end of the game, and
    /// other words are events of the network. A reward may follow the closing by 0.6 seconds, but
    /// not by 1.1. Without any further event a request fails: 31 seconds are too long before the
    /// video is displayed, and 601 after it.
    /// </summary>
    [Theory]
    [InlineData("displayed rewarded closed", 0, VideoAdResult.REWARDED)]
    [InlineData("displayed closed 0.6 rewarded", 0, VideoAdResult.REWARDED)]
    [InlineData("displayed closed 1.1 rewarded", 0, VideoAdResult.SKIPPED)]
    [InlineData("displayed failed closed rewarded", 0, VideoAdResult.ERROR)]
    [InlineData("displayed rewarded ending closed", 0, VideoAdResult.REWARDED)]
    [InlineData("displayed ending closed", 0, VideoAdResult.SKIPPED)]
    [InlineData("displayed", 601, VideoAdResult.ERROR)]
    [InlineData("", 31, VideoAdResult.ERROR)]
    public void Each_request_has_one_result_whatever_the_network_does(string story, double silence, VideoAdResult expected)
    {
        Start();
        _network.Video.Fill();
        Watch();
        // The request itself silences the music, before the network has reported anything.
        Assert.Equal(-80, _game.Host.Sound.Music.Decibels);
        foreach (var step in story.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // The invariant culture reads 0.6 alike on machines that write a decimal comma.
            if (double.TryParse(step, System.Globalization.CultureInfo.InvariantCulture, out var seconds))
                _game.RunFor(seconds);
            else if (step == "ending")
                _game.Facade.SendNotification(ApplicationEvents.Ending);
            else
                _network.Video.Tell(step);
        }
        _game.Step(silence);
        // Longer than the wait for a late reward, which ends between 0.6 and 1.1 seconds after the
        // closing, so a result still held back has come by now.
        _game.RunFor(1.2);
        Assert.Equal([expected], _results);
        Assert.Equal(0, _game.Host.Sound.Music.Decibels);
    }

    [Fact]
    public void A_second_request_is_refused_and_leaves_the_first_alone()
    {
        Start();
        _network.Video.Fill();
        // This request has no callback, so _results shows just what the second one is told.
        Videos.WatchRewardedAd(null, "Default");
        Watch();
        Assert.Equal([VideoAdResult.ERROR], _results);
        _network.Video.Tell("rewarded");
        _network.Video.Tell("closed");
        Assert.Equal([VideoAdResult.ERROR], _results);
        // The one video that was filled is used up. UNAVAILABLE instead of ERROR shows that the
        // first request is no longer in the way.
        Watch();
        Assert.Equal([VideoAdResult.ERROR, VideoAdResult.UNAVAILABLE], _results);
    }

    [Fact]
    public void A_caller_that_fails_does_not_end_the_videos_of_all_others()
    {
        Start();
        _network.Video.Fill();
        Videos.WatchRewardedAd(_ => throw new InvalidOperationException("broken"), "Default");
        // The caller's exception comes out where the network raised its event. The next request
        // must get its one result all the same.
        Assert.Throws<InvalidOperationException>(() => _network.Video.Tell("failed"));
        _network.Video.Fill();
        Watch();
        _network.Video.Tell("failed");
        Assert.Equal([VideoAdResult.ERROR], _results);
    }

    /// <summary>
    /// The interstitial has to earn more: at 0.01 against 0.01 the video stays, at 0.02 it is
    /// replaced. A video from "facebook" stays even against 0.02, and null means that the network
    /// has none of that kind.
    /// </summary>
    [Theory]
    [InlineData(null, "any", 0.001, true)]
    [InlineData(0.01, "any", 0.01, false)]
    [InlineData(0.01, "any", 0.02, true)]
    [InlineData(0.01, "facebook", 0.02, false)]
    [InlineData(0.01, "any", null, false)]
    public void An_interstitial_replaces_a_video_that_is_missing_or_earns_less(
        double? video, string network, double? interstitial, bool isReplaced)
    {
        Start();
        if (video != null)
            _network.Video.Fill(video, network);
        if (interstitial != null)
            _network.Interstitial.Fill(interstitial);
        Watch();
        Assert.Equal(isReplaced ? (0, 1) : (1, 0), (_network.Video.Shown.Count, _network.Interstitial.Shown.Count));
        if (!isReplaced)
            return;
        _network.Interstitial.Tell("displayed");
        Assert.Equal(0, _game.Host.Loop.TimeScale);
        // No reward is reported for an interstitial; closing it is enough for REWARDED, and it
        // sets the stopped time going again.
        _network.Interstitial.Tell("closed");
        Assert.Equal(1, _game.Host.Loop.TimeScale);
        Assert.Equal([VideoAdResult.REWARDED], _results);
    }

    [Fact]
    public void An_experiment_marks_the_placements()
    {
        Start(("balance_v4_ads", """{"placementSuffix":"b"}"""));
        _network.Video.Fill();
        Watch();
        Assert.Equal(["GiftBox_b"], _network.Video.Shown);
    }

    /// <summary>
    /// A limit belongs to the group above it: 2.99 is still Low1, while 3 is already Low2.
    /// </summary>
    [Theory]
    [InlineData(2.99f, "Low1")]
    [InlineData(3f, "Low2")]
    [InlineData(10.99f, "Med1")]
    [InlineData(150f, "Huge")]
    public void Players_are_grouped_by_what_their_videos_earn(float ecpm, string segment) =>
        Assert.Equal(segment, AdSegmentsConfig.GetDefault().GetSegment(ecpm));

    [Fact]
    public void Nothing_is_asked_of_the_network_before_the_players_consent_is_known()
    {
        using var game = new TestGame();
        game.WithEconomy();
        game.Facade.GetPlayerPlaythroughProgressProxy().SetLastAdsEcpm(12.5f);
        var platform = SimulatedPlatform.Create(game.Host);
        game.Facade.RegisterProxy(new ConsentController(game.Facade, platform.Consent));
        game.Facade.Replace(new AdMediationMediator(_network, game.Facade));
        // Gives the mediator time to do something too early; the empty list proves little without
        // it.
        game.RunFor(1);
        Assert.Empty(_network.Heard);
        game.Facade.GetConsentController().Init("notice");
        game.RunFor(0.1);
        // The order matters: the segment, Med2 for the 12.5 set above, and the consent must be
        // known to the network before it starts.
        Assert.Equal(["Med2", "consent True", "start"], _network.Heard);
    }

    private VideoAdsMediator Videos => _game.Facade.GetVideoAdsMediator();

    private void Start(params (string key, string value)[] remoteConfig)
    {
        _game.WithEconomy(remoteConfig);
        // Started by hand, so that the tests need not go through the question of consent first.
        _network.Start();
        var facade = _game.Facade;
        facade.RegisterProxy(new ConsentController(facade, SimulatedPlatform.Create(_game.Host).Consent));
        facade.Replace(new AdMediationMediator(_network, facade));
        facade.Replace(new VideoAdsMediator(facade));
        facade.RegisterProxy(new RewardedAdsProxy(_network, facade));
        facade.RegisterProxy(new InterstitialAdsProxy(_network, facade));
        facade.RegisterCommand(new AdMediationRewardedAdCommand(facade));
    }

    private void Watch() => Videos.WatchRewardedAd(_results.Add, "GiftBox");
}
