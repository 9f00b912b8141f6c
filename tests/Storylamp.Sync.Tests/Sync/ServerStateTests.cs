/*
 * Guards the form in which the game's records are kept on the server. Two tests compare lists in
 * this class with the records that a running game registers with `GameStateProxy`, and a third
 * looks for marked records that were not registered. They fail in both directions, for what is
 * missing and for what is listed needlessly, so the lists must change together with the records.
 * The last two tests send values through `ApplyState`: one checks that a full state comes back
 * unchanged, the other that an impossible value is corrected. `KeysOf` supplies the key names by
 * reflection.
 */
using System.Reflection;
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Startup;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Sync;

/// <summary>What players have on the server lives longer than any version of the game.</summary>
public class ServerStateTests
{
    /// <summary>The keys of the state by record; some were misspelled once and stay so.</summary>
    private const string Keys = """
        PlayerMonetaryDataProxy: keys diamonds purchasedDiamonds goldButtons purchaseHistory purchases
            paymentGroupBeforeTransaction receivedPresents
        PlayerPlaythroughProgressProxy: isFirstLaunch hasSeenRateUsWindow hasSeenLanguageWindow hasBoughtSomething
            hasChosenProgramOutfit totalChaptersPlayed firstOpenDate lastPlayedBookId totalMoneySpent lastAdsEcpm
            booksRemovedFromContinueSection adsWatchedSuccesfully diamondsSpent purchasedDiamondsSpent paidTimes
            achievements hasSeenBookPreviewV2InitialAnimation secondBookOpen lastEngagedBook lastFinishedBook payedActions
            _lastViewedBookPreviewMessageTicks boughtNovelFestivalDescounts viewedPromoWindows isDeveloper
        DailyRewardProxy: claimDay dr_ticks
        KeysRestorationProxy: isRestoring kr_ticks
        AdsShowSaveDataProxy: lastAdsShowCount _lastDate lastInstantAdsOfferShownCount lastInstantAdsOfferDate
        PromoCodesProxy: cachedGuidsMap
        PiggyBankProxy: piggyBankIsActive piggyBankPurchased piggyBankId piggyBankShouldHaveBonus piggyBankConfig
            currentPiggyBankDiamonds checkpointRewardsReceived completedPiggyBankTutorial piggyBankNewBookIds
            piggyBankBroadcastIds _piggyBankStartDateTicks
        StarterPackProxy: starter_pack_config starter_pack_status starer_pack_start_ticks
        EventTicketProxy: _ticketsAmount
        CouponStorageProxy: coupon_storage_available_coupons
        NeverendingSaleProxy: neverendingSaleIsActive neverendingSaleBroadcastId neverendingSaleConfig
            neverendingSaleBroadcastIds currentNeverendingSalePacks packsCounter neverendingSaleNextBlockId
            _neverendingSaleStartDateTicks _neverendingSaleFinishDateTicks
        BookPassProxy: activeDayPassBook activeHourPassBook rejectedHourPassBooks dayPassId dayPassConfig hourPassId
            hourPassConfig dayPassOfferIsSavedInStorageForBroadcastId activeDayPassIsSavedInStorageForBroadcastId
            activeHourPassIsSavedInStorageForBroadcastId hour_pass_start_time day_pass_start_time day_pass_offer_start_time
        BookPassesStorageProxy: bookPasses
        SaleBookPriceProxy: sale_book_price_config sale_book_price_available_coupon sale_book_price_bought_coupons
            sale_book_price_end_ticks
        HalloweenProxy: halloweenLastPromoShownForBroadcastId halloweenBroadcastId halloweenConfig halloweenBroadcastIds
            halloweenState halloweenStateAtEnd _halloweenActivationDateTicks _halloweenDeactivationDateTicks _couponBoughtDateTicks
            halloweenEarnedDiscountPercent halloweenRightAnswersNum halloweenCurrentQuestionIndex halloweenCouponBookId
        SpecialOffersProxy: last_special_offer_pg current_special_offer_index special_offer_configs special_offer_blocked_by
            started_special_offers_date completed_special_offers_date
        CalendarProxy: calendar_date calendar_ads_date calendar_available_days calendar_rewarded_days calendar_last_month
            calendar_template calendar_needs_to_show_promo
        SeasonalOfferProxy: isSeasonalOfferActive seasonalOfferConfig seasonalOfferBroadcastIds
            _seasonalOfferActivationDateTicks _seasonalOfferDeactivationDateTicks seasonalActivationPaymentGroup
        SoftStartProxy: softStartCompleted softStartVersion softStartStepId softStartSeenStepId softStartSelectedBook
            softStartSelectedGenre softStartOutfitShirt softStartOutfitPants
        CurrencyTrackingProxy: currencyTrackingInitialized diamondsReceivingSources keysReceivingSources
            ticketsReceivingSources onceOnly
        PurchaseMultiplierProxy:
        LongTermOfferProxy: longTermOfferHasConfig longTermOfferConfig long_term_offer_collected_days
            long_term_offer_start_date long_term_offer_last_claimed_daily_reward long_term_offer_ended
        ProgressOfferProxy: progressOfferBroadcastIds progressOfferIsActive progressOfferConfig
            progressOfferCollectedCheckpointIndexes progressOfferIsBought progressOfferChaptersCounter
            progressOfferLastWindowShowDate progressOfferActivationDate
        QuickTimeAdsEventProxy: quickTimeEventActive quickTimeEventCooldown quickTimeEventRewardType last_finished_qte_date
            started_qte_date
        EasterOfferProxy: easterEggsCollected easterCheckpointRewardsReceived easterBroadcastId easterIsActive easterConfig
            easter_offer_end_ticks
        ConversionPromoProxy: conversion_promo_config conversion_promo_status conversion_promo_current_pack
            conversion_promo_reconversion conversion_promo_last_pack_end_ticks
        WheelOfFortuneProxy: wheel_of_fortune_first_session wheel_of_fortune_config wheel_of_fortune_paid_spin_count
            wheel_of_fortune_prepaid_spin wheel_of_fortune_next_free_spin
        TargetBundlesProxy: target_bundles_active_offer target_bundles_pending_offer target_bundles_cooldown_end_ticks
            target_bundles_offer_end_ticks
        PartialDistributionProxy: partialDistributionData
        PremiumSubscriptionProxy: _premiumSubscriptionRewardCollectedDateTicks _premiumSubscriptionOfferFirstViewedTicks
            _premiumSubscriptionOfferLastViewedTicks
        LuckyOfferProxy: luckyOfferIsActive luckyOfferConfig luckyOfferPaymentGroup luckyOfferActivationDate
        WelcomeBackGiftProxy: welcomeBackGiftScheduledTiersDateTicks welcomeBackGiftConfig
        BindRewardProxy: bindRewardIsClaimed hasUnclaimedBindReward bindRewardWindowSeenTimes _bindRewardLastSeenTimeTicks
        SubscriptionsFallbackInfoStorageProxy: subscriptionsFallbackInfo
        WeeklyCalendarProxy: weeklyCalendarIsActive weeklyCalendarActivationDateTicks weeklyCalendarNextGiftTicks
            weeklyCalendarReceivedGiftsCounter weeklyCalendarConfig weeklyCalendarLastWindowAutoShowTicks
        QuorvanePromoProxy: _quorvanePromoWindowLastSeenTimeTicks
        StoredTimesProxy: movedTimes takenTimes
        """;

