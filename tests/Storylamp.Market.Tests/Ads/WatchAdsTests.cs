/*
 * Checks the videos that players watch for diamonds, from the buttons on the screen down to the
 * daily count in AdsShowSaveDataProxy. Tests in the lobby open the simulated ad, let it play and
 * read the wallet, where 100 diamonds become 104 with the reward. Tests of counts and pauses need
 * no ad: NoteWatched writes down a watched video, and the clock is moved instead. After such a
 * move several tests call RefreshRemaining, which brings the proxy up to date with the new time.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Interactivity;
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ads;

public sealed class WatchAdsTests
{
    [AvaloniaFact]
    public void From_the_shops_panel_to_the_diamonds()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        game.RunFor(1);
        Assert.Contains("0/5", game.Screen.Texts);
        game.Screen.Tap("shop/watch_ads/watch");
        game.RunFor(9);
        game.Screen.Tap("simulated_ad/finish");
        game.RunFor(5);
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Contains("1/5", game.Screen.Texts);
        // About five seconds of the five minutes have passed, so the tens of the seconds are
        // certain but the last digit is not.
        Assert.Contains(game.Screen.Texts, text => text.StartsWith("00:04:5"));
        // The name given to screen readers tells whole minutes and leaves the running seconds out.
        Assert.Contains("4 minutes", SpokenParts.Of(game.Host.Canvas).Select(AutomationProperties.GetName));
    }

    [AvaloniaTheory]
    [InlineData("skip", false)]
    [InlineData("fail", true)]
    public void Without_the_whole_video_there_is_no_reward(string button, bool isTold)
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(1);
        game.Screen.Tap("simulated_ad/" + button);
        game.RunFor(2);
        Assert.Equal(100, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        // A failure is explained to the player, while a skip, the player's own choice, passes
        // without a message.
        Assert.Equal(isTold, game.Screen.Texts.Any(text => text.StartsWith("There's no video")));
    }

    [AvaloniaFact]
    public void Who_has_watched_a_video_and_goes_away_still_gets_the_reward_and_the_next_video()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(9);
        // The finish button has not been tapped, and 15 minutes are longer than a request waits
        // for its video. The reward must have come by itself, which is why the wallet is read
        // before the tap.
        game.Step(TimeSpan.FromMinutes(15).TotalSeconds);
        game.RunFor(1);
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        game.Screen.Tap("simulated_ad/finish");
        game.RunFor(3);
        // The late tap must also clear the way: afterwards another video is ready.
        Assert.True(game.Facade.FindRewardedVideos()!.IsAvailable());
    }

    [AvaloniaTheory]
    [InlineData("shop/watch_ads/watch", "simulated_ad/skip")]
    [InlineData("shop/120_diamonds", "simulated_store/buy")]
    [InlineData("shop/offerwall/open", "simulated_offerwall/task1")]
    public void Escape_right_after_a_tap_does_not_leave_the_page_that_waits_for_what_has_opened(string button, string opened)
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        game.RunFor(1);
        // The test's own keys and taps come only after a picture.
        var control = game.Host.Buttons.GetButtonById(button)!.control;
        control.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
        // Escape arrives while the ad, the store or the wall is still on its way. It must neither
        // call that off nor close the shop beneath it.
        TopLevel.GetTopLevel(control)!.RaiseEvent(new KeyEventArgs { RoutedEvent = InputElement.KeyDownEvent, Key = Key.Escape });
        game.RunFor(1);
        Assert.Contains(opened, game.Host.Buttons.AllButtons.Keys);
        // The shop has to stay on the stack, since it is the page to which the player returns.
        Assert.True(game.Facade.GetCurrentClosableWindowStackProxy().ContainsWindow(game.Facade.GetUIShopWindowMediator()));
    }

    [AvaloniaFact]
    public void Escape_alone_loses_no_reward_but_leads_to_the_button_that_does()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(6);
        // Two presses before the end must not cost the reward. The third comes after nine seconds,
        // when the video is over, and may close it.
        game.Screen.Press(PhysicalKey.Escape);
        game.Screen.Press(PhysicalKey.Escape);
        game.RunFor(3);
        game.Screen.Press(PhysicalKey.Escape);
        game.RunFor(5);
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        // Longer than the pause of five minutes, so that a second video may be watched.
        game.Step(TimeSpan.FromMinutes(6).TotalSeconds);
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(2);
        // Escape just moves the focus to the skip button, and Enter then presses it. This time the
        // reward is lost on purpose, so the total stays at 104.
        game.Screen.Press(PhysicalKey.Escape);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(9);
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        // Nine seconds would have been enough for the finish button to appear, so its absence
        // shows that the video really was left.
        Assert.DoesNotContain("simulated_ad/finish", game.Host.Buttons.AllButtons.Keys);
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void Who_only_presses_on_sees_the_video_to_its_end_and_gets_the_reward(PhysicalKey key)
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        // Presses at 2, 4 and up to 12 seconds. The early ones must not skip the video, and one
        // after its end collects the reward. Those that follow must add nothing, so the total is
        // exactly 104.
        for (var i = 0; i < 6; i++)
        {
            game.RunFor(2);
            game.Screen.Press(key);
        }
        Assert.Equal(104, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.DoesNotContain("simulated_ad/finish", game.Host.Buttons.AllButtons.Keys);
    }

    [AvaloniaFact]
    public void The_ring_leaves_together_with_a_video()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(2);
        game.Screen.Press(PhysicalKey.Escape);
        // Kept in a variable, because the test looks at this control again after the video has
        // gone.
        var skip = game.Host.Buttons.GetButtonById("simulated_ad/skip")!.control;
        // Avalonia sets this class on a control that got its focus by the keyboard, and the ring
        // is drawn by it. If it stayed after the video, the ring would stay with it.
        Assert.Contains(":focus-visible", skip.Classes);
        game.Screen.Press(PhysicalKey.Enter);
        game.RunFor(0.1);
        Assert.DoesNotContain(":focus-visible", skip.Classes);
    }

    [AvaloniaFact]
    public void Tapping_again_right_after_a_skipped_video_is_no_trouble()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(1);
        game.Screen.Tap("simulated_ad/skip");
        // Shorter than the time for which a closed video may still be waiting for a late reward. A
        // request that falls into this gap must not be reported as a second one.
        game.RunFor(0.5);
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        Assert.DoesNotContain(game.Log, line => line.Contains("ad is in progress"));
        game.RunFor(2);
        // The gap is over by now, so this request has to bring the ad back to the screen.
        game.Facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        game.RunFor(1);
        Assert.Contains("simulated_ad/skip", game.Host.Buttons.AllButtons.Keys);
    }

    [Fact]
    public void A_clock_that_was_ahead_keeps_nobody_from_the_next_video()
    {
        using var game = new TestGame().WithEconomy();
        var ads = game.Facade.GetAdsShowSaveDataProxy();
        ads.proxyData.lastAdsShowCount = 1;
        ads.proxyData.lastDate = game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(33);
        // Fit corrects the stored date first, and RefreshRemaining then counts from it. What
        // remains is one full pause of five minutes, not 33 days.
        game.Facade.GetStoredTimesProxy().Fit();
        ads.RefreshRemaining();
        Assert.Equal(TimeSpan.FromMinutes(5), ads.GetRemainingTimeTillNextWatch());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_day_that_only_a_wrong_clock_had_ended_goes_on_with_its_videos(int watchedAhead)
    {
        using var game = new TestGame().WithEconomy();
        var ads = game.Facade.GetAdsShowSaveDataProxy();
        NoteWatched(game);
        NoteWatched(game);
        // A day ahead the count starts again at 0, although the two videos belong to the true day.
        SetClock(1);
        Assert.Equal(0, ads.GetWatchedCount());
        for (var i = 0; i < watchedAhead; i++)
            NoteWatched(game);
        SetClock(0);
        // Back on the true day its 2 videos count again, whether 0 or 1 were watched ahead, and a
        // full pause must pass before the next.
        Assert.Equal((2, TimeSpan.FromMinutes(5)), (ads.GetWatchedCount(), Round(ads.GetRemainingTimeTillNextWatch())));
        // This moves the test's clock itself and not the offset, so a day has truly passed and the
        // count may start anew.
        game.Clock.Advance(TimeSpan.FromDays(1));
        ads.RefreshRemaining();
        Assert.Equal(0, ads.GetWatchedCount());

        // The offset is absolute, so 0 undoes an earlier 1. Stored times are fitted before the
        // refresh that reads them.
        void SetClock(int days)
        {
            game.Host.Clock.Offset = TimeSpan.FromDays(days);
            game.Facade.GetStoredTimesProxy().Fit();
            ads.RefreshRemaining();
        }
    }

    [Fact]
    public void Five_videos_a_day_with_pauses_and_the_next_after_the_players_own_midnight()
    {
        using var game = new TestGame();
        // Five hours behind UTC, so that the player's midnight and that of UTC are different
        // moments and the test can tell which one counts.
        game.Clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("west", TimeSpan.FromHours(-5), "west", "west"));
        game.WithEconomy();
        game.Listen(AdsShowSaveDataProxy.OnAdsRemainingsReset);
        var ads = game.Facade.GetAdsShowSaveDataProxy();
        for (var i = 1; i <= 5; i++)
        {
            Assert.True(ads.CanWatchRightNow());
            NoteWatched(game);
            Assert.False(ads.CanWatchRightNow());
            // Five minutes end the pause after each of the first four videos. After the fifth no
            // time passes, so the wait below is measured from that very moment.
            game.Step(i < 5 ? 300 : 0);
        }
        // It is 5:20 in the morning.
        Assert.Equal(new TimeSpan(18, 40, 0), Round(ads.GetRemainingTimeTillNextWatch()));
        // Now it is 23:20 for the player and already past midnight in UTC, yet the next video must
        // still be refused.
        game.Step(TimeSpan.FromHours(18).TotalSeconds);
        ads.RefreshRemaining();
        Assert.False(ads.CanWatchRightNow());
        // At 0:20 the player's new day has begun.
        game.Step(TimeSpan.FromHours(1).TotalSeconds);
        ads.RefreshRemaining();
        // The second refresh on the same day must not announce the reset again; Heard is to hold a
        // single entry.
        ads.RefreshRemaining();
        Assert.True(ads.CanWatchRightNow());
        Assert.Single(game.Heard);
    }

    [Fact]
    public void Who_lacks_a_few_diamonds_may_watch_two_more_videos_each_day()
    {
        using var game = new TestGame();
        game.WithEconomy();
        var ads = game.Facade.GetAdsShowSaveDataProxy();
        ads.IncrementInstantAdsOfferShownCount();
        ads.IncrementInstantAdsOfferShownCount();
        Assert.Equal(0, ads.GetAvailableInstantAdsCount());
        // Fourteen hours later another day has begun, and both videos are available again.
        game.Step(TimeSpan.FromHours(14).TotalSeconds);
        Assert.Equal(2, ads.GetAvailableInstantAdsCount());
        // Counts from the new day: 2 - 1 = 1, without the two of the day before.
        ads.IncrementInstantAdsOfferShownCount();
        Assert.Equal(1, ads.GetAvailableInstantAdsCount());
    }

    [AvaloniaFact]
    public void Who_lacks_a_few_diamonds_is_offered_a_video()
    {
        using var game = new TestGame().StartInLobby();
        game.Facade.SendNotification(
            NotEnoughResourceVO.NotEnoughResource, new NotEnoughResourceVO { type = ResourceType.Diamonds, amount = 3 });
        game.RunFor(0.5);
        game.Screen.Tap("instant_ad/watch");
        game.RunFor(9);
        game.Screen.Tap("simulated_ad/finish");
        game.RunFor(5);
        // This video pays the 3 diamonds that were lacking, 100 + 3, and not the 4 of the shop's
        // video. It also takes one of the day's two offers.
        Assert.Equal(103, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        Assert.Equal(1, game.Facade.GetAdsShowSaveDataProxy().GetAvailableInstantAdsCount());
        Assert.False(game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }

    /// <summary>
    /// Rounds to whole minutes, so that a few seconds on the clock do not upset a comparison.
    /// </summary>
    private static TimeSpan Round(TimeSpan time) => TimeSpan.FromMinutes(Math.Round(time.TotalMinutes));

    /// <summary>
    /// Leaves the traces of a watched video without showing one or paying for it: the count goes
    /// up, and the pause starts at the time server's present time.
    /// </summary>
    private static void NoteWatched(TestGame game)
    {
        var ads = game.Facade.GetAdsShowSaveDataProxy();
        ads.proxyData.lastAdsShowCount++;
        ads.proxyData.lastDate = game.Facade.GetTimeServerProxy().GetUtcDateNow();
    }
}
