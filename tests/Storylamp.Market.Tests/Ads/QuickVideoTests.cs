/*
 * Checks the short-lived offer of a video: the pause before it, the time it stands and the prize
 * it pays. Start prepares the windows, a video with a decided result and the config, and begins to
 * listen last. Pass then moves the game on second by second, and Heard holds the offer's
 * notifications in their order.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery;
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Ads;

public sealed class QuickVideoTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    private QuickTimeAdsEventProxy Offer => _game.Facade.GetQuickTimeAdsEventProxy();

    [AvaloniaFact]
    public void The_pause_passes_only_in_chapters_and_then_the_offer_stands_for_its_time()
    {
        // Equal minimum and maximum make the pause exactly 20 seconds, whatever is drawn between
        // them.
        Start("""{"minFrequency":20,"maxFrequency":20,"lifeTime":5}""");
        // Longer than the pause, but no chapter has been loaded, so these seconds must not count.
        Pass(30);
        Assert.Empty(_game.Heard);
        _game.Facade.SendNotification(LoadChapterContentsCommand.OnChapterLoadingCompleted);
        Pass(20);
        Assert.Empty(_game.Heard);
        // Twenty ticks use up the pause, and the offer starts with the one after them.
        Pass(1);
        Assert.Equal([QuickTimeAdsEventProxy.OnQuickTimeAdsEventStarted], _game.Heard);
        Pass(5);
        Assert.Equal(QuickTimeAdsEventProxy.OnQuickTimeAdsEventFinished, _game.Heard.Last());
        // The next pause begins at its full 20; the tick that ended the offer takes nothing off
        // it.
        Assert.Equal(20, Offer.proxyData.quickTimeEventCooldown);
    }

    [AvaloniaFact]
    public void An_offer_from_a_clock_that_was_ahead_is_over()
    {
        Start("""{"minFrequency":20,"maxFrequency":20,"lifeTime":5}""");
        (Offer.proxyData.quickTimeEventActive, Offer.proxyData.lastFinished) = (true, DateTime.UnixEpoch);
        // Judged by its start alone, this offer would stand for 33 days and 5 seconds. A start in
        // the future must instead end it at the next tick.
        Offer.proxyData.started = _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(33);
        _game.Facade.SendNotification(LoadChapterContentsCommand.OnChapterLoadingCompleted);
        Pass(1);
        Assert.Equal([QuickTimeAdsEventProxy.OnQuickTimeAdsEventFinished], _game.Heard);
    }

    /// <summary>
    /// The player begins with 2 keys and 100 diamonds. A chance of 1 or 0 takes the luck out, so
    /// exactly one of the two numbers rises by one.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("1", 3, 100)]
    [InlineData("0", 2, 101)]
    public void The_prize_is_a_key_or_a_diamond(string chanceOfKey, int keys, int diamonds)
    {
        // With two dollar signs only double braces insert a value, so the single ones stay JSON.
        // The blank after the inserted value keeps its closing braces apart from those of the
        // JSON.
        Start($$"""{"minFrequency":0,"maxFrequency":0,"keysRandom":{"threshold":2,"chanceBeforeThreshold":{{chanceOfKey}} } }""");
        _game.Facade.SendNotification(LoadChapterContentsCommand.OnChapterLoadingCompleted);
        Pass(1);
        Offer.WatchAds();
        var wallet = _game.Facade.GetPlayerMonetaryDataProxy();
        Assert.Equal((keys, diamonds), (wallet.keys, wallet.totalDiamonds));
        Assert.Equal(QuickTimeAdsEventProxy.OnQuickTimeAdsEventRewardAwarded, _game.Heard.Last());
    }

    private void Start(string config)
    {
        _game.Screen.Update();
        _game.WithEconomy(("quick_time_ads_event", config));
        _game.Run(() => PreparedEconomy.ShowTopMenu(_game.Facade));
        _game.Run(() => PreparedEconomy.LoadRewardWindow(_game.Facade, RewardType.Keys));
        _game.Run(() => PreparedEconomy.LoadRewardWindow(_game.Facade, RewardType.Diamonds));
        _game.Facade.Replace(new DecidedVideo(VideoAdResult.REWARDED, _game.Facade));
        Offer.RefreshConfig();
        // Listening starts after the preparation, so Heard contains nothing that was sent by it.
        _game.Listen(
            QuickTimeAdsEventProxy.OnQuickTimeAdsEventStarted, QuickTimeAdsEventProxy.OnQuickTimeAdsEventFinished,
            QuickTimeAdsEventProxy.OnQuickTimeAdsEventRewardAwarded);
    }

    /// <summary>
    /// Clock and ticker move together, a second at a time, since one long step would bring a single
    /// tick. The clock goes first, so each tick is handled at its new time.
    /// </summary>
    private void Pass(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            _game.Step(1);
            _game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        }
    }
}
