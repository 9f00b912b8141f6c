/*
 * Turns notifications from achievements, calendars, the wheel of fortune, seasonal events, the
 * novel festival and exclusive collections into analytics events. The constructor registers each
 * notification with its event name and, where needed, a function that builds the parameters. The
 * helpers below it build the parts that several events share, so a change in one of them changes
 * every event that uses it. Some values are not in the notification and are looked up through the
 * facade when the event is made.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>Achievements, calendars, seasons, and all else that lets players come back.</summary>
internal sealed class RetentionEvents : EventTable
{
    public RetentionEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        // The notification brings just the achievement's name; the reward is looked up by that
        // name when the claim is reported.
        Event<string>(AchievementsProxy.OnAchievementClaimed, "achievement_rewards_gain", name =>
            [("id", name), ("reward", facade.GetAchievementsProxy().GetAchievement(name).diamondsReward)]);
        Event<string>(AchievementsProxy.OnAchievementCompleted, "achievement_complete", name => [("id", name)]);
        // The type depends on the achievement's state at the moment the popup is reported:
        // "reward" once it is completed, "intermediate" before that.
        Event<string>(UIAchievementPopupMediator.OnAchievementPopupShown, "achievement_popup_shown", name =>
            [("id", name), ("type", facade.GetAchievementsProxy().GetAchievement(name).isCompleted ? "reward" : "intermediate")]);
        Event(UIAchievementsWindowMediator.OnAchievementWindowShown, "achievement_window_open");

        Event<DateTime>(CalendarMediator.CalendarAnalyticsIconClicked, "calendar_click_icon", Day);
        Event<DateTime>(CalendarPromoWindowMediator.CalendarPromoSeenWindow, "calendar_promo", Day);
        Event<DateTime>(CalendarProxy.CalendarAnalyticsRewardClaimed, "calendar_get_reward", Day);
        // A negative number marks a free spin and is left out of the event. Zero counts as paid: a
        // spin with number 0 sends type "paid" and number 0, one with -1 sends type "free" and no
        // number.
        Event<(int number, PurchaseItemVO reward)>(WheelOfFortuneProxy.WheelOfFortuneSpinEvent, "wheel_spin", spin => spin.number < 0
            ? [("type", "free"), .. Reward(spin.reward)]
            : [("type", "paid"), ("number", spin.number), .. Reward(spin.reward)]);
        Event<int>(WelcomeBackGiftProxy.WelcomeBackBonusReceived, "Welcomeback_bonus_received", tier => [("tier", tier)]);

        Event(EasterOfferProxy.ShowEasterOfferWindow, "easter_window_shown");
        Event<int>(EasterOfferProxy.AnalyticsCheckpointReached, "easter_checkpoint_reached", checkpoint => [("id", checkpoint)]);
        Event<int>(EasterOfferProxy.OnRewardClaimed, "easter_reward_claimed", reward => [("id", reward)]);
        Event(HalloweenProxy.AnalyticsHalloweenPromoOkClickedEvent, "halloween_started");
        Event<string>(HalloweenProxy.ShowQuizWindowNotification, "halloween_quiz_started", source => [("source", source)]);
        Event<int>(HalloweenProxy.AnalyticsHalloweenQuizFinishedEvent, "halloween_quiz_ended", answers => [("answers", answers)]);

        Event(NovelFestivalProxy.AnalyticsNovelFestivalStarted, "Festival_started");
        Event<NovelConfig>(NovelFestivalProxy.AnalyticsFestivalDiscountBought, "Festival_discount_buy", Novel);
        Event<NovelConfig>(NovelFestivalProxy.AnalyticsFestivalSpecialOfferBought, "Festival_special_price_buy", Novel);
        Event<AnalyticsFestivallNovellBookBoughtVO>(ChapterUnlock.AnalyticsDiamondsSpentOnNovell, "Festival_novel_buy", book =>
            [("novel_name", book.bookId), ("is_special_price", book.specialPrice ? "yes" : "no")]);

        // The three collection events share the parameters of Collection and differ in the last
        // one: a click on the cover tells whether the book is bought, the popup events tell the
        // source.
        Event<AnalyticsExclusiveCollectionVO>(
            OnLobbyBookPressedCommand.ExclusiveCollectionBookPressed, "exclusive_collection_cover_clicked", PlayerAndTime, book =>
            [.. Collection(book), ("book_State", book.bookIsBought ? "bought" : "not_bought")]);
        Event<AnalyticsExclusiveCollectionVO>(UIExclusiveCollectionPopupMediator.ExclusiveCollectionPopupShown, "exclusive_collection_popup_shown", PlayerAndTime, book =>
            [.. Collection(book), ("source", book.source)]);
        Event<AnalyticsExclusiveCollectionVO>(UIExclusiveCollectionPopupMediator.ExclusiveCollectionBookBought, "exclusive_collection_popup_bought", PlayerAndTime, book =>
            [.. Collection(book), ("source", book.source)]);

        Event(UIQuorvanePromoWindowMediator.WindowShown, "quorvane_promo_shown");
        Event(UIQuorvanePromoWindowMediator.LinkOpened, "quorvane_promo_link_opened");
        Event(UIQuorvanePromoWindowMediator.WindowDeclined, "quorvane_promo_declined");
    }

    /// <summary>
    /// Sends the day of the month and the month as separate numbers, without the year, so the same
    /// day in two years looks alike here.
    /// </summary>
    private static (string, object?)[] Day(DateTime day) => [("day", day.Day), ("month", day.Month)];

    /// <summary>
    /// Both parameters are sent whatever was won, with 0 for the one that does not apply: 50
    /// diamonds give diamond_reward 50 and keys_reward 0. A reward of another type gives 0 for
    /// both.
    /// </summary>
    private static (string, object?)[] Reward(PurchaseItemVO reward) =>
    [
        ("diamond_reward", reward.type == PurchaseItemVO.Type.Diamonds ? reward.amount : 0),
        ("keys_reward", reward.type == PurchaseItemVO.Type.Keys ? reward.amount : 0),
    ];

    /// <summary>
    /// The day is the number of whole days since the release, by server time. It counts from 0:
    /// less than 24 hours after the release gives 0, and 47 hours after gives 1.
    /// </summary>
    private (string, object?)[] Novel(NovelConfig novel) =>
        [("novel_name", novel.bookId), ("day", (facade.GetTimeServerProxy().GetUtcDateNow() - novel.GetReleaseDate()).Days)];

    private static (string, object?)[] Collection(AnalyticsExclusiveCollectionVO seen)
    {
        // The sender must have filled in bookData; without it there is no manifest to take the
        // prices and the id from.
        var book = seen.bookData!.bookManifest;
        // While the event is active the cost is the offer price, otherwise the normal diamond
        // price, and discount_Offer follows the same flag, so the two agree.
        return
        [
            ("cost", seen.eventIsActive ? book.offerDiamondsPrice : book.diamondsPrice),
            ("discount_Offer", seen.eventIsActive ? "active" : "not_active"), .. Book(book.GetFullId()),
        ];
    }
}
