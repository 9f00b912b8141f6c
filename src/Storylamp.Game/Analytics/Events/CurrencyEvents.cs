/*
 * Reports gains and spends of diamonds, keys and tickets. A gain is sent with its id as
 * transaction_key, and a spend with the joined ids of the gains that paid for it, so that the two
 * can be matched. The constructor ties each notification to a name and to a helper that turns its
 * body into pairs; these run when the notification is handled.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>What players get and spend.</summary>
internal sealed class CurrencyEvents : EventTable
{
    /// <summary>
    /// Keys joins 0, 1, 2 and so on up to this many ids and takes the last text that still fits, so
    /// ids are left out whole and not cut. Of seven sources at most the first five are named. The
    /// try with no ids has length 0 and gives Last a match even when the first id alone is too
    /// long.
    /// </summary>
    private const int MostKeys = 5;

    public CurrencyEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<ReceivingSourceVO>(CurrencyTrackingProxy.OnDiamondsAdded, "diamonds_get", Gain);
        Event<ReceivingSourceVO>(CurrencyTrackingProxy.OnKeysAdded, "keys_get", Gain);
        Event<ReceivingTicketsSourceVO>(CurrencyTrackingProxy.OnTicketsAdded, "tickets_get", gain => [.. Gain(gain), ("type", gain.type)]);
        Event<TicketsSpentVO>(NeverendingSaleProxy.TicketsSpent, "tickets_spent", spent =>
            [("transaction_keys", Keys(spent.sources)), ("amount", spent.amount), ("type", spent.type)]);
        // Five kinds of spending share one event name; spent_On_Type and spent_On_Id, taken from
        // the body, tell them apart.
        Event<AnalyticsDiamondsSpentVO>(PremiumPurchase.AnalyticsSpentDiamondsOnChoice, "diamonds_spent", AppVersion | ServerTimestamp, Diamonds);
        Event<AnalyticsDiamondsSpentVO>(PremiumPurchase.AnalyticsSpentDiamondsOnOutfit, "diamonds_spent", AppVersion | ServerTimestamp, Diamonds);
        Event<AnalyticsDiamondsSpentVO>(PremiumPurchase.AnalyticsSpentDiamondsOnHaircut, "diamonds_spent", AppVersion | ServerTimestamp, Diamonds);
        Event<AnalyticsDiamondsSpentVO>(PremiumPurchase.AnalyticsSpentDiamondsOnAudioCall, "diamonds_spent", AppVersion | ServerTimestamp, Diamonds);
        Event<AnalyticsDiamondsSpentVO>(ChapterUnlock.AnalyticsDiamondsSpentOnExclusiveBook, "diamonds_spent", AppVersion | ServerTimestamp, Diamonds);
        // Book and chapter come from the body and not from the open chapter, since the chapter
        // being paid for need not be open.
        Event<AnalyticsKeysSpentVO>(ChapterUnlock.AnalyticsKeysSpentOnChapter, "keys_spent", Player, spent =>
            [("transaction_key", Keys(spent.sources)), .. Book(spent.bookName), ("chapter_Number", spent.chapterNumber)]);
        // The event's name contains the type from the body, which Event cannot do with its fixed
        // name. A new type therefore makes a new event.
        Special<AnalyticsResourceSpentOnPremiumVO>(ClosetChosenCommand.AnalyticsResourceSpentOnPremiumItem, spent =>
            hub.LogEventWithMainParameters(
                $"resources_on_premium_{spent.type}_spent", PlayerAndTime,
                [("price_Tier_Number", spent.priceTier), ("resource", spent.resource), ("premium_Name", spent.outfit), .. CurrentChapterIfAny()]));
    }

    /// <summary>
    /// The amount is what amountLeft holds when the notification is handled. Ticket gains use this
    /// too and add their type.
    /// </summary>
    private static (string, object?)[] Gain(ReceivingSourceVO gain) =>
        [("source", gain.source), ("amount", gain.amountLeft), ("transaction_key", gain.id)];

    private (string, object?)[] Diamonds(AnalyticsDiamondsSpentVO spent) =>
    [
        ("spent_On_Type", spent.type), ("spent_On_Id", spent.id), ("cost", spent.cost),
        ("cost_Purchase_Diamonds", spent.spentPurchasedDiamonds), ("cost_Free_Diamonds", spent.spentFreeDiamonds),
        ("transaction_keys", Keys(spent.sources)), .. CurrentChapterIfAny(),
    ];

    /// <summary>The gains that paid for a spend, the newest first: as many as the service takes.</summary>
    private static string Keys(IEnumerable<string> sources) => Enumerable.Range(0, MostKeys + 1)
        .Select(count => string.Join("/", sources.Take(count)))
        .Last(keys => keys.Length <= AnalyticsServiceExtensions.LongestText);
}
