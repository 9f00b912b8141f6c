/*
 * Checks the offer that pays diamonds daily for a number of days after it is bought. Buy plays
 * enough chapters, activates the offer and books the purchase; tests then advance the clock and
 * collect through the Offer proxy, comparing the wallet with its earlier state. Pay only adds to
 * the payment history, which decides what is offered next. SetClock shifts the wall clock to see
 * that a wrong device time neither adds nor takes away paid days.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class LongTermOfferTests : IDisposable
{
    /// <summary>
    /// Without payments the second entry applies, with 3 days of 5 diamonds, and most sums below
    /// come from it.
    /// </summary>
    private const string Offers = """
        { "configs": [
          { "minChaptersPlayed": 2, "maxPayment": 19.99, "days": 14, "reward": 50, "dailyReward": 10, "sku": "app.storylamp.5_99_dollars" },
          { "minChaptersPlayed": 2, "maxPayment": 4.99, "days": 3, "reward": 20, "dailyReward": 5, "sku": "app.storylamp.2_99_dollars" }] }
        """;

    private readonly TestGame _game = new TestGame().WithEconomy(("long_term_offer", Offers));

    private LongTermOfferProxy Offer => _game.Facade.GetLongTermOfferProxy();

    private PlayerMonetaryDataProxy Wallet => _game.Facade.GetPlayerMonetaryDataProxy();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// With no payment both entries would allow the player, and the one with the lower limit wins.
    /// A payment of 9.99 exceeds 4.99 and leaves the other; 49.99 exceeds both. One chapter is too
    /// few for either.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(1, null, null)]
    [InlineData(2, null, 20)]
    [InlineData(2, "9_99", 50)]
    [InlineData(2, "49_99", null)]
    public void What_is_offered_depends_on_the_largest_payment(int chapters, string? paid, int? reward)
    {
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = chapters;
        if (paid != null)
            Pay(paid);
        Offer.TryActivateNewOffer();
        Assert.Equal(reward, Offer.Offer?.reward);
    }

    /// <summary>
    /// Each letter is a day after the purchase: y collects, a dash misses it. With "y-y" two days
    /// pay 2 x 5 = 10, and the offer ends once the third is collected; with "yy-" it still runs
    /// that evening because the last reward is waiting.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("yyy", 15, false)]
    [InlineData("y-y", 10, false)]
    [InlineData("yy-", 10, true)]
    [InlineData("---", 0, true)]
    public void Each_of_three_days_pays_once_and_what_was_missed_is_gone(string collected, int diamonds, bool runsOnTheLastEvening)
    {
        Buy();
        var before = Wallet.totalDiamonds;
        // Nothing is due on the day of purchase itself, so this must add nothing, as the row with
        // 0 diamonds shows.
        Offer.CollectDailyReward();
        foreach (var day in collected)
        {
            _game.Clock.Advance(TimeSpan.FromDays(1));
            Assert.True(Offer.HasDailyReward);
            if (day == 'y')
                Offer.CollectDailyReward();
            // Collecting twice on one day must pay only once.
            if (day == 'y')
                Offer.CollectDailyReward();
        }
        Assert.Equal((diamonds, runsOnTheLastEvening), (Wallet.totalDiamonds - before, Offer.IsInProgress));
        _game.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal((false, true), (Offer.HasDailyReward, Offer.IsAvailableToBuy));
    }

    [AvaloniaFact]
    public void A_window_that_is_open_at_midnight_brings_the_next_diamonds_and_closes_after_the_last_day()
    {
        _game.Screen.Update();
        Buy();
        _game.Run(() => _game.Facade.LoadWindow("UILongTermOfferRewardWindow", UILongTermOfferRewardWindowMediator.Name));
        _game.Facade.SendNotification(LongTermOfferProxy.ShowLongTermOfferInfo);
        AssertAfter(days: 0, "You have today's. The next ones come tomorrow.");
        AssertAfter(days: 1, "Today's diamonds are here.");
        // Four days have now passed since the purchase, one more than were sold, so the window and
        // its text are gone.
        AssertAfter(days: 3, null);
    }

    [AvaloniaFact]
    public void Who_pays_late_gets_the_days_that_were_sold()
    {
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 2;
        Offer.TryActivateNewOffer();
        // Kept from the time when the small offer was on. The large payment then removes every
        // offer, but the late purchase must still start the days it was made for, at 5 diamonds
        // each.
        var bought = Offer.GetPurchaseExecutorOrNull(default)!;
        Pay("49_99");
        Offer.TryActivateNewOffer();
        Assert.Null(Offer.Offer);
        Offer.SetOfferBought(bought);
        Assert.Equal((true, 5), (Offer.IsInProgress, Offer.Offer!.dailyReward));
    }

    [AvaloniaFact]
    public void What_is_paid_a_second_time_while_the_days_run_is_paid_out_at_once()
    {
        Buy();
        var (before, left) = (Wallet.totalDiamonds, Offer.DaysLeft);
        _game.Clock.Advance(TimeSpan.FromDays(1));
        Offer.SetOfferBought(Offer.GetPurchaseExecutorOrNull(default)!);
        // The second purchase pays its 3 x 5 = 15 diamonds at once. The running days aren't made
        // longer, and today's reward can still be collected.
        Assert.Equal((15, left - 1, true), (Wallet.totalDiamonds - before, Offer.DaysLeft, Offer.HasDailyReward));
    }

    [AvaloniaFact]
    public void A_longer_offer_after_the_last_day_is_not_given_away()
    {
        Buy();
        _game.Clock.Advance(TimeSpan.FromDays(4));
        // This payment moves the player to the larger offer. It has to be bought first: the old
        // purchase, now run out, must not unlock its rewards.
        Pay("9_99");
        Offer.TryActivateNewOffer();
        Assert.Equal((50, true, false), (Offer.Offer!.reward, Offer.IsAvailableToBuy, Offer.HasDailyReward));
    }

    /// <summary>
    /// One clock is ahead by less than the 3 days sold, the other by far more.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(2)]
    [InlineData(30)]
    public void Who_buys_while_the_clock_is_ahead_gets_as_many_days_as_were_sold(double ahead)
    {
        SetClock(ahead);
        Buy();
        SetClock(0);
        var before = Wallet.totalDiamonds;
        // 40 days go beyond the largest shift of 30, so rewards that came late because of it would
        // be counted too. The total must be exactly 3 x 5.
        for (var day = 0; day < 40; day++)
        {
            Offer.CollectDailyReward();
            _game.Clock.Advance(TimeSpan.FromDays(1));
            SetClock(0);
        }
        Assert.Equal(15, Wallet.totalDiamonds - before);
    }

    [AvaloniaFact]
    public void Days_that_were_paid_for_go_on_when_only_a_clock_that_was_ahead_had_ended_them()
    {
        SetClock(0);
        Buy();
        var before = Wallet.totalDiamonds;
        // With the clock this far ahead the days seem to be over and the offer is for sale again.
        // Activating it in that state must not wipe out what was paid for.
        foreach (var ahead in new[] { 30, 60 })
        {
            SetClock(ahead);
            Offer.TryActivateNewOffer();
            Assert.True(Offer.IsAvailableToBuy);
        }
        // Back at the right time, the first round falls on the day of purchase and pays nothing,
        // the next three pay 5 each, and the rest show that nothing follows.
        for (var day = 0; day < 10; day++)
        {
            SetClock(0);
            Offer.TryActivateNewOffer();
            Offer.CollectDailyReward();
            _game.Clock.Advance(TimeSpan.FromDays(1));
        }
        Assert.Equal((15, true), (Wallet.totalDiamonds - before, Offer.IsAvailableToBuy));
    }

    /// <summary>
    /// The offset is set and not added to, so 0 returns to the right time. The stored times must
    /// follow the clock afterwards for the change to reach the offer.
    /// </summary>
    private void SetClock(double days)
    {
        _game.WallClock.Offset = TimeSpan.FromDays(days);
        _game.Run(_game.Facade.GetStoredTimesProxy().FollowClock);
    }

    private void AssertAfter(int days, string? text)
    {
        _game.Clock.Advance(TimeSpan.FromDays(days));
        _game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        _game.RunFor(1);
        // Leaving out the first letter finds both "Today's" and "today's" in a comparison that
        // minds capitals; null means no such text is shown.
        Assert.Equal(text, _game.Screen.Texts.FirstOrDefault(shown => shown.Contains("oday's", StringComparison.Ordinal)));
    }

    /// <summary>
    /// No payment is added to the history here, so the purchase itself doesn't change which offer
    /// is chosen next.
    /// </summary>
    private void Buy()
    {
        _game.Facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 2;
        Offer.TryActivateNewOffer();
        Offer.SetOfferBought(Offer.GetPurchaseExecutorOrNull(default)!);
    }

    /// <summary>
    /// The price is written as in the product names, with an underscore: "9_99" for 9.99.
    /// </summary>
    private void Pay(string price) => Wallet.proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
    {
        sku = $"{StoreProducts.ApplicationId}.{price}_dollars", utcDate = _game.Facade.GetTimeServerProxy().GetUtcDateNow(),
    });
}
