/*
 * Follows the monthly subscription from its purchase in the settings to its renewal or end,
 * including the daily diamonds, later starts of the game and a new installation. The tests begin
 * in the lobby and call Subscribe, which buys through the simulated store, or End, which switches
 * off the renewal there. Time then moves through the game's clocks, and steps of game time let the
 * change be noticed. Tests about a later start open a second game on the same data folder, so what
 * the first one saved is what the second one finds.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Economy;

public sealed class SubscriptionTests : IDisposable
{
    /// <summary>
    /// The server method that is made unreachable to leave the question about the subscription
    /// unanswered.
    /// </summary>
    private const string Lookup = "getAndroidSubscriptionInfo";
    private const string Over = "Your subscription has ended.";

    private readonly TestGame _game = new TestGame().StartInLobby();

    private PremiumSubscriptionProxy Subscription => _game.Facade.GetPremiumSubscriptionProxy();

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void Bought_in_the_settings_it_pays_at_once_and_each_day()
    {
        Subscribe();
        Assert.Contains("+15", _game.Screen.Texts);
        Assert.Contains("Days left: 31", _game.Screen.Texts);
        // 100 diamonds at the start and 15 for the first day make 115, paid with the purchase
        // itself.
        Assert.Equal((115, 4), (Diamonds, _game.Facade.GetKeysRestorationProxy().GetMaxAutoRenewalKeys()));

        // A second call on the same day pays nothing; a day later it brings 15 more.
        Subscription.GiveDailySubscriptionReward();
        Assert.Equal(115, Diamonds);
        _game.Clock.Advance(TimeSpan.FromDays(1));
        Subscription.GiveDailySubscriptionReward();
        Assert.Equal(130, Diamonds);
    }

    [AvaloniaFact]
    public void A_day_that_begins_while_the_lobby_is_open_pays_then()
    {
        Subscribe();
        var counter = _game.Facade.GetTopMenuPanelMediator().panel.FindControl<TextBlock>("DiamondsQuantity")!;
        foreach (var button in new[] { "subscription_result/collect", "subscription/ok", "navigation/books" })
        {
            _game.Screen.Tap(button);
            // The wallet already holds the 15 diamonds, but the counter in the top menu keeps the
            // old 100 until the daily window has been collected. It is read right after each tap,
            // before any time passes.
            Assert.Equal((115, "100"), (Diamonds, counter.Text));
            _game.RunFor(2);
        }
        AssertCounts(from: 100, to: 115);
        // While the lobby is taken down for other progress, the window would come under it.
        _game.Facade.SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        _game.WallClock.Offset = TimeSpan.FromDays(1);
        _game.RunFor(3);
        // The new day has begun but is not even paid while the splash is up; hiding it makes up
        // for that.
        Assert.Equal(115, Diamonds);
        _game.Facade.SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
        _game.RunFor(3);
        AssertCounts(from: 115, to: 130);
        // The first of the next days waits to be collected; the others come together after it.
        foreach (var day in new[] { 2, 3, 4 })
        {
            _game.WallClock.Offset = TimeSpan.FromDays(day);
            _game.RunFor(3);
        }
        // Day 2 has its own window, 130 to 145. Days 3 and 4 began while it was waiting and share
        // the next one: 145 plus twice 15 is 175.
        AssertCounts(from: 130, to: 145);
        AssertCounts(from: 145, to: 175);
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);

        // Relies on the counter being the last text on the screen. It reads the old amount,
        // collects, allows 1.5 seconds for the counting, and then two more for the window to go
        // and the next one to come.
        void AssertCounts(int from, int to)
        {
            Assert.Equal($"{from}", _game.Screen.Texts.Last());
            _game.Screen.Tap("daily_diamonds/collect");
            _game.RunFor(1.5);
            Assert.Equal($"{to}", _game.Screen.Texts.Last());
            _game.RunFor(2);
        }
    }

    [AvaloniaTheory]
    [InlineData(false, SubscriptionsMediator.OnSubscriptionRenewed)]
    [InlineData(true, SubscriptionsMediator.OnSubscriptionExpired)]
    public void After_the_month_it_goes_on_unless_the_player_has_ended_it(bool isEnded, string heard)
    {
        Subscribe();
        if (isEnded)
            End();
        // Listening starts after the purchase, so whatever was sent while subscribing does not get
        // into the list.
        _game.Listen(SubscriptionsMediator.OnSubscriptionRenewed, SubscriptionsMediator.OnSubscriptionExpired);
        _game.Clock.Advance(TimeSpan.FromDays(31) + TimeSpan.FromMinutes(1));
        // The month is over by a minute, yet the subscription still counts as active: it changes
        // when the game takes its next step, not with the clock alone.
        Assert.True(Subscription.HasActiveSubscription());
        _game.Step();
        _game.RunFor(3);
        Assert.Equal([heard], _game.Heard);
        Assert.Equal(!isEnded, Subscription.HasActiveSubscription());
        Assert.Equal(isEnded, _game.Screen.Texts.Contains(Over));
    }

    [AvaloniaFact]
    public void A_double_tap_opens_the_store_once_and_who_only_looks_there_changes_nothing()
    {
        Subscribe();
        // The manager is opened here and again inside End without any time between. If that had
        // stacked two windows, a done button would be left after the tap.
        _game.Facade.GetQeltControllerMediator().OpenSubscriptionsManager();
        End();
        Assert.DoesNotContain("simulated_subscription/done", _game.Host.Buttons.AllButtons.Keys);
        var purchases = Path.Combine(_game.Host.DataFolder, "store.json");
        var ended = File.ReadAllText(purchases);
        Assert.DoesNotContain("\"endedTime\": 0", ended);
        // A day passes so that an end time written anew would differ from the stored one and show
        // up in the comparison.
        _game.Clock.Advance(TimeSpan.FromDays(1));
        _game.Facade.GetQeltControllerMediator().OpenSubscriptionsManager();
        _game.RunFor(0.1);
        _game.Screen.Tap("simulated_subscription/done");
        _game.RunFor(1);
        Assert.Equal(ended, File.ReadAllText(purchases));
    }

    [AvaloniaFact]
    public void Who_was_away_when_it_ended_is_told_once()
    {
        Subscribe();
        End();
        for (var start = 0; start < 2; start++)
        {
            // Disposed at the end of each round, so the second start finds what the first one
            // saved, including that the player has been told.
            using var next = new TestGame(_game.Data);
            // Set before the start, so the game already wakes up 40 days later, beyond the 31 that
            // were paid.
            next.Host.Clock.Offset = TimeSpan.FromDays(40);
            next.StartInLobby();
            var isTold = false;
            // The message may come and go, so the screen is read every half second for five
            // seconds and one sighting is enough.
            for (var i = 0; i < 10; i++)
            {
                next.RunFor(0.5);
                isTold |= next.Screen.Texts.Contains(Over);
            }
            Assert.Equal(start == 0, isTold);
        }
    }

    [AvaloniaTheory]
    [InlineData(20, true)]
    [InlineData(40, false)]
    public void Without_an_answer_a_subscriber_stays_one_until_the_known_date(int days, bool isActive)
    {
        Subscribe();
        using var next = new TestGame(_game.Data);
        next.Host.Clock.Offset = TimeSpan.FromDays(days);
        // The fault has to be in place before the lobby is reached, because the lookup must
        // already fail during the start. What counts then is the saved date: day 20 lies within
        // the 31 days, day 40 beyond them.
        next.LaunchAgain().Server.Faults.Add(new() { Method = Lookup, Offline = true });
        next.RunToLobby();
        Assert.Equal(isActive, next.Facade.GetPremiumSubscriptionProxy().HasActiveSubscription());
    }

    [AvaloniaFact]
    public void The_store_gives_it_back_after_a_new_installation()
    {
        Subscribe();
        // The player's own progress is deleted while the game data around it stays, so the next
        // game can learn of the subscription from the store alone.
        Directory.Delete(_game.Host.PlayerFolder, recursive: true);
        using var next = new TestGame(_game.Data).StartInLobby();
        Assert.True(next.Facade.GetPremiumSubscriptionProxy().HasActiveSubscription());
    }

    /// <summary>
    /// Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4. Zero does not switch the gift
    /// off but falls back to the usual 15.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(2.5f, 2)]
    [InlineData(3.5f, 4)]
    [InlineData(0f, 15)]
    public void An_operator_sets_how_many_diamonds_a_day_brings(float value, int diamonds)
    {
        _game.Facade.GetRemoteConfigControllerMediator().SetOverride(PremiumSubscriptionConfig.Key,
            new PremiumSubscriptionConfig { modifiers = [new() { type = PremiumSubscriptionProxy.ModifierType.DailyDiamonds, value = value }] }.ToJson());
        Subscription.RefreshSubscriptionsConfig();
        Assert.Equal(diamonds, Subscription.GetDailyDiamondsAmount());
    }

    /// <summary>
    /// The pause depends on how long ago the offer was first seen: after 10 days it takes 3 days
    /// since the last view, after 30 days it takes 7. A player who has not seen it yet gets it at
    /// once.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(10, 2, false)]
    [InlineData(10, 3, true)]
    [InlineData(30, 6, false)]
    [InlineData(30, 7, true)]
    public void The_offer_comes_back_after_a_while(int firstDaysAgo, int lastDaysAgo, bool isShown)
    {
        Assert.True(Subscription.ShouldShowOffer());
        var now = _game.Facade.GetTimeServerProxy().GetUtcDateNow();
        Subscription.proxyData.offerFirstViewed = now.AddDays(-firstDaysAgo);
        Subscription.proxyData.offerLastViewed = now.AddDays(-lastDaysAgo);
        Assert.Equal(isShown, Subscription.ShouldShowOffer());
    }

    [AvaloniaFact]
    public void A_store_whose_clock_is_a_little_ahead_sells_no_day_more()
    {
        Subscribe();
        var held = _game.Facade.GetSubscriptionsMediator().FindSubscription(StoreProducts.SubscriptionMonthly)!;
        // Five seconds beyond 31 days would become 32 if any started day were counted in full.
        held.expirationDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow().AddDays(31).AddSeconds(5);
        Assert.Equal(31, Subscription.GetDaysLeft());
    }

    /// <summary>
    /// Leaves the result window open on top of the subscription window; a test that goes on in the
    /// lobby has to close both first.
    /// </summary>
    private void Subscribe()
    {
        _game.Screen.Tap("navigation/settings");
        _game.RunFor(1);
        _game.Screen.Tap("settings/subscription");
        _game.RunFor(1);
        _game.Screen.Tap("subscription/buy");
        _game.RunFor(0.5);
        _game.Screen.Tap("simulated_store/buy");
        _game.RunFor(1);
    }

    /// <summary>
    /// Ends the renewal, not the subscription: the paid month runs on. The short wait gives the
    /// manager time to open before its buttons are tapped.
    /// </summary>
    private void End()
    {
        _game.Facade.GetQeltControllerMediator().OpenSubscriptionsManager();
        _game.RunFor(0.1);
        _game.Screen.Tap("simulated_subscription/renews");
        _game.Screen.Tap("simulated_subscription/done");
        _game.RunFor(1);
    }
}
