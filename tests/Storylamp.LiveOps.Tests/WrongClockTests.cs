/*
 * Sets the clock wrong, ahead or behind, and checks that recurring gifts neither vanish nor come
 * twice and that what was bought or earned does not end. The constructor fills _gifts with one
 * function for each gift, which takes it if it is there and tells whether it was; TakeAll runs
 * them and lists the names. SetClock moves the wall clock to an offset and lets StoredTimesProxy
 * follow, while Clock.Advance lets time really pass. The last test looks at the stored dates
 * themselves and holds new ones to the same rule.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Engine.Records;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Tests.LiveOps;

/// <summary>What comes again with time neither stays away nor comes twice because a clock was wrong for a while.</summary>
public sealed class WrongClockTests : IDisposable
{
    /// <summary>
    /// The bare configuration, without the outer remoteConfig, because WithEconomy takes the key
    /// and the value apart.
    /// </summary>
    private const string Week = """
        { "gifts": [{ "amount": 1 }, { "amount": 1 }, { "amount": 1 }, { "amount": 1 }, { "amount": 1 }, { "amount": 1 }],
          "exclusive": "gem1", "rewardForUnsupportedLocales": 30 }
        """;

    /// <summary>What may lie further ahead than a day: the ends of what was bought or broadcast, and what is only told apart.</summary>
    private static readonly string[] MayLieAhead =
    [
        "CalendarProxy.date", "EasterOfferProxy.endDate", "GameStateMetadataProxy.lastSaveDate",
        "PlayerPlaythroughProgressProxy.lastViewedBookPreviewMessageUtcDate", "SaleBookPriceProxy.endDate", "TargetBundlesProxy.offerEnd",
    ];

    private readonly TestGame _game = new TestGame().WithEconomy((WeeklyCalendarProxy.ConfigKey, Week));
    /// <summary>
    /// The order of the entries matters: TakeAll reports in it, and the tests compare its list with
    /// the keys one by one.
    /// </summary>
    private readonly Dictionary<string, Func<bool>> _gifts;

    public WrongClockTests()
    {
        var facade = _game.Facade;
        facade.GetWeeklyCalendarProxy().TryToActivate();
        // Only the timeout is needed. The free spin is never turned here; its next date is written
        // by hand below.
        facade.GetWheelOfFortuneProxy().proxyData.config = new WofConfig { freeWheelTimeoutHours = 24 };
        // The subscription never expires, so no clock setting in these tests can end it and hide
        // its daily reward.
        facade.GetSubscriptionsMediator().SetActiveSubscriptions(
            [new Subscription { sku = StoreProducts.SubscriptionMonthly, expirationDate = DateTime.MaxValue }]);
        _gifts = new()
        {
            ["daily reward"] = () => Take(facade.GetDailyRewardProxy().HasRewardCurrentDay(), facade.GetDailyRewardProxy().SetClaimed),
            ["week"] = () =>
            {
                // Whether there was a gift is read from the counter, which stays as it is when
                // nothing can be received.
                var taken = facade.GetWeeklyCalendarProxy().receivedGiftsCounter;
                facade.GetWeeklyCalendarProxy().ReceiveCurrentGift();
                return facade.GetWeeklyCalendarProxy().receivedGiftsCounter > taken;
            },
            ["small gift"] = () => Take(facade.GetAchievementsProxy().GetDailyReward().isCompleted, facade.GetAchievementsProxy().GetDailyReward().Claim),
            ["missed day"] = () => Take(facade.GetCalendarProxy().adsAvailable, () =>
            {
                // Writes the date as if the day had been made up for, without showing a video.
                facade.GetCalendarProxy().proxyData.adsDate = Now;
                facade.GetCalendarProxy().Save();
            }),
            ["free spin"] = () => Take(facade.GetWheelOfFortuneProxy().IsFreeSpinAvailable(), () =>
            {
                facade.GetWheelOfFortuneProxy().proxyData.nextFreeSpin = Now.AddDays(1);
                facade.GetWheelOfFortuneProxy().Save();
            }),
            ["subscription"] = () =>
            {
                // Told from the diamonds before and after, as with the counter of the week.
                var before = facade.GetPlayerMonetaryDataProxy().totalDiamonds;
                facade.GetPremiumSubscriptionProxy().GiveDailySubscriptionReward();
                return facade.GetPlayerMonetaryDataProxy().totalDiamonds > before;
            },
            ["videos"] = () =>
            {
                var videos = facade.GetAdsShowSaveDataProxy();
                // The count is refreshed first, or the answer would rest on the day of the last
                // look. Taking then uses up all videos of the day at once.
                videos.RefreshRemaining();
                return Take(videos.CanWatchRightNow(), () =>
                    (videos.proxyData.lastAdsShowCount, videos.proxyData.lastDate) = (videos.GetTotalAvailableAdsCount(), Now));
            },
        };
    }

    private DateTime Now => _game.Facade.GetTimeServerProxy().GetUtcDateNow();

    public void Dispose() => _game.Dispose();

    [AvaloniaTheory]
    [InlineData(30)]
    [InlineData(0.5)]
    public void What_was_had_while_the_clock_was_ahead_comes_again_a_day_after_that_was_put_right(double days)
    {
        TakeAll();
        SetClock(days);
        TakeAll();
        SetClock(0);
        Assert.Empty(TakeAll());
        // Taken half a day ahead, the free spin is due again 12 + 24 = 36 hours after the start,
        // so 37 hours cover both cases.
        _game.Clock.Advance(TimeSpan.FromHours(37));
        Assert.Equal(_gifts.Keys, TakeAll());
    }

    [AvaloniaTheory]
    [InlineData(-30)]
    [InlineData(-0.5)]
    public void What_was_had_does_not_come_again_because_the_clock_was_behind_for_a_while(double days)
    {
        Assert.Equal(_gifts.Keys, TakeAll());
        // With the clock behind, the stored dates lie in the future. They must neither free a gift
        // now nor, once the clock is right again, lock it for longer than the day checked below.
        SetClock(days);
        Assert.Empty(TakeAll());
        SetClock(0);
        Assert.Empty(TakeAll());
        _game.Clock.Advance(TimeSpan.FromHours(25));
        Assert.Equal(_gifts.Keys, TakeAll());
    }

    [AvaloniaFact]
    public void Days_that_had_their_gifts_while_the_clock_was_ahead_have_no_others_and_the_days_before_them_have_theirs()
    {
        // Before the list of names is made, because it adds an entry of its own to _gifts.
        BuyDailyDiamonds(days: 10);
        // Videos are earned: a day has so many of them, whatever the next one had.
        var gifts = _gifts.Keys.Except(["videos"]).ToList();
        var had = new List<int>();
        // Days 3 and 4 come after 5 and 6 but had nothing yet, so they give everything; 5 and 6
        // give nothing the second time, and 7 is new. It is not enough to remember only the latest
        // day.
        foreach (var day in new[] { 1, 5, 6, 3, 4, 5, 6, 7 })
        {
            _game.Clock.Advance(TimeSpan.FromMinutes(1));
            SetClock(day);
            var taken = TakeAll();
            taken.Remove("videos");
            Assert.Equal(had.Contains(day) ? [] : gifts, taken);
            had.Add(day);
        }
    }

    [AvaloniaFact]
    public void A_gift_that_nobody_took_stays_when_the_clock_goes_back_and_a_countdown_ends_with_a_gift()
    {
        // The week is activated while the clock is two days ahead, and its first gift must still
        // be there when the clock is put right.
        SetClock(2);
        _game.Facade.GetWeeklyCalendarProxy().TryToActivate();
        SetClock(0);
        Assert.Equal(_gifts.Keys, TakeAll());

        SetClock(1.01);
        TakeAll();
        SetClock(0);
        var (week, daily) = (_game.Facade.GetWeeklyCalendarProxy(), _game.Facade.GetDailyRewardProxy());
        // Brings nextGiftTimer up to date after the change of the clock, before it is read below.
        week.OnOneSecondHasPassed();
        var start = Now;
        foreach (var (left, gift) in new[] { (week.nextGiftTimer, "week"), (daily.GetTimeLeft(), "daily reward") }.OrderBy(one => one.Item1))
        {
            // Both countdowns were read at the start, so the time already spent is taken off. With
            // 10 and 14 hours left, the first step is 10 hours and a second, the next exactly 4
            // hours. The shorter comes first, as time cannot be wound back here.
            _game.Clock.Advance(left - (Now - start) + TimeSpan.FromSeconds(1));
            _game.Run(_game.Facade.GetStoredTimesProxy().FollowClock);
            Assert.True(_gifts[gift](), gift);
        }
    }

    [AvaloniaFact]
    public void What_was_paid_or_earned_does_not_end_by_a_wrong_clock()
    {
        var facade = _game.Facade;
        var (passes, offer, hunt) = (facade.GetBookPassesStorageProxy(), facade.GetLongTermOfferProxy(), facade.GetEasterOfferProxy());
        var lucky = facade.GetLuckyOfferProxy();
        // Things that run out in different ways, all begun or bought now: a book pass of one day,
        // an offer of ten days, a lucky offer, a hunt and a quiz with ten days left.
        lucky.data = new LuckyOfferProxy.Data { isActive = true, activationDate = Now, config = OfferSamples.LuckyOffer };
        passes.AddAndActivatePurchasedPass("ml1", BookPassStorageVO.Type.Day);
        BuyDailyDiamonds(days: 10);
        hunt.data = new EasterOfferVO { easterIsActive = true, easterConfig = new EasterConfig(), endDate = Now.AddDays(10) };
        facade.GetHalloweenProxy().data = new HalloweenVO
        {
            halloweenState = HalloweenVO.State.QuizIsInProgress, deactivationDate = Now.AddDays(10),
            halloweenConfig = new HalloweenConfigVO { durationHours = 240 },
        };

        // With the server out of reach, the game has only its own clock, which is 30 days ahead.
        // What seems to be over in this state must come back once the right time is known.
        _game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
        facade.GetConfigServerDataProxy().canGoWithout = true;
        _game.WallClock.Offset = TimeSpan.FromDays(30);
        _game.StartServerTime();
        LookWhatIsOver();
        _game.Server.Faults.Clear();
        SetClock(0);
        LookWhatIsOver();
        Assert.Equal((true, true, true, true, HalloweenVO.State.QuizIsInProgress), WhatRuns());
        // Now the server answers and confirms the 30 days, so everything does end.
        SetClock(30);
        LookWhatIsOver();
        Assert.Equal((false, false, false, false, HalloweenVO.State.IsNotActive), WhatRuns());
        // It was the server's clock that was wrong.
        SetClock(0);
        LookWhatIsOver();
        Assert.Equal((true, true, true, true, HalloweenVO.State.QuizIsInProgress), WhatRuns());
        // Coming back is not enough: the pass must still have nearly its whole day left.
        Assert.InRange(passes.GetActivePassOrNullForBook("ml1")!.GetTimeLeft(facade), TimeSpan.FromHours(23), TimeSpan.FromHours(24));

        // Makes each of them check its own end, as the running game would, so that WhatRuns reads
        // fresh states.
        void LookWhatIsOver()
        {
            passes.CheckAllPassesAndDeactivateByTimerIfNeed();
            offer.TryActivateNewOffer();
            hunt.TryActivate();
            lucky.OnOneSecondHasPassed();
            facade.GetHalloweenProxy().TryToDeactivateByTimer();
        }

        (bool, bool, bool, bool, HalloweenVO.State) WhatRuns() =>
            (passes.PassIsActiveFor("ml1"), offer.IsInProgress, lucky.isActive, hunt.IsActive, facade.GetHalloweenProxy().GetState());
    }

    /// <summary>A new instant of a record belongs into its FitTimes, or among those that may lie ahead.</summary>
    [AvaloniaFact]
    public void No_record_remembers_the_future()
    {
        // Names each date as proxy name and member name, the form in which MayLieAhead lists them.
        var instants = _game.Facade.GetProxies<IProxy>().OfType<IStorageFileProxy>().SelectMany(record =>
            InstantsOf(record.data!).Select(instant => (Name: $"{((IProxy)record).proxyName}.{instant.Name}", instant.Get, instant.Set))).ToList();
        instants.ForEach(instant => instant.Set(Now.AddDays(30)));
        _game.Facade.GetStoredTimesProxy().Fit();
        // After Fit a date may lie at most a day ahead, enough for a gift that is due tomorrow.
        var ahead = instants.Where(instant => instant.Get() > Now.AddDays(1)).Select(instant => instant.Name).ToList();
        // Checked both ways, so that the list of exceptions can neither miss a date nor keep one
        // that no longer needs it.
        Rules.Hold([
            .. ahead.Except(MayLieAhead).Select(name => $"{name} stays in the future when the clock was wrong: its record's FitTimes must put it right."),
            .. MayLieAhead.Except(ahead).Select(name => $"{name} no longer lies ahead: take it out of {nameof(MayLieAhead)}."),
        ]);
    }

    /// <summary>
    /// Finds the public DateTime members of the record itself, properties that can be written and
    /// fields. Nested objects, nullable dates and ticks are not looked at.
    /// </summary>
    private static IEnumerable<(string Name, Func<DateTime> Get, Action<DateTime> Set)> InstantsOf(object record)
    {
        foreach (var property in record.GetType().GetProperties().Where(property => property.PropertyType == typeof(DateTime) && property.CanWrite))
            yield return (property.Name, () => (DateTime)property.GetValue(record)!, value => property.SetValue(record, value));
        foreach (var field in record.GetType().GetFields().Where(field => field.FieldType == typeof(DateTime)))
            yield return (field.Name, () => (DateTime)field.GetValue(record)!, value => field.SetValue(record, value));
    }

    /// <summary>
    /// Adds its gift to _gifts only when called, so the other tests expect no "bought days".
    /// </summary>
    private void BuyDailyDiamonds(int days)
    {
        var offer = _game.Facade.GetLongTermOfferProxy();
        offer.SetOfferBought(new PurchaseExecutor { payload = RecordJson.Write(new LongTermOfferProxy.Config { days = days, dailyReward = 5, sku = "cat1" }) });
        _gifts["bought days"] = () => Take(offer.HasDailyReward, offer.CollectDailyReward);
    }

    /// <summary>
    /// The caller works out isThere before the call, so the answer tells of the time before the
    /// gift was taken.
    /// </summary>
    private static bool Take(bool isThere, Action take)
    {
        if (isThere)
            take();
        return isThere;
    }

    /// <summary>
    /// Asking for a gift also takes it, so the list is built at once and each function runs exactly
    /// once per call.
    /// </summary>
    private List<string> TakeAll() => [.. _gifts.Where(gift => gift.Value()).Select(gift => gift.Key)];

    /// <summary>
    /// The offset is counted from the right time and does not add up, so 0 always puts the clock
    /// right.
    /// </summary>
    private void SetClock(double days)
    {
        _game.WallClock.Offset = TimeSpan.FromDays(days);
        _game.Run(_game.Facade.GetStoredTimesProxy().FollowClock);
    }
}