    /// <summary>
    /// The records that go on as they are on one of a player's two devices. Some are combined by what tells of gains, payments and
    /// achievements, and the others hold what nobody misses: what was on offer, seen or counted down.
    /// </summary>
    private const string NotCombined = """
        PlayerPlaythroughProgressProxy EventTicketProxy CurrencyTrackingProxy PromoCodesProxy
        KeysRestorationProxy StoredTimesProxy PartialDistributionProxy SubscriptionsFallbackInfoStorageProxy SoftStartProxy
        StarterPackProxy BookPassProxy SaleBookPriceProxy SpecialOffersProxy SeasonalOfferProxy PurchaseMultiplierProxy
        ConversionPromoProxy TargetBundlesProxy LuckyOfferProxy QuickTimeAdsEventProxy QuorvanePromoProxy
        """;

    /// <summary>
    /// Makes whoever adds a record decide what becomes of it when two devices of a player differ:
    /// either its data type implements `IGiftsRecord`, or `NotCombined` names it.
    /// </summary>
    [AvaloniaFact]
    public void Nobody_loses_a_record_because_they_have_two_devices()
    {
        using var game = new TestGame().StartInLobby();
        // What counts is the type of the stored data and not the proxy. The proxy supplies the
        // name that is compared with the list.
        var left = game.Facade.GetGameStateProxy().RuntimeFileProxiesToSync
            .Where(record => !typeof(IGiftsRecord).IsAssignableFrom(record.storageDataType)).Select(record => ((IProxy)record).proxyName).ToList();
        // A null separator splits at any white space, line breaks included, so the list may be
        // wrapped freely.
        var known = NotCombined.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        // Each text is one broken rule, worded for whoever reads the failure. The second half
        // reports names whose record has since become an `IGiftsRecord` or is gone, so that the
        // list does not go stale.
        Rules.Hold([
            .. left.Except(known).Select(name => $"Whoever goes on with another device may lose what {name} has: its record can be an {nameof(IGiftsRecord)}, {nameof(ICollectionRecord)} or {nameof(IStockRecord)}. If nobody would miss it, {nameof(ServerStateTests)}.{nameof(NotCombined)} names it."),
            .. known.Except(left).Select(name => $"{nameof(ServerStateTests)}.{nameof(NotCombined)} need not name {name}."),
        ]);
    }

