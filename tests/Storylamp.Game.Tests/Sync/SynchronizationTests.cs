/*
 * Checks that progress survives lost or damaged records, failing connections and play on a second
 * device. Games started on the same _data directory follow one another as launches of one device;
 * its player folder holds the local records, and what the server has kept outlasts the deletion of
 * that folder. For two devices, a second TestGame takes on the first one's player with PassFor and
 * is then launched beside it. The tests usually change something, announce it as important, let
 * time run and compare what each device then holds.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Backend.Settings;
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Ads;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

public sealed class SynchronizationTests : IDisposable
{
    /// <summary>
    /// The directory belongs to the test and not to a game, so that a second launch finds what the
    /// first one left. Dispose deletes it after the test method has ended and its games are closed.
    /// </summary>
    private readonly string _data = Directory.CreateTempSubdirectory("storylamp-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [AvaloniaFact]
    public void Whoever_loses_the_local_records_finds_everything_again()
    {
        // The block closes the game before its records are deleted, so nothing can write them
        // again afterwards. The second launch has to get 140 diamonds and chapter 2 from the
        // server.
        using (var game = Start())
            game.Play();
        Directory.Delete(Path.Combine(_data, "player"), recursive: true);

        using var again = Start();
        Assert.Equal((140, 2), (again.Diamonds(), again.ChapterToRead()));
    }

    [AvaloniaFact]
    public void What_is_read_without_a_connection_is_sent_when_there_is_one()
    {
        using (var game = Start())
        {
            game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
            game.Play();
            // The failed sending proves that the server has not received the reading yet. Once the
            // fault is gone, the twelve seconds have to be enough for the game to send it unasked;
            // only then are the local records deleted.
            Assert.False(game.Run(game.Facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync));
            game.Server.Faults.Clear();
            game.RunFor(12);
        }
        Directory.Delete(Path.Combine(_data, "player"), recursive: true);

        using var again = Start();
        Assert.Equal((140, 2), (again.Diamonds(), again.ChapterToRead()));
    }

    [AvaloniaFact]
    public void What_is_over_does_not_come_back_from_the_server()
    {
        using (var game = Start())
        {
            game.Play();
            // The server first learns of a pass for ml1 and then that there is none. If the null
            // were left out of what is sent, the server would keep ml1 and hand it to the next
            // launch.
            UsePass(game, "ml1");
            UsePass(game, null);
        }
        Directory.Delete(Path.Combine(_data, "player"), recursive: true);

        using var again = Start();
        Assert.Null(again.Facade.GetBookPassProxy().proxyData.activeHourPassBook);

        static void UsePass(TestGame game, string? book)
        {
            game.Facade.GetBookPassProxy().proxyData.activeHourPassBook = book;
            game.Facade.GetBookPassProxy().Save();
            game.Announce(SynchronizationRequestConfig.Important());
            game.RunFor(1);
        }
    }

    [AvaloniaTheory]
    [InlineData("WRONG_TOKEN")]
    [InlineData("OLD_TOKEN")]
    public void A_refused_token_is_renewed_once_and_nothing_is_lost(string code)
    {
        using var game = Start();
        var token = game.Facade.GetGameStateMetadataProxy().GetToken();
        // The fault strikes a single call, so the repetition with a new token can succeed. The
        // changed token shows that the refusal did happen, and the last sending that the new one
        // is accepted.
        game.Server.Faults.Add(new FaultSettings { Method = "setPartialState", Status = 400, Code = code, Times = 1 });
        game.Play();

        Assert.NotEqual(token, game.Facade.GetGameStateMetadataProxy().GetToken());
        Assert.Equal(140, game.Diamonds());
        Assert.True(game.Run(game.Facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync));
    }

    [AvaloniaFact]
    public void A_server_that_fails_lets_players_read_on_but_gives_no_new_player_a_second_beginning()
    {
        using (var game = Start())
            game.Play();
        // The fault is part of the launch settings because it must already be there while the game
        // starts; adding it to the running server would come too late.
        const string Broken = """{ "faults": [ { "method": "setStateGzip", "status": 400, "code": "BROKEN" } ] }""";
        using (var game = new TestGame(_data).LaunchAgain(settings: Broken))
            Assert.Equal(140, game.ReachLobby().Diamonds());

        Directory.Delete(Path.Combine(_data, "player"), recursive: true);
        using var newcomer = new TestGame(_data).LaunchAgain(settings: Broken);
        // Without local records the game cannot tell a new player from one whose progress it
        // failed to fetch. It must offer another try and not begin from nothing.
        newcomer.RunUntil(() => newcomer.Screen.Texts.Contains("Try again"));
    }

    [AvaloniaFact]
    public void A_device_knows_what_it_sent_itself_when_the_answers_got_lost()
    {
        using var game = Start();
        game.Play();
        // From here on requests are made but their answers do not arrive, so the device cannot
        // know from an answer what the server has already taken over.
        game.Server.Faults.Add(new FaultSettings { Method = "State", LosesAnswer = true });
        game.EarnDiamonds(10);
        game.RunFor(30);
        game.SpendDiamonds(145);
        game.RunFor(30);
        game.Server.Faults.Clear();
        game.SpendDiamonds(1);
        Assert.True(game.Run(game.Facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync));
        // 140 + 10 - 145 - 1 leaves 4. Another number would mean that the device had taken an
        // earlier state of its own for somebody else's, or had counted a change twice.
        Assert.Equal(4, game.Diamonds());
    }

    [AvaloniaTheory]
    [InlineData("pm")]
    [InlineData("books_progress/ml1_chp")]
    public void What_was_damaged_here_comes_back_from_the_server(string record)
    {
        using (var game = Start())
        {
            game.Play();
            game.EarnDiamonds(7);
            game.FinishChapter(2);
            game.RunFor(1);
        }
        var file = Path.Combine(_data, "player", record);
        // An older copy must exist beside the record, so that the game really has a choice. Only
        // the newest values, 140 + 7 diamonds and chapter 3, are right afterwards.
        Assert.True(File.Exists(file + ".old"));
        File.WriteAllText(file, "damaged");

        using var again = Start();
        Assert.Equal((147, 3), (again.Diamonds(), again.ChapterToRead()));
        // Reading the right values is not enough: the repaired device must also be able to send
        // again.
        Assert.True(again.Run(again.Facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync));
    }

    [AvaloniaFact]
    public void What_was_spent_before_a_record_was_damaged_stays_spent_without_a_question()
    {
        using (var game = Start())
        {
            game.Play();
            // The gift changes the monetary record and sends it while it still holds 140 diamonds.
            // The spending then brings it to 0, so any state from before the spending would show
            // up as 140 at the end.
            game.Facade.GetPlayerMonetaryDataProxy().AddKeys(1, "gift", AddCurrencyObjectId.DailyReward);
            game.Announce(SynchronizationRequestConfig.Important());
            game.RunFor(1);
            game.Facade.ChangeTogether(() => game.SpendDiamonds(140));
            game.RunFor(1);
        }
        File.WriteAllText(Path.Combine(_data, "player", "pm"), "damaged");
        using var again = Start();
        Assert.Equal(0, again.Diamonds());
    }

    [AvaloniaFact]
    public void Whoever_reads_on_without_a_connection_keeps_the_place_when_another_device_only_opens_the_book()
    {
        using var game = Start();
        game.Play();
        using var other = new TestGame();
        // PassFor comes before the launch, so that the second device starts as the same player.
        // The 140 diamonds below confirm that it has received the first one's progress.
        other.PassFor(game);
        other.LaunchBeside(game).ReachLobby();
        Assert.Equal(140, other.Diamonds());

        // The first device gets to nine answers and does not announce it. The other one writes the
        // same chapter a minute later with no answers, so the later time alone must not decide
        // which place is kept.
        ReadTo(game, answers: 9);
        game.RunFor(1);
        other.RunFor(60);
        ReadTo(other, answers: 0);
        other.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
        other.RunFor(1);
        game.Announce(SynchronizationRequestConfig.Important(WholeGame.PresentedBook));
        Assert.True(game.Run(game.Facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync));
        Assert.Equal(9, Ink.Story.CountAnswers(BookProgressUtility.GetStoryStateFor(game.Facade, WholeGame.PresentedBook)!.stateJson));

        static void ReadTo(TestGame game, int answers)
        {
            // The turn in this short story state is what CountAnswers reads back: {"turn":9}
            // counts as nine answers.
            BookProgressUtility.SetStoryStateFor(
                game.Facade, WholeGame.PresentedBook, new StoryStateJsonDataVO { stateJson = $$"""{"turn":{{answers}}}""" }, null);
            BookProgressUtility.SetChapterProgressFor(
                game.Facade, WholeGame.PresentedBook, new BookProgressCurrentChapterVO { chapterNumber = 2, hasAlreadyStarted = true });
        }
    }

    [AvaloniaFact]
    public void Progress_is_as_old_as_the_last_reading_whatever_was_saved_since()
    {
        using var game = OpenChapter.Start();
        var metadata = game.Facade.GetGameStateMetadataProxy();
        var read = metadata.proxyData.lastReadDate;
        // The date cannot be known exactly because the game has been running since the reading,
        // hence the range of ten seconds.
        Assert.InRange(game.Facade.GetTimeServerProxy().GetUtcDateNow() - read, TimeSpan.Zero, TimeSpan.FromSeconds(10));
        game.Clock.Advance(TimeSpan.FromHours(1));
        metadata.UpdateLastSavedDate();
        metadata.Save();
        // A new proxy reads the stored record, so this checks what was written and not just what
        // the first proxy still holds in memory.
        Assert.Equal(read, new GameStateMetadataProxy(game.Facade).proxyData.lastReadDate);
        // Enter reads on, and only this may move the date. As the clock was put forward an hour
        // before, the new date lies more than an hour after the first.
        game.Screen.Press(Avalonia.Input.PhysicalKey.Enter);
        game.RunFor(3);
        Assert.True(metadata.proxyData.lastReadDate > read.AddHours(1));
        Assert.Equal(game.Facade.GetCurrentChapterManifestProxy().manifest.GetFullId(), metadata.proxyData.lastReadBook);
    }

    [Fact]
    public void A_save_of_an_earlier_version_was_read_when_it_was_saved()
    {
        var saved = new DateTime(2026, 2, 3, 20, 0, 0, DateTimeKind.Utc);
        // The record has only the ticks of its last save. lastReadDate must fall back to them, or
        // such a save would count as having no reading time.
        Assert.Equal(saved, RecordJson.Read<GameStateMetadataVO>($$"""{ "_lastSaveDateTicks": {{saved.Ticks}} }""")!.lastReadDate);
    }

    [AvaloniaFact]
    public void Other_progress_can_take_over_in_the_middle_of_a_chapter_and_the_open_one_writes_nothing_over_it()
    {
        using var game = StartReading();
        game.RunFor(2);
        using var other = new TestGame();
        other.PassFor(game);
        // The other device finishes the chapter that is still open on the first one and earns 11
        // diamonds, which makes the 111 and chapter 2 expected at the end.
        other.LaunchBeside(game).ReachLobby().FinishChapter(1);
        other.EarnDiamonds(11);
        other.RunFor(1);

        // The promotion is asked for just before the other progress takes over, to check that its
        // window does not stay open across the change to the lobby.
        game.Facade.SendNotification(StarterPackProxy.ShowStarterPackPromo);
        // This changes a record, so that the announcement that follows has something to send and
        // the device hears of the newer progress.
        game.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        game.Announce(SynchronizationRequestConfig.Important());
        game.RunUntil(() => game.Facade.GetCurrentGameStateProxy().IsLobby());
        game.RunFor(5);
        Assert.False(game.Facade.GetUIStarterPackPromoWindowMediator().window.IsVisible);
        Assert.Equal((111, 2), (game.Diamonds(), game.ChapterToRead()));
    }

    [AvaloniaFact]
    public void Whoever_has_just_read_on_with_another_device_comes_to_that_place_before_the_chapter_opens()
    {
        using var game = StartReading();
        game.RunFor(2);
        var open = game.Facade.GetCurrentChapterManifestProxy().manifest.GetFullId();
        ReadOn();
        using var other = new TestGame();
        other.PassFor(game);
        other.LaunchBeside(game).RunToLobby();
        // The first device reads on again after the other one has started, so the other one holds
        // an older place and can learn of the new one only when it tries to play.
        ReadOn();
        other.Listen(LoadChapterContentsCommand.LoadBookContents);
        Play();
        // The first attempt must load nothing and only tell the player about the other device. The
        // second finds the place up to date and opens the chapter, with a single loading despite
        // two notifications.
        Assert.Empty(other.Heard);
        Assert.Contains(other.Screen.Texts, text => text.StartsWith("You have gone on with another device", StringComparison.Ordinal));
        Play();
        Assert.Equal([LoadChapterContentsCommand.LoadBookContents], other.Heard);
        Assert.True(other.Facade.GetCurrentGameStateProxy().IsChapter());

        void ReadOn()
        {
            game.Screen.Press(Avalonia.Input.PhysicalKey.Enter);
            game.RunFor(2);
            game.Announce(SynchronizationRequestConfig.Important(open));
            game.RunFor(5);
        }

        void Play()
        {
            // Two taps begin it once.
            other.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = open });
            other.Facade.SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = open });
            other.RunFor(10);
        }
    }

    [AvaloniaTheory]
    [InlineData(15, false)]
    [InlineData(4, false)]
    [InlineData(4, true)]
    public void Whoever_is_in_a_chapter_reads_on_while_another_book_comes_from_another_device(int lines, bool isOtherLater)
    {
        using var game = StartReading();
        game.RunFor(2);
        var open = game.Facade.GetCurrentChapterManifestProxy().manifest.GetFullId();
        var book = game.Facade.GetGameStateProxy().Books.First(id => id != open);
        using var other = new TestGame();
        other.PassFor(game);
        other.LaunchBeside(game).ReachLobby();
        if (isOtherLater)
            ReadLines();
        other.RunFor(60);
        BookProgressUtility.SetChapterProgressFor(other.Facade, book, new BookProgressCurrentChapterVO { chapterNumber = 2 });
        // The other device names a different book as the last one read. Taking this over must not
        // pull the first device out of its open chapter.
        other.Facade.GetGameStateMetadataProxy().UpdateLastRead(book);
        other.Announce(SynchronizationRequestConfig.Important(book));
        other.RunFor(5);
        if (!isOtherLater)
            ReadLines();
        // The count is taken before the exchange and compared after it: the chapter must stay open
        // with no line lost, while the other book arrives at chapter 2.
        var read = LinesRead(game);
        game.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        game.Announce(SynchronizationRequestConfig.Important());
        game.RunFor(5);
        Assert.Equal(2, BookProgressUtility.GetChapterProgressFor(game.Facade, book)?.chapterNumber);
        Assert.True(game.Facade.GetCurrentGameStateProxy().IsChapter());
        Assert.Equal((open, read), (game.Facade.GetCurrentChapterManifestProxy().manifest.GetFullId(), LinesRead(game)));

        void ReadLines()
        {
            for (var line = 0; line < lines; line++)
            {
                game.Screen.Press(Avalonia.Input.PhysicalKey.Enter);
                game.RunFor(2);
            }
            // The place is sent for the open book, so the server holds progress from both devices
            // before they are brought together.
            game.Announce(SynchronizationRequestConfig.Important(open));
            game.RunFor(5);
        }

        int? LinesRead(TestGame device) => BookProgressUtility.GetCustomStateFor(device.Facade, open)?.linesRead;
    }

    [AvaloniaTheory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void Whoever_is_in_a_chapter_reads_on_while_gifts_or_what_was_paid_come_from_another_device(bool isOtherLater, bool isPaid)
    {
        using var game = StartReading();
        game.RunFor(2);
        using var other = new TestGame();
        other.PassFor(game);
        other.LaunchBeside(game).ReachLobby();
        if (isOtherLater)
            Read();
        other.RunFor(60);
        // The ad reward and the daily reward are gifts and happen in each case; the purchase comes
        // on top only with isPaid.
        VideoAdResult.REWARDED.TryPayDiamonds(other.Facade, 4, "ad_reward", AddCurrencyObjectId.AdReward, () => { });
        other.Facade.SendNotification(ClaimDailyRewardCommand.Name);
        if (isPaid)
            other.Facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
                StoreProducts.UniversalSorted[0].sku, null, new PurchaseExecutor { diamonds = 300, keys = 7, internalId = 1 }.ToJson(), new QeltBankTransaction("1", "")));
        other.RunFor(5);
        if (!isOtherLater)
            Read();
        game.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        game.Announce(SynchronizationRequestConfig.Important());
        // Checking after each second also catches a short visit to the lobby that would be over
        // after five.
        for (var seconds = 0; seconds < 5; seconds++)
        {
            game.RunFor(1);
            Assert.True(game.Facade.GetCurrentGameStateProxy().IsChapter());
        }
        // The other device's diamonds are the measure, since they include the gifts and any
        // purchase. The purchase history must hold the payment once, neither missing nor doubled.
        Assert.Equal((other.Diamonds(), 1), (game.Diamonds(), game.Facade.GetDailyRewardProxy().claimDay));
        Assert.Equal(isPaid ? 1 : 0, game.Facade.GetPlayerMonetaryDataProxy().purchases.GetPurchaseHistory().Count);

        void Read()
        {
            game.Screen.Press(Avalonia.Input.PhysicalKey.Enter);
            game.RunFor(2);
        }
    }

    [AvaloniaTheory]
    [InlineData(false, false, false)]
    [InlineData(true, false, false)]
    [InlineData(true, true, false)]
    [InlineData(false, true, true)]
    [InlineData(true, true, true)]
    public void A_pass_and_a_coupon_stay_with_the_book_that_is_read_while_another_one_comes_from_another_device(
        bool isOtherLater, bool getsPass, bool isPaid)
    {
        using var game = StartReading();
        // One hour pass and one coupon are sent before the second device starts, so both devices
        // begin with the same stock and could each believe it to be unused.
        game.Facade.GetBookPassesStorageProxy().AddInStockPasses(BookPassStorageVO.Type.Hour, 1, AddCurrencyObjectId.Calendar);
        game.Facade.GetCouponStorageProxy().AddBoughtCoupon(new SaleBookPriceCoupon { broadcastId = "autumn", discount = 30 });
        game.Announce(SynchronizationRequestConfig.Important());
        game.RunFor(5);
        var open = game.Facade.GetCurrentChapterManifestProxy().manifest.GetFullId();
        var book = game.Facade.GetGameStateProxy().Books.First(id => id != open);
        using var other = new TestGame();
        other.PassFor(game);
        other.LaunchBeside(game).ReachLobby();
        if (isOtherLater)
            UseBoth();
        other.RunFor(60);
        if (getsPass)
            other.Take("pass");
        if (isPaid)
            other.Facade.SendNotification(QeltController.PurchaseSuccess, new QeltBankPurchaseResult(
                StoreProducts.UniversalSorted[0].sku, null, new PurchaseExecutor { hourPasses = 2, internalId = 1 }.ToJson(), new QeltBankTransaction("1", "")));
        BookProgressUtility.SetChapterProgressFor(other.Facade, book, new BookProgressCurrentChapterVO { chapterNumber = 2 });
        other.Facade.GetGameStateMetadataProxy().UpdateLastRead(book);
        other.Announce(SynchronizationRequestConfig.Important(book));
        other.RunFor(5);
        if (!isOtherLater)
            UseBoth();
        game.Announce(SynchronizationRequestConfig.Important());
        for (var seconds = 0; seconds < 40; seconds++)
        {
            game.RunFor(1);
            // The game has to stay in the chapter for the whole time, during which the passes and
            // the other book arrive.
            Assert.True(game.Facade.GetCurrentGameStateProxy().IsChapter());
        }
        other.Announce(SynchronizationRequestConfig.Important());
        other.Facade.GetPlayerPlaythroughProgressProxy().SetSeenRateUsWindow();
        other.RunFor(20);
        foreach (var device in (TestGame[])[game, other])
        {
            Assert.Equal(2, BookProgressUtility.GetChapterProgressFor(device.Facade, book)?.chapterNumber);
            Assert.True(device.Facade.GetBookPassesStorageProxy().PassIsActiveFor(open));
            // The pass in stock has been used and must not come back, while new ones remain: one
            // if it was taken, two if they were bought, so three with both.
            Assert.Equal((getsPass ? 1 : 0) + (isPaid ? 2 : 0), device.Facade.GetBookPassesStorageProxy().GetNotActiveHourPassesAmount());
            Assert.Equal(30, device.Facade.GetCouponStorageProxy().GetDiscountForBook(open));
            // The coupon now belongs to the open book at 30, and neither device may still offer it
            // for another.
            Assert.Null(device.Facade.GetCouponStorageProxy().GetRedeemableCoupon());
        }
        var button = $"{UIBookPassButtonMediator.Name}_{open}";
        Assert.True(game.Facade.HasMediator(button));
        // An hour pass ends after one hour, and its button must go with it. This shows that the
        // pass kept its running time through the exchange.
        game.Clock.Advance(TimeSpan.FromHours(1));
        game.RunFor(2);
        Assert.False(game.Facade.HasMediator(button));

        void UseBoth()
        {
            // The fault holds back sync while the coupon and the pass are activated, so that both
            // uses are complete on this device before it hears from the server.
            game.Server.Faults.Add(new FaultSettings { Method = "sync", Offline = true });
            game.Facade.GetCouponStorageProxy().TryActivateCouponForBook(game.Facade.GetCouponStorageProxy().GetRedeemableCoupon(), open);
            game.Facade.GetBookPassesStorageProxy().ActivateInStockPass(open, BookPassStorageVO.Type.Hour);
            game.Screen.Press(Avalonia.Input.PhysicalKey.Enter);
            game.RunFor(2);
            game.Server.Faults.Clear();
        }
    }

    private TestGame Start() => new TestGame(_data).LaunchAgain().ReachLobby();

    /// <summary>A new player's game, in the first chapter.</summary>
    private TestGame StartReading()
    {
        // The agreement is accepted before the launch, so that the new player gets straight to
        // reading without being held up by it.
        var game = new TestGame(_data);
        SimulatedPlatform.Create(game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        game.LaunchWithCatalogue();
        // The proxy does not exist from the first moment, so its presence is checked before its
        // state is asked for.
        game.RunUntil(() => game.Facade.HasProxy(CurrentGameStateProxy.Name) && game.Facade.GetCurrentGameStateProxy().IsChapter());
        return game;
    }
}
