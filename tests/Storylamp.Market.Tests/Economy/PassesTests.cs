/*
 * Checks the rules for keeping and running passes: stock, activation, expiry, merging and refusal.
 * Passes are added to the storage proxy, time is moved, and a check by the timer then ends those
 * that are over. Two clocks are used: Clock advances game time, while the offset of WallClock
 * imitates a device whose clock is wrong. A pass ended by a wrong clock must be able to come back,
 * which shapes several tests.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using static Storylamp.Game.Economy.BookPassStorageVO;

namespace Storylamp.Game.Tests.Economy;

public sealed class PassesTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy();

    private BookPassesStorageProxy Passes => _game.Facade.GetBookPassesStorageProxy();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_pass_from_the_stock_runs_for_one_book_and_an_hour()
    {
        Passes.AddInStockPasses(BookPassStorageVO.Type.Hour, 3, AddCurrencyObjectId.Ignored);
        Passes.ActivateInStockPass("ml1", BookPassStorageVO.Type.Hour);
        // The second activation for the same book must take nothing from the stock, so 2 of the 3
        // passes remain.
        Passes.ActivateInStockPass("ml1", BookPassStorageVO.Type.Hour);
        Assert.Equal((2, true, false), (Passes.GetNotActiveHourPassesAmount(), Passes.PassIsActiveFor("ml1"), Passes.PassIsActiveFor("ml2")));

        // The end is inclusive: at exactly 60 minutes the pass is already over.
        _game.Clock.Advance(TimeSpan.FromMinutes(60));
        Passes.CheckAllPassesAndDeactivateByTimerIfNeed();
        Assert.Equal((2, false), (Passes.GetNotActiveHourPassesAmount(), Passes.PassIsActiveFor("ml1")));
    }

    [Fact]
    public void Passes_that_end_together_are_told_of_once_and_gold_never_ends()
    {
        _game.Listen(BookPassesStorageProxy.OnPassFinished);
        Passes.AddAndActivatePurchasedPass("a1", BookPassStorageVO.Type.Hour);
        Passes.AddAndActivatePurchasedPass("b1", BookPassStorageVO.Type.Hour);
        Passes.AddAndActivatePurchasedPass("c1", BookPassStorageVO.Type.Gold);
        _game.Clock.Advance(TimeSpan.FromDays(400));
        Passes.CheckAllPassesAndDeactivateByTimerIfNeed();
        // The repeated check finds nothing new to end. With two hour passes ending in the first,
        // one notification in all is expected, and the gold pass outlasts the 400 days.
        Passes.CheckAllPassesAndDeactivateByTimerIfNeed();
        Assert.Single(_game.Heard);
        Assert.Equal("c1", Assert.Single(Passes.passes).bookId);
    }

    [AvaloniaFact]
    public void A_paid_pass_runs_on_after_the_game_was_started_once_while_the_clock_was_ahead()
    {
        var isActive = new List<bool>();
        // Three starts share one data folder, with the clock right, three days ahead, and right
        // again. The pass is bought in the first, so the third can find it active only if the
        // second kept its record instead of deleting it.
        foreach (var days in new[] { 0, 3, 0 })
        {
            using var game = new TestGame(_game.Data);
            game.WallClock.Offset = TimeSpan.FromDays(days);
            game.StartInLobby().RunFor(2);
            if (isActive.Count == 0)
                game.Facade.GetBookPassProxy().AddAndActivatePurchasedDayPassFor("ml1");
            isActive.Add(game.Facade.GetBookPassesStorageProxy().PassIsActiveFor("ml1"));
        }
        Assert.Equal([true, false, true], isActive);
    }

    [Fact]
    public void Of_a_pass_that_a_wrong_clock_has_ended_and_one_that_was_bought_then_only_the_second_runs_on()
    {
        Passes.AddAndActivatePurchasedPass("ml1", BookPassStorageVO.Type.Day);
        Passes.AddAndActivatePurchasedPass("ml2", BookPassStorageVO.Type.Day);
        SetClock(3);
        // With the clock ahead the day pass of "ml1" counts as ended, so the book is free to take
        // an hour pass.
        Passes.AddAndActivatePurchasedPass("ml1", BookPassStorageVO.Type.Hour);
        Assert.Equal((true, false), (Passes.PassIsActiveFor("ml1"), Passes.PassIsActiveFor("ml2")));
        SetClock(0);
        // When the clock is right again both day passes would have time left. "ml2" gets its own
        // back, but "ml1" keeps the hour pass bought later, because a book has one pass at a time.
        Assert.Equal(["ml1 Hour", "ml2 Day"], Passes.passes.Select(pass => $"{pass.bookId} {pass.type}").Order());

        void SetClock(double days)
        {
            _game.WallClock.Offset = TimeSpan.FromDays(days);
            // The stored times must follow the new clock before the passes are checked, or the
            // check would judge them by the old time.
            _game.Run(_game.Facade.GetStoredTimesProxy().FollowClock);
            Passes.CheckAllPassesAndDeactivateByTimerIfNeed();
        }
    }

    [Theory]
    [InlineData(BookPassStorageVO.Type.Hour, State.Offer)]
    [InlineData(BookPassStorageVO.Type.Gold, State.InStock)]
    [InlineData(BookPassStorageVO.Type.Day, State.InStock)]
    [InlineData(BookPassStorageVO.Type.Day, State.Offer)]
    [InlineData(BookPassStorageVO.Type.Gold, State.IsActive)]
    [InlineData(BookPassStorageVO.Type.Gold, State.IsActive, "ml1")]
    public void What_cannot_be_is_refused(BookPassStorageVO.Type type, State state, string? bookId = null)
    {
        // This day pass is accepted, so it is the one pass left at the end, and "ml1" is taken for
        // the last row. The other rows fail by their type and state, or as an active pass without
        // a book.
        Passes.AddPass(Passes.CreateActiveBookPass(BookPassStorageVO.Type.Day, "ml1"));
        Passes.AddPass(new BookPassStorageVO { type = type, state = state, bookId = bookId });
        Assert.Single(Passes.passes);
        Assert.StartsWith("Error [Ovrix] Can't add", Assert.Single(_game.Log));
    }

    /// <summary>A purchase may come late, when the offer is gone and the book has a pass already.</summary>
    [Theory]
    [InlineData(BookPassStorageVO.Type.Hour, BookPassStorageVO.Type.Day, 25, 0)]
    [InlineData(BookPassStorageVO.Type.Day, BookPassStorageVO.Type.Day, 48, 0)]
    [InlineData(BookPassStorageVO.Type.Gold, BookPassStorageVO.Type.Day, 0, 24)]
    [InlineData(BookPassStorageVO.Type.Gold, BookPassStorageVO.Type.Gold, 0, 24)]
    public void What_was_paid_is_never_lost(BookPassStorageVO.Type running, BookPassStorageVO.Type bought, int hoursLeft, int inStock)
    {
        Passes.AddAndActivatePurchasedPass("ml1", running);
        // A timed pass is lengthened by the one bought: 1 + 24 hours is 25, and 24 + 24 is 48.
        // Gold cannot be lengthened, so the purchase becomes 24 hour passes in stock; its own
        // start and end lie 0 hours apart.
        Passes.ActivatePurchasedOfferPass("ml1", bought);
        var pass = Passes.GetActivePassOrNullForBook("ml1")!;
        Assert.Equal((hoursLeft, inStock), ((int)(pass.endDate - pass.startDate).TotalHours, Passes.GetNotActiveHourPassesAmount()));
    }

    [Theory]
    [InlineData("-1")]
    [InlineData("NaN")]
    [InlineData("1e30")]
    public void A_pass_that_is_paid_runs_whatever_the_operator_has_mistyped(string hours)
    {
        // A negative number, no number and one too large for a time span all have to fall back to
        // one hour.
        _game.Facade.GetRemoteConfigControllerMediator().SetOverride("hour_pass_duration", hours);
        _game.Facade.GetBookPassProxy().AddAndActivatePurchasedHourPassFor("ml1");
        Assert.Equal(TimeSpan.FromHours(1), Passes.GetActivePassOrNullForBook("ml1")!.GetTimeLeft(_game.Facade));
    }

    [Fact]
    public void Of_two_passes_that_run_for_one_book_on_two_devices_the_one_that_lasts_longer_stays()
    {
        Passes.AddAndActivatePurchasedPass("ml1", BookPassStorageVO.Type.Gold);
        var other = new BookPassesStorageVO { bookPasses = [Passes.CreateActiveBookPass(BookPassStorageVO.Type.Hour, "ml1")] };
        // Add brings in the passes of the other device and Keep settles the outcome. Gold has no
        // end, so it outlasts the hour pass for the same book.
        Passes.proxyData.Add(other);
        Passes.proxyData.Keep(_ => 1);
        Assert.Equal(BookPassStorageVO.Type.Gold, Assert.Single(Passes.passes).type);
    }

    [Fact]
    public void A_spoiled_record_of_a_sold_pass_does_no_harm()
    {
        // A start at the greatest date plus any duration goes beyond what DateTime can hold, and
        // plain addition would throw. Both calls below must get through this, and the book must
        // still have its pass.
        var record = _game.Facade.GetBookPassProxy().proxyData;
        (record.activeHourPassBook, record.hourPassId, record.hourPassStartTime) = ("ml1", "old", DateTime.MaxValue);
        record.hourPassConfig = new HourPassConfig { duration = int.MaxValue };
        _game.Facade.GetBookPassProxy().TryToFinishPasses();
        _game.Facade.GetBookPassProxy().RefreshConfig();
        Assert.True(Passes.PassIsActiveFor("ml1"));
    }

    /// <summary>
    /// Below an hour the text is minutes and seconds: 3570 seconds are 59:30. Above it, hours and
    /// minutes: 8100 seconds are 02:15. Hours do not wrap at a day, so 97200 seconds are 27:00.
    /// </summary>
    [Theory]
    [InlineData(3570, "59:30")]
    [InlineData(8100, "02:15")]
    [InlineData(97200, "27:00")]
    public void The_last_hour_is_counted_in_seconds(int seconds, string text) =>
        Assert.Equal(text, PassTimerText.Format(TimeSpan.FromSeconds(seconds)));
}