    /// <summary>
    /// Compares whole lines, one for each record. A renamed, removed or added key therefore shows
    /// up twice: as a known line that is no longer found, and as a found line that is not yet
    /// known.
    /// </summary>
    [AvaloniaFact]
    public void The_records_have_the_keys_of_the_servers_state()
    {
        using var game = new TestGame().StartInLobby();
        // A line indented by four more spaces continues the one before, so it is joined to it with
        // a single space before the split. Line endings are made equal first, as a source file
        // with Windows endings would otherwise leave a stray character at the end of each line.
        var known = Keys.ReplaceLineEndings("\n").Replace("\n    ", " ").Split('\n');
        // A line is the proxy's name, a colon and the keys with single spaces between them. A
        // record without keys gives just "PurchaseMultiplierProxy:", with no space after it,
        // exactly as it is listed. The order of the records does not matter, but that of the keys
        // does: it is the order in which reflection returns the fields.
        var found = game.Facade.GetGameStateProxy().RuntimeFileProxiesToSync
            .Select(record => string.Join(' ', KeysOf(record.storageDataType).Prepend(((IProxy)record).proxyName + ":"))).ToList();
        // The first message warns of a loss for players who already have the key, so the record
        // should go on reading it. The second is for new keys and gives the line ready to be
        // copied into `Keys`.
        Rules.Hold([
            .. known.Except(found).Select(line => $"Players have this on the server, and the game no longer reads all of it: \"{line}\""),
            .. found.Except(known).Select(line => $"Once released, these keys stay for good. If they may, {nameof(ServerStateTests)}.{nameof(Keys)} gets this line: \"{line}\""),
        ]);
    }

    /// <summary>
    /// A field can be marked for the server while its record was registered too late to be among
    /// those that are synchronised. Nothing else would tell, since the value is still kept on the
    /// device.
    /// </summary>
    [AvaloniaFact]
    public void Whatever_is_marked_for_the_server_gets_there()
    {
        using var game = new TestGame().StartInLobby();
        // Takes the records with at least one marked field and removes those that the game state
        // knows. The two names excepted below are accepted as they are; any other that is left
        // over is reported.
        Rules.Hold(game.Facade.GetProxies<IStorageFileProxy>()
            .Where(record => KeysOf(record.storageDataType).Any())
            .Except(game.Facade.GetGameStateProxy().RuntimeFileProxiesToSync)
            .Select(record => ((IProxy)record).proxyName)
            .Except([GameStateMetadataProxy.Name, PelliwinkCrossPromoProxy.Name])
            .Select(name => $"[SaveStateProperty] has no effect in {name}: {nameof(GameParts)} must register it before {nameof(GameStateProxy)}, as it does with every [Offer]."));
    }

