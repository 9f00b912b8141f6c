/*
 * Checks how one player's progress comes together when two devices change it apart and then meet
 * through a server. The constructor gives each test a server game and two devices of the same
 * player, with 140 diamonds as the base of the sums. A test writes progress, gifts or payments
 * straight into the devices, synchronises them through Meet, MeetTwice or Choose, and compares
 * balances, books and counters. Meet fails when the question about the story appears, whereas
 * Choose waits for it and answers it on the phone. The order of steps is part of each case, since
 * a device can learn of a change only after the other one has sent it.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Engine.Records;
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

/// <summary>A player reads on the phone, out of reach of the server, and on the tablet.</summary>
public sealed class TwoBooksTests : IDisposable
{
    /// <summary>
    /// This has to match the text that the game shows. With a stale wording, the checks that no
    /// question appears would still pass, and just the tests that wait for the question would
    /// notice.
    /// </summary>
    private const string Question = "Which story goes on?";
    /// <summary>
    /// Read puts this book at chapter 1 and any other book at chapter 2, so swapping books in a
    /// test also changes the chapter that is written.
    /// </summary>
    private const string OtherBook = "ml2";
    private const string SoldBook = "ml9";

    /// <summary>
    /// Days 2 and 3 of the default month are the ones that the calendar cases claim. Day 3 holds a
    /// single item of 5, which takes a balance from 140 to 145 in the test about the next month.
    /// Other expected sums, such as 140 + 5 + 4 after a weekly gift and a video, depend on these
    /// amounts as well.
    /// </summary>
    private const string Settings = """
        {
          "remoteConfig": {
            "weekly_calendar": {
              "gifts": [
                { "type": 1, "amount": 5 }, { "type": 2, "amount": 1 }, { "type": 1, "amount": 5 },
                { "type": 1, "amount": 5 }, { "type": 1, "amount": 5 }, { "type": 1, "amount": 5 }
              ],
              "exclusive": "ml9", "rewardForUnsupportedLocales": 30 }
          },
          "broadcasts": [
            { "type": "calendar", "id": "calendar", "payload": {
                "templates": [{ "name": "Winter", "startMonth": 12, "startDay": 1 }],
                "defaultMonth": { "specialRewards": [], "rewards": [
                  { "day": 2, "items": [{ "type": 0, "amount": 5 }, { "type": 2, "amount": 1 }] }, { "day": 3, "items": [{ "type": 0, "amount": 5 }] }
                ] } } }
          ]
        }
        """;

    /// <summary>
    /// One sector object fills all slots, so the prize is the same wherever the wheel stops and a
    /// spin needs no fixed random seed. The wheel is static and FindWheel hands this same instance
    /// to both devices, as a free wheel and as a paid one, so a test must not change it.
    /// </summary>
    private static readonly WofWheel Wheel = new()
    {
        levelsUpTo = 100, spinProductId = StoreProducts.ApplicationId + ".1_99_dollars",
        sectors = [.. Enumerable.Repeat(new WofSector { prize = new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, 30) }, WofWheel.Slots)],
    };

    /// <summary>How the player gets each thing, whether it is still there, and how it is used up.</summary>
    private static readonly Dictionary<string, (Action<IFacade> Give, Func<IFacade, bool> IsLeft, Action<IFacade> Use)> UsedUp = new()
    {
        ["golden spin"] = (BuySpin, IsSpinLeft, facade => FindWheel(facade).SpinThePaidWheelOfFortune()),
        ["golden spin after a free one"] = (
            facade =>
            {
                FindWheel(facade).proxyData.paidSpinCount = 2;
                BuySpin(facade);
            },
            IsSpinLeft,
            facade =>
            {
                // The free spin goes first, so two spins have to reach the other device together,
                // where the plain golden case sends one.
                FindWheel(facade).SpinTheFreeWheelOfFortune();
                FindWheel(facade).SpinThePaidWheelOfFortune();
            }),
        ["free spin"] = (
            _ => { },
            facade => facade.GetWheelOfFortuneProxy().IsFreeSpinAvailable(),
            facade => FindWheel(facade).SpinTheFreeWheelOfFortune()),
        ["coupon"] = (
            facade => facade.GetCouponStorageProxy().AddCoupon(new SaleBookPriceCoupon { broadcastId = "sale", discount = 30 }, AddCurrencyObjectId.Purchase),
            facade => facade.GetCouponStorageProxy().proxyData.availableCoupons.Count > 0,
            facade =>
            {
                // Activating ties the coupon to a book, and removing it there finishes it off, as
                // a purchase would. The check before this looks at the available coupons alone, so
                // that is the list from which it must vanish on both devices.
                facade.GetCouponStorageProxy().TryActivateCouponForBook(facade.GetCouponStorageProxy().GetRedeemableCoupon(), OtherBook);
                facade.GetCouponStorageProxy().RemoveActiveCoupon(OtherBook);
            }),
        ["pass"] = (
            facade => new PurchaseItemVO(PurchaseItemVO.Type.HourPass, 1).ClaimOnce(facade, "test", AddCurrencyObjectId.Calendar, "pass"),
            facade => facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount() > 0,
            facade => facade.GetBookPassesStorageProxy().ActivateInStockPass(OtherBook, BookPassStorageVO.Type.Hour)),
        ["gift of the month"] = (facade => facade.GetCalendarProxy().ResetMonthIfNeeded(), facade => IsCardLeft(facade, 2), facade => facade.GetCalendarProxy().ClaimReward(2)),
        ["scratched card"] = (
            facade =>
            {
                // The month is brought up to date before the card is kept; otherwise a later reset
                // could begin a new month over the kept day.
                facade.GetCalendarProxy().ResetMonthIfNeeded();
                facade.GetCalendarProxy().KeepAvailable(3);
            },
            facade => IsCardLeft(facade, 3),
            facade => facade.GetCalendarProxy().ClaimReward(3)),
        ["gift of the week"] = (
            facade => facade.GetWeeklyCalendarProxy().TryToActivateOnce(),
            facade => facade.GetWeeklyCalendarProxy().proxyData.receivedGiftsCounter == 0,
            facade => facade.GetWeeklyCalendarProxy().ReceiveCurrentGift()),
        ["videos"] = (
            _ => { },
            facade => facade.GetAdsShowSaveDataProxy().GetRemaining() > 0,
            facade =>
            {
                var videos = facade.GetAdsShowSaveDataProxy();
                // The loop ends when no video remains, so the callback has to count each one that
                // is paid. Without the count in it, the remaining number would have no reason to
                // fall.
                while (videos.GetRemaining() > 0)
                {
                    VideoAdResult.REWARDED.TryPayDiamonds(facade, 4, "ad_reward", AddCurrencyObjectId.AdReward, () =>
                    {
                        videos.proxyData.lastAdsShowCount++;
                        videos.proxyData.lastDate = facade.GetTimeServerProxy().GetUtcDateNow();
                        videos.Save();
                    });
                }
            }),
    };

    /// <summary>
    /// The server is a game too, with its own clock, and time moves separately in each of the
    /// three. xUnit builds a new instance of this class for every case, so no case sees progress
    /// from another.
    /// </summary>
    private readonly TestGame _server = new();
    private readonly TestGame _phone = new();
    private readonly TestGame _tablet = new();

    public TwoBooksTests()
    {
        // Books are published and settings connected before any device launches, as both devices
        // load from this server while they head for the lobby.
        _server.PublishBasics();
        _server.Publish("all_presented_books", "books", new AllPresentedBooksManifest { books = [WholeGame.PresentedBook, OtherBook, SoldBook] });
        _server.ConnectServer(Settings);
        _phone.LaunchBeside(_server).ReachLobby().Play();
        // The tablet gets its pass before it launches, so that it starts as the phone's player and
        // not as a new one.
        _tablet.PassFor(_phone);
        _tablet.LaunchBeside(_server).ReachLobby();
        // The tablet has earned nothing itself at this point. The tests below write their expected
        // balances as 140 plus and minus what they do, so a different starting balance should fail
        // here and not in their sums.
        Assert.Equal(140, _tablet.Diamonds());
    }

    public void Dispose()
    {
        // The devices go before the server that they talk to.
        _tablet.Dispose();
        _phone.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// The four cases cover both orders of reading, each with and without a lost answer to the
    /// merge. The balance is the same in all of them: 140 - 30 on the phone, - 20 + 6 on the
    /// tablet, which makes 96.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, 0, false)]
    [InlineData(true, 0, false)]
    [InlineData(false, 3, true)]
    [InlineData(true, 3, true)]
    public void Both_go_on_without_a_question_and_what_they_cost_is_paid_once(bool isPhoneLater, int answers, bool losesAnswer)
    {
        // The tablet's part runs either before or after the phone's, so that the result can't hang
        // on which device wrote last.
        if (isPhoneLater)
            ReadOnTablet();
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _phone.SpendDiamonds(30);
        if (!isPhoneLater)
            ReadOnTablet();
        if (losesAnswer)
        {
            // The phone's attempt to merge goes out but its answer is lost, so the phone has to
            // try again below. A merge that counted twice on the second try would miss the 96
            // diamonds.
            _server.Server.Faults.Add(new FaultSettings { Method = "resolveStateConflict", LosesAnswer = true });
            Meet(_phone);
            _server.Server.Faults.Clear();
        }
        Meet(_phone);
        Meet(_tablet);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal(("Anna", "Berta"), (NameIn(device, WholeGame.PresentedBook), NameIn(device, OtherBook)));
            Assert.Equal((5, answers), (AnswersIn(device, WholeGame.PresentedBook), AnswersIn(device, OtherBook)));
            Assert.Equal(140 - 30 - 20 + 6, device.Diamonds());
            Assert.Equal(1, device.Facade.GetPlayerMonetaryDataProxy().keys);
        }

        void ReadOnTablet()
        {
            // The tablet has merely leafed through the phone's book: three lines, no name and no
            // answer. Even when this is the later change, Anna and her five answers have to
            // survive it.
            Read(_tablet, WholeGame.PresentedBook, "", answers: 0, lines: 3);
            Read(_tablet, OtherBook, "Berta", answers, lines: 30);
            _tablet.SpendDiamonds(20);
            _tablet.Facade.GetPlayerMonetaryDataProxy().ConsumeOneKey(ConsumeCurrencyObjectId.Chapter, out _);
            _tablet.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(6, "end_chapter", AddCurrencyObjectId.EndChapter);
            _tablet.RunFor(2);
        }
    }

    /// <summary>
    /// The phone ends its own story at 140 + 5 and the tablet at 140 + 7, and the choice decides
    /// which gift stays. Both books survive either way, since each was read on one device alone.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", 145, 0)]
    [InlineData("conflict/server", 147, 0)]
    [InlineData("conflict/local", 145, 1)]
    [InlineData("conflict/server", 147, 1)]
    [InlineData("conflict/local", 145, 4)]
    [InlineData("conflict/server", 147, 4)]
    public void Whoever_has_to_choose_between_gifts_chooses_once_and_gives_up_no_book(string choice, int diamonds, int answersMeanwhile)
    {
        Read(_tablet, OtherBook, "Berta", answers: 3);
        _tablet.EarnDiamonds(7);
        _tablet.RunFor(2);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _phone.EarnDiamonds(5);
        // The question has to be on the screen before the tablet goes on, so that the answer is
        // given to a state that the server has meanwhile replaced.
        _phone.RunUntil(() => _phone.Screen.Texts.Contains(Question));
        if (answersMeanwhile > 0)
        {
            Read(_tablet, OtherBook, "Berta", 3 + answersMeanwhile);
            _tablet.SpendDiamonds(2);
            // What the tablet spends during the question comes off whichever side is chosen: 145
            // becomes 143 for the phone's state, and 147 becomes 145 for the server's. The
            // tablet's new answers count in both cases too, for example 3 + 4 = 7.
            diamonds -= 2;
            _tablet.RunFor(2);
        }
        Choose(choice);
        // The tablet's changes in the meantime must not bring the question up a second time.
        Assert.DoesNotContain(Question, _phone.Screen.Texts);
        Meet(_tablet);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal(("Anna", "Berta", diamonds), (NameIn(device, WholeGame.PresentedBook), NameIn(device, OtherBook), device.Diamonds()));
            Assert.Equal((5, 3 + answersMeanwhile), (AnswersIn(device, WholeGame.PresentedBook), AnswersIn(device, OtherBook)));
        }
    }

    /// <summary>
    /// Neither side has given an answer in the story, just a different name, and that alone has to
    /// raise the question. Choose waits for it, so a silent merge would not get through this test.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", "Anna")]
    [InlineData("conflict/server", "Berta")]
    public void Nobody_loses_a_heroine_whom_they_gave_a_name_without_a_question(string choice, string name)
    {
        Read(_tablet, OtherBook, "Berta", answers: 0, lines: 30);
        _tablet.RunFor(2);
        Read(_phone, OtherBook, "Anna", answers: 0, lines: 40);
        Choose(choice);
        Assert.Equal(name, NameIn(_phone, OtherBook));
    }

    /// <summary>
    /// Both devices must end at chapter 1, although the phone still holds the book at chapter 2
    /// when the tablet resets it. In the second case the phone has read on since, which raises the
    /// question, and choosing the server's state keeps the reset.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_book_that_was_begun_anew_on_one_of_them_does_not_go_back_by_itself(bool isReadOnTheOther)
    {
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 2);
        // Both devices hold the same two answers from here on, so the reset is a change to shared
        // progress and not a gap on one side.
        MeetTwice();
        TestBooks.Load(_tablet, TestBooks.List(TestBooks.Book(WholeGame.PresentedBook, chapters: 2)));
        var book = _tablet.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(WholeGame.PresentedBook)!;
        // The reset command finds its book through the proxy for the previewed book, which this
        // test registers by hand because no preview is opened on the screen. The book list has to
        // be loaded first, as the manifest is looked up there.
        _tablet.Facade.RegisterProxy(new CurrentlyPreviewingBookProxy(book.chapterManifest, _tablet.Facade));
        _tablet.Facade.SendNotification(ResetBookCommand.OnBookResetPressed);
        _tablet.RunFor(2);
        if (isReadOnTheOther)
        {
            Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
            Choose("conflict/server");
        }
        MeetTwice();
        Assert.Equal((1, 1), (_phone.ChapterToRead(), _tablet.ChapterToRead()));
    }

    /// <summary>
    /// Both devices earn the same single diamond, and the result is 141 and not 142. Compare the
    /// test above with 5 against 7, where the gifts differ and the player is asked.
    /// </summary>
    [AvaloniaFact]
    public void A_gift_that_was_taken_on_both_is_no_question_and_counts_once()
    {
        _tablet.EarnDiamonds(1);
        _tablet.RunFor(2);
        _phone.EarnDiamonds(1);
        Meet(_phone);
        Meet(_tablet);
        Assert.Equal((141, 141), (_phone.Diamonds(), _tablet.Diamonds()));
    }

    /// <summary>Both take the same gift while they do not know of each other, and then the phone another one.</summary>
    [AvaloniaTheory]
    [InlineData("week", "day")]
    [InlineData("month", "week")]
    [InlineData("day", "small")]
    [InlineData("small", "month")]
    [InlineData("day", "video")]
    [InlineData("eggs", "bank")]
    [InlineData("bank", "sale")]
    [InlineData("ladder", "eggs")]
    [InlineData("sale", "message")]
    [InlineData("message", "spin")]
    [InlineData("spin", "ladder")]
    public void A_gift_that_was_taken_on_both_counts_once_however_often_they_meet(string gift, string next)
    {
        // The tablet takes the same gift a minute later by its own clock, so the two records
        // differ in time and have to be recognised as one gift all the same. Both devices also
        // read different books, which leaves changes on both sides to merge.
        _phone.Take(gift);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _tablet.Clock.Advance(TimeSpan.FromMinutes(1));
        _tablet.Take(gift);
        Read(_tablet, OtherBook, "Berta", answers: 3);
        Meet(_phone);
        var (diamonds, tickets) = (_phone.Diamonds(), TicketsOf(_phone));
        // Without this check, a merge that dropped the gift on both devices would pass the
        // comparisons that follow.
        Assert.True(diamonds > 140);
        Meet(_tablet);
        Assert.Equal((diamonds, tickets), (_tablet.Diamonds(), TicketsOf(_tablet)));

        // The second gift comes after the merge and is taken by the phone alone. It has to reach
        // the tablet without the first gift being paid again, and the loop repeats the meetings
        // because a double payment might not show until a later one.
        _phone.Clock.Advance(TimeSpan.FromMinutes(5));
        _phone.Take(next);
        (diamonds, tickets) = (_phone.Diamonds(), TicketsOf(_phone));
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5, lines: 4);
        for (var time = 0; time < 2; time++)
        {
            Meet(_phone);
            Assert.Equal((diamonds, tickets), (_phone.Diamonds(), TicketsOf(_phone)));
            Meet(_tablet);
            Assert.Equal((diamonds, tickets), (_tablet.Diamonds(), TicketsOf(_tablet)));
        }
    }

    /// <summary>
    /// These pairs have no stages to continue, so the balances simply add up, and taking a gift
    /// again must pay nothing.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("week", "day")]
    [InlineData("day", "week")]
    [InlineData("month", "small")]
    [InlineData("small", "month")]
    [InlineData("video", "video")]
    [InlineData("day", "video")]
    [InlineData("message", "day")]
    [InlineData("spin", "message")]
    public void Different_gifts_come_together_without_a_question_and_nobody_takes_one_twice(string onPhone, string onTablet)
    {
        _phone.Take(onPhone);
        _tablet.Take(onTablet);
        // Both balances contain the starting 140, so it is taken off once. Two videos at 4
        // diamonds each give 144 + 144 - 140 = 148.
        var (diamonds, tickets) = (_phone.Diamonds() + _tablet.Diamonds() - 140, TicketsOf(_phone) + TicketsOf(_tablet));
        Meet(_phone);
        Meet(_tablet);
        Meet(_phone);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            foreach (var gift in (string[])[onPhone, onTablet])
            {
                // A video pays every time that it is watched, so taking it again would rightly
                // change the balance. The other gifts are tried again on both devices, including
                // the one that came from the other device.
                if (gift != "video")
                    device.Take(gift);
            }
            Assert.Equal((diamonds, tickets), (device.Diamonds(), TicketsOf(device)));
        }
    }

    /// <summary>
    /// Eggs, bank and ladder carry counters besides diamonds, and each pair has at least one of
    /// them. The counters are compared across the devices as well as the balances.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("eggs", "day")]
    [InlineData("day", "eggs")]
    [InlineData("bank", "message")]
    [InlineData("message", "bank")]
    [InlineData("ladder", "eggs")]
    [InlineData("bank", "ladder")]
    [InlineData("sale", "bank")]
    [InlineData("eggs", "sale")]
    public void What_comes_in_stages_on_one_device_goes_on_from_there_on_the_other(string onPhone, string onTablet)
    {
        _phone.Take(onPhone);
        _tablet.Take(onTablet);
        var (diamonds, tickets) = (_phone.Diamonds() + _tablet.Diamonds() - 140, TicketsOf(_phone) + TicketsOf(_tablet));
        Meet(_phone);
        Meet(_tablet);
        Meet(_phone);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal((diamonds, tickets), (device.Diamonds(), TicketsOf(device)));
            Assert.Equal(StagesOf(_phone), StagesOf(device));
        }
        // One taking of the eggs collects 2, and no pair takes them on both devices, so the merged
        // count is 2 or 0.
        Assert.Equal(onPhone == "eggs" || onTablet == "eggs" ? 2 : 0, _phone.Facade.GetEasterOfferProxy().proxyData.easterEggsCollected);
    }

    /// <summary>
    /// Both devices take all three, so the counters are the sums of two equal halves: 2 + 2 eggs,
    /// 10 + 10 diamonds in the bank and 2 + 2 chapters.
    /// </summary>
    [AvaloniaFact]
    public void What_both_devices_have_collected_adds_up_and_each_reward_comes_once()
    {
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            device.Take("eggs");
            device.Take("bank");
            device.Take("ladder");
        }
        // The balance is read after the gifts were taken, so it already holds what they paid.
        // Merging raises the counters but must leave this number alone, and the second round would
        // show a reward that is paid late or twice.
        var before = _phone.Diamonds();
        for (var time = 0; time < 2; time++)
        {
            Meet(_phone);
            Meet(_tablet);
        }
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal((before, (4, 20, 4)), (device.Diamonds(), StagesOf(device)));
            Assert.Equal([true, false, false], device.Facade.GetEasterOfferProxy().proxyData.easterCheckpointRewardsReceived);
        }
    }

    /// <summary>The tablet uses it up while the phone's player reads. Where the phone never had it, all that it hears is that it was there.</summary>
    [AvaloniaTheory]
    [InlineData("golden spin", true, true)]
    [InlineData("golden spin", true, false)]
    [InlineData("golden spin", false, true)]
    [InlineData("golden spin", false, false)]
    [InlineData("golden spin after a free one", true, true)]
    [InlineData("golden spin after a free one", true, false)]
    [InlineData("free spin", true, true)]
    [InlineData("free spin", true, false)]
    [InlineData("coupon", true, true)]
    [InlineData("coupon", true, false)]
    [InlineData("coupon", false, false)]
    [InlineData("pass", true, false)]
    [InlineData("pass", false, false)]
    [InlineData("gift of the month", true, false)]
    [InlineData("scratched card", true, true)]
    [InlineData("scratched card", true, false)]
    [InlineData("gift of the week", true, false)]
    [InlineData("videos", true, false)]
    public void What_was_used_up_on_one_of_them_is_used_up_on_both(string what, bool isOnBoth, bool isHeardFirst)
    {
        var (give, isLeft, use) = UsedUp[what];
        // Where both devices have the thing, it is given on the tablet and reaches the phone by
        // meeting, and the check makes sure of that before anything is used.
        if (isOnBoth)
        {
            give(_tablet.Facade);
            MeetTwice();
            Assert.All([_phone, _tablet], device => Assert.True(isLeft(device.Facade)));
        }
        FindWheel(_phone.Facade);
        // The phone reads either before the tablet uses the thing up or after it. The phone's own
        // change is thus older than the use in one case and newer in the other, and in neither may
        // it bring the thing back.
        if (!isHeardFirst)
            ReadOnPhone();
        // In these cases the phone has not met the tablet between giving and using, so it has no
        // record of its own that the thing existed.
        if (!isOnBoth)
            give(_tablet.Facade);
        use(_tablet.Facade);
        _tablet.RunFor(2);
        // What the use paid out, such as the prize of a spin, is in these numbers. Both devices
        // have to arrive at them, so the prize comes once and is not lost to the phone's reading.
        var (diamonds, tickets) = (_tablet.Diamonds(), TicketsOf(_tablet));
        if (isHeardFirst)
            ReadOnPhone();
        MeetTwice();
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.False(isLeft(device.Facade));
            Assert.Equal((diamonds, tickets, 5), (device.Diamonds(), TicketsOf(device), AnswersIn(device, WholeGame.PresentedBook)));
        }

        void ReadOnPhone()
        {
            Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
            _phone.RunFor(2);
        }
    }

    /// <summary>The phone's player has scratched a day free; the tablet's begins the next month before it hears of that.</summary>
    [AvaloniaTheory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void A_gift_that_waits_on_one_of_them_is_given_though_the_other_has_begun_the_next_month(bool isPhoneFirst, bool wasTakenOnTablet)
    {
        // Both devices start in the same month, and the phone keeps day 3 without claiming it.
        // Where the tablet has claimed its own day 3 already, the phone's waiting card is the same
        // gift and must not pay again, so the result is 145 in all three cases.
        foreach (var device in (TestGame[])[_phone, _tablet])
            device.Facade.GetCalendarProxy().ResetMonthIfNeeded();
        _phone.Facade.GetCalendarProxy().KeepAvailable(3);
        if (wasTakenOnTablet)
        {
            _tablet.Facade.GetCalendarProxy().KeepAvailable(3);
            _tablet.Facade.GetCalendarProxy().ClaimReward(3);
        }
        // No month is longer than 31 days, so this step leaves the current month on whatever date
        // the test runs. The server's clock moves too, so that all three agree on the date.
        foreach (var device in (TestGame[])[_server, _phone, _tablet])
            device.Clock.Advance(TimeSpan.FromDays(31));
        _tablet.Facade.GetCalendarProxy().ResetMonthIfNeeded();
        Read(_tablet, OtherBook, "Berta", answers: 3);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        // Each device brings its month up to date right after it meets, since the next device then
        // sees that newer month. The order is tried both ways, with the first device coming round
        // again at the end.
        foreach (var device in isPhoneFirst ? (TestGame[])[_phone, _tablet, _phone] : [_tablet, _phone, _tablet])
        {
            Meet(device);
            device.Facade.GetCalendarProxy().ResetMonthIfNeeded();
        }
        MeetTwice();
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal(145, device.Diamonds());
            // The waiting gift belongs to the old month, so this makes sure that merging it in has
            // not pulled the calendar back there as well.
            Assert.Equal(device.Facade.GetCalendarProxy().today.Month, device.Facade.GetCalendarProxy().GetDate(1).Month);
        }
    }

    /// <summary>
    /// Each device makes the shared choice and one of its own, so there are three different choices
    /// in all. The second round repeats the same ids and adds none, which is why the first two
    /// stages stay at 2 and 3. Chapters and videos do add up.
    /// </summary>
    [AvaloniaFact]
    public void What_was_done_for_quests_adds_up_but_for_the_same_choice_and_so_do_the_videos()
    {
        string[] quests = [AchievementsProxy.InteractiveChoices, AchievementsProxy.PremiumChoices, AchievementsProxy.Read4Chapters];
        for (var round = 1; round <= 2; round++)
        {
            foreach (var (device, choice, book) in ((TestGame, string, string)[])[(_phone, "a", WholeGame.PresentedBook), (_tablet, "b", OtherBook)])
            {
                foreach (var id in (string[])["shared", choice])
                    Do(device, new InkChoiceVO { id = id, priceTier = 4 });
                device.Facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalChapterPlayed();
                device.Facade.GetPlayerPlaythroughProgressProxy().IncreaseSuccessfulAdsCount();
                Read(device, book, "Anna", answers: 3 * round);
                device.RunFor(2);
            }
            MeetTwice();
            foreach (var device in (TestGame[])[_phone, _tablet])
            {
                // Two chapters are played per round, one on each device, so the third stage goes
                // from 1 + 2 = 3 to 4, where the cap holds back the 5 that the sum would give.
                Assert.Equal([2, 3, Math.Min(1 + 2 * round, 4)], quests.Select(name => device.Facade.GetAchievementsProxy().GetAchievement(name).currentStage));
                Assert.Equal(2 * round, device.Facade.GetPlayerPlaythroughProgressProxy().proxyData.adsWatchedSuccesfully);
            }
        }

        void Do(TestGame device, InkChoiceVO choice)
        {
            // The two quests about choices are handed the choice directly, without sending a
            // notification that other listeners would hear. The third quest is left out, as it
            // follows the chapter count raised above.
            foreach (var name in quests[..2])
                device.Facade.GetAchievementsProxy().GetAchievement(name).HandleNotification(new Notification("", choice));
        }
    }

    /// <summary>
    /// Two equal passes become one. Whether it is used before the first meeting or after it, and on
    /// whichever device, the stock must end at 0 on both, with the pass active for the book. A
    /// second pass left in stock would mean that both copies had survived.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_pass_that_was_given_on_both_is_one_and_stays_with_the_book_for_which_it_was_used(bool isPhone, bool isLater)
    {
        _phone.Take("pass");
        _tablet.Take("pass");
        var device = isPhone ? _phone : _tablet;
        if (!isLater)
            device.Facade.GetBookPassesStorageProxy().ActivateInStockPass(OtherBook, BookPassStorageVO.Type.Hour);
        Read(_tablet, OtherBook, "Berta", answers: 3);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        MeetTwice();
        if (isLater)
        {
            // This shows that the two had already become one before the pass was used, so the
            // zeros below can't come from using up one of two.
            Assert.Equal((1, 1), (PassesOf(_phone), PassesOf(_tablet)));
            device.Facade.GetBookPassesStorageProxy().ActivateInStockPass(OtherBook, BookPassStorageVO.Type.Hour);
            MeetTwice();
        }
        Assert.Equal((0, 0), (PassesOf(_phone), PassesOf(_tablet)));
        Assert.All([_phone, _tablet], one => Assert.True(one.Facade.GetBookPassesStorageProxy().PassIsActiveFor(OtherBook)));

        static int PassesOf(TestGame device) => device.Facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount();
    }

    [AvaloniaFact]
    public void The_answers_of_a_quiz_come_along()
    {
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            // The quiz is set up by hand on both devices with the same id, as the settings above
            // announce none. The end date lies far ahead so that the quiz can't run out during the
            // test.
            var quiz = device.Facade.GetHalloweenProxy().proxyData;
            (quiz.halloweenBroadcastId, quiz.halloweenBroadcastIds, quiz.halloweenState) = ("quiz", ["quiz"], HalloweenVO.State.QuizIsInProgress);
            quiz.deactivationDate = new DateTime(2100, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        }
        _phone.Facade.GetHalloweenProxy().PrepareQuiz();
        _phone.Facade.GetHalloweenProxy().OnQuizAnswer(right: true);
        // The tablet reads without touching the quiz, so both sides have changes and the phone's
        // answer has to come through a merge.
        Read(_tablet, OtherBook, "Berta", answers: 3);
        _tablet.RunFor(2);
        MeetTwice();
        Assert.All([_phone, _tablet], device => Assert.Equal((1, 1), (
            device.Facade.GetHalloweenProxy().quizQuestionIndex, device.Facade.GetHalloweenProxy().rightAnswersNum)));
    }

    /// <summary>The phone never hears what came of its attempt.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_present_of_a_code_comes_once_on_whichever_device_it_is_tried_again(bool isTriedOnTablet)
    {
        // The code is worth 50 diamonds and 2 keys, so 190 diamonds at the end mean that it was
        // paid once. Paying on both tries would give 240.
        var code = _server.Server.SupportCodes.Issue("""{ "diamonds": 50, "keys": 2 }""");
        var keys = _phone.Facade.GetPlayerMonetaryDataProxy().keys;
        _server.Server.Faults.Add(new FaultSettings { Method = "consumePromoCode", LosesAnswer = true });
        Assert.False(Use(_phone));
        _server.Server.Faults.Clear();
        // By then, the server no longer knows single requests.
        _server.Clock.Advance(TimeSpan.FromHours(1));
        if (isTriedOnTablet)
            Assert.True(Use(_tablet));
        Read(_tablet, OtherBook, "Berta", answers: 3);
        _tablet.RunFor(2);
        Meet(_phone);
        // Whoever tries again first gets the present. If that was the tablet, the phone is turned
        // down here; if not, this call is the one that pays.
        Assert.Equal(!isTriedOnTablet, Use(_phone));
        MeetTwice();
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.False(Use(device));
            Assert.Equal((190, keys + 2), (device.Diamonds(), device.Facade.GetPlayerMonetaryDataProxy().keys));
        }

        bool Use(TestGame device) => device.Run(() => device.Facade.GetPromoCodesProxy().Use(code)).IsUsed;
    }

    /// <summary>
    /// The first attempt is made by a new device before it signs in, and its answer is lost. After
    /// signing in the device belongs to another player's progress, yet the code must still count as
    /// its own and not as used by a stranger.
    /// </summary>
    [AvaloniaFact]
    public void A_code_that_was_tried_before_signing_in_still_brings_its_present()
    {
        _phone.SignIn("ada", "lamplight");
        _phone.RunFor(5);
        using var third = new TestGame();
        third.LaunchBeside(_server).ReachLobby();
        var code = _server.Server.SupportCodes.Issue("""{ "diamonds": 50 }""");
        _server.Server.Faults.Add(new FaultSettings { Method = "consumePromoCode", LosesAnswer = true });
        Assert.False(third.Run(() => third.Facade.GetPromoCodesProxy().Use(code)).IsUsed);
        _server.Server.Faults.Clear();
        _server.Clock.Advance(TimeSpan.FromHours(1));
        third.SignIn("ada", "lamplight");
        third.RunFor(20);
        // Chapter 2 comes from the phone's progress, so this confirms that the sign-in has gone
        // through before the code is tried again.
        Assert.Equal(2, third.ChapterToRead());
        Assert.True(third.Run(() => third.Facade.GetPromoCodesProxy().Use(code)).IsUsed);
    }

    /// <summary>
    /// Both take the weekly gift, which counts once, and the tablet also gets 4 for a video: 140 +
    /// 5 + 4 = 149. The phone's four lines reach the tablet without a question, as the tablet has
    /// read nothing that could stand against them.
    /// </summary>
    [AvaloniaFact]
    public void Whoever_only_watched_a_video_is_asked_nothing_and_finds_the_place_of_the_other_device()
    {
        _tablet.Take("week");
        _tablet.Take("video");
        _phone.Take("week");
        Read(_phone, WholeGame.PresentedBook, "", answers: 0, lines: 4);
        Meet(_phone);
        Meet(_tablet);
        Meet(_phone);
        foreach (var device in (TestGame[])[_phone, _tablet])
            Assert.Equal((140 + 5 + 4, 4), (device.Diamonds(), LinesIn(device, WholeGame.PresentedBook)));
    }

    /// <summary>
    /// Each device holds 145 with the same weekly gift, and one of them spends it all. The other
    /// device's unspent copy must not return as 5 diamonds, so both end at 0.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gift_that_one_of_them_has_spent_is_spent(bool isPhone)
    {
        _phone.Take("week");
        _tablet.Take("week");
        var device = isPhone ? _phone : _tablet;
        Assert.True(PremiumPurchase.TryPay(device.Facade, ContentType.StoryChoice, 145, _ => true, "lamp", new NotEnoughResourceVO()));
        Read(device, OtherBook, "Berta", answers: 3);
        Meet(_phone);
        Meet(_tablet);
        Meet(_phone);
        Assert.Equal((0, 0), (_phone.Diamonds(), _tablet.Diamonds()));
    }

    /// <summary>The phone never hears that the server has it. The tablet goes on from there, and the phone's player gets more.</summary>
    [AvaloniaTheory]
    [InlineData("ad_reward", 0)]
    [InlineData("ad_reward", 3)]
    [InlineData("ad_reward", 130)]
    [InlineData("end_chapter_ad", 0)]
    [InlineData("instant_ads_offer", 130)]
    [InlineData("qte", 130)]
    [InlineData("Easter", 130)]
    [InlineData("offerwall", 130)]
    [InlineData("paid diamonds", 130)]
    [InlineData("paid pack", 130)]
    [InlineData("paid bank", 130)]
    [InlineData("paid days", 130)]
    [InlineData("paid ladder", 130)]
    public void What_came_before_an_answer_got_lost_is_there_once_and_can_be_spent_once(string what, int spent)
    {
        // Of days and ladders, the second one is paid out at once.
        if (what.StartsWith("paid", StringComparison.Ordinal))
            PayFor(_phone, what, 0);
        Meet(_phone);
        // The starting point is measured and not written out, because the first payment above adds
        // to it in the paid cases. The gain is measured in the same way below, as days and ladders
        // need not pay the same as a plain reward.
        var before = _phone.Diamonds();
        _server.Server.Faults.Add(new FaultSettings { Method = "sync", LosesAnswer = true });
        Get(1);
        _phone.RunFor(5);
        _server.Server.Faults.Clear();
        var gain = _phone.Diamonds() - before;
        _tablet.Clock.Advance(TimeSpan.FromMinutes(1));
        // The tablet gets the gain although the phone has not heard that the server took it, which
        // shows that the request itself arrived and just its answer was lost.
        Meet(_tablet);
        Assert.Equal((true, before + gain), (gain > 0, _tablet.Diamonds()));
        if (spent > 0)
            _tablet.SpendDiamonds(spent);
        Read(_tablet, OtherBook, "Berta", answers: 3);
        _tablet.RunFor(2);
        Get(2);
        MeetTwice();
        // With a gain of 10 and 130 spent, 140 turns into 150 on the tablet and then 20, and the
        // phone's second gain makes it 30. Counting the first gain anew would give 40, and
        // dropping the tablet's spending would give 160.
        var left = before + gain + gain - spent;
        Assert.Equal((left, left), (_phone.Diamonds(), _tablet.Diamonds()));

        void Get(int number)
        {
            if (what.StartsWith("paid", StringComparison.Ordinal))
                PayFor(_phone, what, number);
            else
                _phone.Facade.GetPlayerMonetaryDataProxy().AddDiamonds(10, what, AddCurrencyObjectId.AdReward);
            _phone.Announce(SynchronizationRequestConfig.Important());
        }
    }

    /// <summary>
    /// The two devices pay with different purchases and spend 90 and 400, in both orders. Bought
    /// diamonds are counted apart from the whole balance, and both numbers have to agree after the
    /// merge.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void What_was_paid_with_money_and_spent_in_different_books_comes_together(bool isPhoneLater, bool isPaidOnBoth)
    {
        if (isPhoneLater)
            ReadOnTablet();
        if (isPaidOnBoth)
            Pay(_phone, 1, 300);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _phone.SpendDiamonds(90);
        if (!isPhoneLater)
            ReadOnTablet();
        for (var time = 0; time < 2; time++)
        {
            Meet(_phone);
            Meet(_tablet);
        }
        var paid = isPaidOnBoth ? 800 : 500;
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            // Bought diamonds are spent first. If the tablet alone pays, its 500 - 400 leaves 100
            // bought, while the phone's 90 come from the 140, so the total is 150. If both pay,
            // 300 - 90 and 500 - 400 leave 310 bought, and with the untouched 140 the total is
            // 450.
            Assert.Equal((140 + paid - 490, isPaidOnBoth ? 310 : 100), (device.Diamonds(), device.Facade.GetPlayerMonetaryDataProxy().purchasedDiamonds));
            Assert.Equal((5, 3), (AnswersIn(device, WholeGame.PresentedBook), AnswersIn(device, OtherBook)));
        }

        void ReadOnTablet()
        {
            Pay(_tablet, 2, 500);
            Read(_tablet, OtherBook, "Berta", answers: 3);
            _tablet.SpendDiamonds(400);
            _tablet.RunFor(2);
        }

        // The id picks the product and also names the transaction, so 1 and 2 stand for separate
        // purchases that both have to count.
        static void Pay(TestGame device, int id, int diamonds) => device.Facade.SendNotification(
            QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
                StoreProducts.UniversalSorted[id].sku, null, new PurchaseExecutor { diamonds = diamonds, internalId = id }.ToJson(),
                new QeltBankTransaction($"{id}", "")));
    }

    /// <summary>
    /// Both devices buy the same book for 40 before they meet. Paid once, that leaves 140 - 40 - 30
    /// - 20 = 50 with 90 spent in all; paid twice, it would leave 10 with 130 spent.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_book_that_was_bought_on_both_is_paid_once(bool isPhoneLater)
    {
        if (isPhoneLater)
            ReadOnTablet();
        Buy(_phone);
        Read(_phone, WholeGame.PresentedBook, "Anna", answers: 5);
        _phone.SpendDiamonds(30);
        if (!isPhoneLater)
            ReadOnTablet();
        Meet(_phone);
        Meet(_tablet);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal((140 - 40 - 30 - 20, 90), (device.Diamonds(), device.Facade.GetPlayerPlaythroughProgressProxy().totalDiamondsSpent));
            Assert.Equal((5, 3), (AnswersIn(device, WholeGame.PresentedBook), AnswersIn(device, SoldBook)));
            Assert.Equal([1], BookProgressUtility.GetPremiumContentDataFor(device.Facade, SoldBook)?.boughtChapters);
        }

        void ReadOnTablet()
        {
            Buy(_tablet);
            Read(_tablet, SoldBook, "Berta", answers: 3);
            _tablet.SpendDiamonds(20);
            _tablet.RunFor(2);
        }

        static void Buy(TestGame device)
        {
            // The book gets its price and its place in the collection before the list is loaded,
            // as the purchase command takes the manifest from the loaded books.
            var book = TestBooks.Book(SoldBook);
            (book.isExclusiveCollectionBook, book.diamondsPrice) = (true, 40);
            TestBooks.Load(device, TestBooks.List(book));
            device.Facade.SendNotification(UnlockAndPlayChapterCommand.Name, new UnlockAndPlayChapterCommand.Config
            {
                chapterManifest = device.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(SoldBook)!.chapterManifest!,
            });
        }
    }

    /// <summary>
    /// The two devices claim four times but share one achievement, so three rewards are paid: 4 + 6
    /// + 10 on top of 140. The lines of both books are kept, though neither has a name or an
    /// answer.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_few_lines_in_different_books_and_achievements_are_no_question_and_none_is_lost(bool isPhoneLater)
    {
        if (isPhoneLater)
            ReadOnTablet();
        Read(_phone, WholeGame.PresentedBook, "", answers: 0, lines: 7);
        Achieve(_phone, AchievementsProxy.SelectOutfit, AchievementsProxy.BuyKeys);
        if (!isPhoneLater)
            ReadOnTablet();
        Meet(_phone);
        Meet(_tablet);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal((7, 2), (LinesIn(device, WholeGame.PresentedBook), LinesIn(device, OtherBook)));
            Assert.Equal(140 + 4 + 6 + 10, device.Diamonds());
            Assert.Equal(3, device.Facade.GetPlayerPlaythroughProgressProxy().proxyData.achievements.claimedAchievements.Count);
        }

        void ReadOnTablet()
        {
            Read(_tablet, OtherBook, "", answers: 0, lines: 2);
            Achieve(_tablet, AchievementsProxy.SelectOutfit, AchievementsProxy.CompleteBook);
            _tablet.RunFor(2);
        }

        static void Achieve(TestGame device, params string[] achievements)
        {
            foreach (var name in achievements)
            {
                // The achievement is marked as completed first, so that there is something to
                // claim without playing up to it.
                device.Facade.GetPlayerPlaythroughProgressProxy().proxyData.achievements.singleAchievementsCompleted.Add(name);
                device.Facade.GetAchievementsProxy().GetAchievement(name).Claim();
            }
            device.Announce(SynchronizationRequestConfig.Important());
        }
    }

    /// <summary>Both have begun one book, each with a heroine of her own, and the tablet reads on while the phone asks.</summary>
    [AvaloniaTheory]
    [InlineData("conflict/local", "Anna")]
    [InlineData("conflict/server", "Berta")]
    public void A_choice_holds_and_loses_no_other_book_while_the_other_device_reads_on(string choice, string name)
    {
        Read(_tablet, OtherBook, "Berta", answers: 0, lines: 30);
        // This book is read on the tablet alone, so it is not in dispute. Clara and her answers
        // must be there whichever heroine is chosen for the other book.
        Read(_tablet, WholeGame.PresentedBook, "Clara", answers: 2);
        _tablet.SpendDiamonds(20);
        _tablet.RunFor(2);
        Read(_phone, OtherBook, "Anna", answers: 0, lines: 40);
        _phone.RunUntil(() => _phone.Screen.Texts.Contains(Question));
        // The tablet changes both books while the question stands on the phone. The choice must
        // hold for the disputed book, while the six answers and both spendings, 20 + 10, are kept:
        // 140 - 30 = 110.
        Read(_tablet, OtherBook, "Berta", answers: 0, lines: 31);
        Read(_tablet, WholeGame.PresentedBook, "Clara", answers: 6);
        _tablet.SpendDiamonds(10);
        _tablet.RunFor(2);
        Choose(choice);
        Assert.DoesNotContain(Question, _phone.Screen.Texts);
        Meet(_tablet);
        foreach (var device in (TestGame[])[_phone, _tablet])
        {
            Assert.Equal((name, "Clara"), (NameIn(device, OtherBook), NameIn(device, WholeGame.PresentedBook)));
            Assert.Equal(6, AnswersIn(device, WholeGame.PresentedBook));
            Assert.Equal(140 - 30, device.Diamonds());
        }
    }

    [AvaloniaFact]
    public void Whoever_has_begun_a_book_on_a_new_device_keeps_it_when_they_sign_in()
    {
        _phone.SignIn("ada", "lamplight");
        _phone.RunFor(5);
        using var third = new TestGame();
        // The new device and the server both move on by an hour, so what is read here is later
        // than the phone's progress and the two clocks still agree.
        third.Step(TimeSpan.FromHours(1).TotalSeconds);
        _server.Clock.Advance(TimeSpan.FromHours(1));
        third.LaunchBeside(_server).ReachLobby().BeginFirstBook();
        Read(third, OtherBook, "Berta", answers: 3);
        third.SpendDiamonds(10);
        third.SignIn("ada", "lamplight");
        third.RunFor(20);
        Assert.DoesNotContain(Question, third.Screen.Texts);
        // Chapter 2 comes from the account and Berta from the new device. The 10 that it spent
        // come off the account's balance, and its own starting diamonds are not added.
        Assert.Equal((2, "Berta", _phone.Diamonds() - 10), (third.ChapterToRead(), NameIn(third, OtherBook), third.Diamonds()));
    }

    /// <summary>
    /// Builds a purchase result as the shop would report it and sends it to the game. The number
    /// goes into the internal id and the transaction, so two calls with different numbers are two
    /// purchases, even of the same kind. A name without a case of its own is treated as a ladder.
    /// </summary>
    private static void PayFor(TestGame device, string what, int number)
    {
        var bought = new PurchaseExecutor { internalId = number, originalSku = StoreProducts.UniversalSorted[0].sku };
        switch (what)
        {
            case "paid pack":
                bought.product = PurchasedProductType.NeverendingSale;
                bought.payload = new List<PurchaseItemVO> { new(PurchaseItemVO.Type.Diamonds, 10) }.ToJson();
                break;
            case "paid diamonds":
                bought.diamonds = 10;
                break;
            case "paid bank":
                bought.piggyBankDiamonds = 10;
                break;
            case "paid days":
                // The product pays 5 a day over two days and not one fixed sum, which is why the
                // test measures the gain.
                bought.product = PurchasedProductType.LongTermOffer;
                bought.payload = RecordJson.Write(new LongTermOfferProxy.Config { days = 2, dailyReward = 5, sku = bought.originalSku });
                break;
            default:
                bought.product = PurchasedProductType.ProgressOffer;
                bought.payload = new ProgressOfferPurchase { broadcastId = $"{number}", config = OfferSamples.ProgressOffer }.ToJson();
                break;
        }
        device.Facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
            bought.originalSku, null, bought.ToJson(), new QeltBankTransaction($"{what} {number}", "")));
    }

    private static void BuySpin(IFacade facade)
    {
        // The wheel has to be configured before the purchase arrives, since the spin is bought for
        // the product id of that wheel.
        FindWheel(facade);
        facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
            Wheel.spinProductId!, null, new PurchaseExecutor { product = PurchasedProductType.WheelOfFortune, internalId = 7 }.ToJson(),
            new QeltBankTransaction("spin", "")));
    }

    /// <summary>The server's settings have none, so each start takes it away.</summary>
    private static WheelOfFortuneProxy FindWheel(IFacade facade)
    {
        // A configuration that is already there is kept, so repeated calls are harmless to a test
        // that has begun spinning.
        facade.GetWheelOfFortuneProxy().proxyData.config ??= new WofConfig { freeWheels = [Wheel], paidWheels = [Wheel] };
        return facade.GetWheelOfFortuneProxy();
    }

    private static bool IsSpinLeft(IFacade facade) => facade.GetWheelOfFortuneProxy().IsPaidSpinAvailable();

    private static bool IsCardLeft(IFacade facade, int day) => facade.GetCalendarProxy().GetRewardState(day) == CalendarRewardState.Available;

    /// <summary>
    /// Answers the question on the phone, first by tapping a side and then by confirming it. A
    /// second passes before each tap so that the screen can settle, and the 20 seconds at the end
    /// leave time to send the choice and take in the result.
    /// </summary>
    private void Choose(string choice)
    {
        _phone.RunUntil(() => _phone.Screen.Texts.Contains(Question));
        _phone.RunFor(1);
        _phone.Screen.Tap(choice);
        _phone.RunFor(1);
        _phone.Screen.Tap("question/positive");
        _phone.RunFor(20);
    }

    /// <summary>
    /// Collects the counters of eggs, bank and ladder in one tuple, so that two devices can be
    /// compared in a single assertion.
    /// </summary>
    private static (int Eggs, int Diamonds, int Chapters) StagesOf(TestGame device) => (
        device.Facade.GetEasterOfferProxy().proxyData.easterEggsCollected, device.Facade.GetPiggyBankProxy().GetCollectedDiamondsCount(),
        device.Facade.GetProgressOfferProxy().proxyData.chaptersCounter);

    private static int TicketsOf(TestGame device) => device.Facade.GetEventTicketProxy().GetTicketsAmount(Enum.GetValues<EventTicketType>());

    /// <summary>
    /// In the first round the phone may meet the server before the tablet has sent its changes. The
    /// second round lets them reach the phone and shows whether anything is counted again.
    /// </summary>
    private void MeetTwice()
    {
        for (var time = 0; time < 2; time++)
        {
            Meet(_phone);
            Meet(_tablet);
        }
    }

    /// <summary>
    /// Synchronises one device and fails if the question comes up at any second of the 20, even if
    /// it would go away again by itself. Tests that expect the question must use Choose instead.
    /// </summary>
    private static void Meet(TestGame device)
    {
        device.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
        // A fresh id is recorded at each call, so the device has a change of its own to send even
        // when nothing else has happened since the last meeting.
        device.Facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed($"{Guid.NewGuid()}");
        for (var seconds = 0; seconds < 20; seconds++)
        {
            device.RunFor(1);
            Assert.DoesNotContain(Question, device.Screen.Texts);
        }
    }

    /// <summary>
    /// Writes the state of a book directly, without playing it. The values replace what was there,
    /// so answers and lines are totals: reading on from 3 answers by 4 means passing 7. The
    /// synchronisation is announced but not waited for, so a caller that needs it sent has to run
    /// the device afterwards.
    /// </summary>
    private static void Read(TestGame device, string book, string name, int answers, int lines = 0)
    {
        BookProgressUtility.SetPlayerOverallDataFor(device.Facade, book, new PlayerOverallDataVO { name = name });
        // The number of answers is stored as the turn in the story's JSON, for example {"turn":5},
        // and AnswersIn counts it from there.
        BookProgressUtility.SetStoryStateFor(
            device.Facade, book, new StoryStateJsonDataVO { stateJson = $$"""{"turn":{{answers}}}""" },
            new CurrentChapterCustomStateVO { linesRead = lines });
        // The time comes from the device's own clock, so advancing one clock decides which device
        // seems to have read last.
        BookProgressUtility.SetChapterProgressFor(device.Facade, book, new BookProgressCurrentChapterVO
        {
            chapterNumber = book == OtherBook ? 1 : 2, hasAlreadyStarted = true, lastOpened = device.Clock.GetUtcNow().UtcDateTime,
        });
        device.Facade.GetGameStateMetadataProxy().UpdateLastRead(book);
        device.Announce(SynchronizationRequestConfig.Important(book));
    }

    private static string? NameIn(TestGame device, string book) => BookProgressUtility.GetPlayerOverallDataFor(device.Facade, book)?.name;

    /// <summary>
    /// Gives null for a book without a state, so that a missing book can be told from one with no
    /// lines read.
    /// </summary>
    private static int? LinesIn(TestGame device, string book) => BookProgressUtility.GetCustomStateFor(device.Facade, book)?.linesRead;

    private static int AnswersIn(TestGame device, string book) =>
        Ink.Story.CountAnswers(BookProgressUtility.GetStoryStateFor(device.Facade, book)?.stateJson ?? "");
}