    /// <summary>
    /// Fills each synchronised field with a value other than its default, builds the full state,
    /// applies it and builds it again. Both states must be equal, so a type that is written in one
    /// way and read in another fails here without a test of its own.
    /// </summary>
    [AvaloniaFact]
    public void Every_value_comes_back_as_it_was()
    {
        using var game = new TestGame().LaunchAgain().ReachLobby();
        var state = game.Facade.GetGameStateProxy();
        var samples = new Samples();
        // `FieldsOf` belongs to the converter that is under test, so these are the fields that it
        // works with. `record.data` is the live object, and the samples go straight into it, past
        // the proxies' own methods.
        foreach (var (_, field, record) in state.RuntimeFileProxiesToSync
            .SelectMany(record => SaveStateDataConverter.FieldsOf(record.storageDataType).Select(entry => (entry.Key, entry.Field, record.data))))
        {
            field.SetValue(record, samples.Make(field.FieldType));
        }
        // Samples fit their types but not the rules between fields. `Mend` puts that right now;
        // otherwise it could happen while the state is applied, and the comparison would report a
        // difference that is no error of the converter.
        foreach (var record in state.RuntimeFileProxiesToSync)
            record.Mend();
        // Saving comes after all records have been mended.
        foreach (var record in state.RuntimeFileProxiesToSync)
            record.Save();
        game.EarnDiamonds(100);
        // The sample coupons are replaced by one with a known discount, so that the end of the
        // test can ask for it by its value.
        game.Facade.GetCouponStorageProxy().Reset();
        game.Facade.GetCouponStorageProxy().AddCoupon(new SaleBookPriceCoupon { discount = 30 }, AddCurrencyObjectId.Debug);
        // The progress in a book belongs to none of the records above. It is set through its own
        // methods, and goes into the state under the id of the book.
        BookProgressUtility.SetChapterProgressFor(game.Facade, WholeGame.PresentedBook, samples.Make<BookProgressCurrentChapterVO>());
        BookProgressUtility.SetPlayerOverallDataFor(game.Facade, WholeGame.PresentedBook, samples.Make<PlayerOverallDataVO>());
        BookProgressUtility.SetPremiumContentDataFor(game.Facade, WholeGame.PresentedBook, samples.Make<PremiumContentSaveDataVO>());
        BookProgressUtility.SetStoryStateFor(
            game.Facade, WholeGame.PresentedBook, samples.Make<StoryStateJsonDataVO>(), samples.Make<CurrentChapterCustomStateVO>());
        var before = state.BuildFullGameState();

        // A state from the server has a version beside the records' keys, so one is added here.
        state.ApplyState(new SyncPublicPlayerState(before.Append(new("__version", "1.0.1"))));
        // A key missing from both states would not show in the comparison below, so the first
        // state must contain each marked key, and the book as well.
        Assert.Empty(state.RuntimeFileProxiesToSync.SelectMany(record => KeysOf(record.storageDataType)).Except(before.Keys));
        Assert.Contains(WholeGame.PresentedBook, before.Keys);
        Assert.Empty(state.BuildFullGameState().CompareWith(before));
        // Equal texts do not prove that the game can use what it has read. The coupon must come
        // back as one that can be redeemed, still with its discount of 30.
        Assert.Equal(30, game.Facade.GetCouponStorageProxy().GetRedeemableCoupon()!.discount);
    }

    /// <summary>
    /// Values from the server pass the same correction as those read from the device: a claim day
    /// of 99 must end up between 0 and 7, both included.
    /// </summary>
    [AvaloniaFact]
    public void What_cannot_be_is_put_right_when_it_comes_from_the_server_too()
    {
        using var game = new TestGame().LaunchAgain().ReachLobby();
        // Apart from the version, the state holds one key, so the test depends on no other record.
        // Values travel as text, hence "99" in quotes.
        game.Facade.GetGameStateProxy().ApplyState(new SyncPublicPlayerState([new("__version", "1.0.1"), new("claimDay", "99")]));
        Assert.InRange(game.Facade.GetDailyRewardProxy().proxyData.claimDay, 0, 7);
    }

    /// <summary>
    /// Gives the names under which a record's marked fields are stored: the mark's own name if it
    /// has one, otherwise the name of the field. Renaming a field without a custom name therefore
    /// changes its key on the server. Fields that are not public count too, such as `_lastDate`,
    /// and unmarked ones are left out.
    /// </summary>
    private static IEnumerable<string> KeysOf(Type record) =>
        from field in record.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
        let mark = field.GetCustomAttribute<SaveStatePropertyAttribute>()
        where mark != null
        select mark.hasCustomName ? mark.name : field.Name;
}
