using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Story;

/// <summary>Charges the premium content of a chapter: choices, looks and calls.</summary>
public static class PremiumPurchase
{
    public const string AnalyticsSpentDiamondsOnChoice = "AnalyticsSpentDiamondsOnChoice";
    public const string AnalyticsSpentDiamondsOnOutfit = "AnalyticsSpentDiamondsOnOutfit";
    public const string AnalyticsSpentDiamondsOnHaircut = "AnalyticsSpentDiamondsOnHaircut";
    public const string AnalyticsSpentDiamondsOnAudioCall = "AnalyticsSpentDiamondsOnAudioCall";

    /// <summary>
    /// Pays for content that the player does not own yet, with whatever discount holds. False when the wallet or the
    /// discount cannot: then nothing is charged, and the player is offered what is missing.
    /// </summary>
    /// <param name="facade">The game.</param>
    /// <param name="content">What kind of content it is.</param>
    /// <param name="price">In diamonds, before discounts.</param>
    /// <param name="id">The content's id.</param>
    /// <param name="shortage">How a shortage is presented; type and amount are filled in here.</param>
    /// <param name="charged">The diamonds that were spent.</param>
    public static bool TryPay(
        IFacade facade, ContentType content, int price, string id, NotEnoughResourceVO shortage, out int charged)
    {
        charged = facade.GetDiscountsProxy().GetDiscountedPrice(content, price, out var spendDiscount);
        return TryPay(facade, content, charged, spendDiscount, id, shortage);
    }

    /// <summary>Pays a price that was settled before, together with the discount that it came from.</summary>
    public static bool TryPay(
        IFacade facade, ContentType content, int charged, Func<ConsumeCurrencyObjectId, bool> spendDiscount, string id, NotEnoughResourceVO shortage)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        var (analyticsName, type, reason) = Describe(content);
        var before = CountTickets(facade);
        if (!wallet.CanConsumeDiamonds(charged) || !spendDiscount(reason))
        {
            shortage.type = ResourceType.Diamonds;
            shortage.amount = charged - wallet.totalDiamonds;
            facade.SendNotification(NotEnoughResourceVO.NotEnoughResource, shortage);
            return false;
        }
        var (tracking, what) = (facade.GetCurrencyTrackingProxy(), $"{facade.GetPremiumContentSaveDataProxy().currentBookId} {type} {id}");
        foreach (var (ticket, count) in CountTickets(facade))
            tracking.NoteOnce(CurrencyTrackingProxy.CountedOf(ticket), what, count - before[ticket]);
        if (charged > 0)
        {
            wallet.ConsumeDiamonds(charged, reason, out var spent);
            tracking.NoteOnce("diamonds", what, -charged);
            facade.SendNotification(analyticsName, Report(spent, type, id));
        }
        return true;
    }

    internal static AnalyticsDiamondsSpentVO Report(SpentDiamondsVO spent, string type, string id) => new()
    {
        cost = spent.amount,
        type = type,
        id = id,
        spentFreeDiamonds = spent.freeAmount,
        spentPurchasedDiamonds = spent.purchasedAmount,
        sources = spent.sources,
    };

    private static Dictionary<EventTicketType, int> CountTickets(IFacade facade) =>
        Enum.GetValues<EventTicketType>().ToDictionary(type => type, type => facade.GetEventTicketProxy().GetTicketsAmount(type));

    private static (string AnalyticsName, string Type, ConsumeCurrencyObjectId Reason) Describe(ContentType content) => content switch
    {
        ContentType.Outfit => (AnalyticsSpentDiamondsOnOutfit, "outfit", ConsumeCurrencyObjectId.Outfit),
        ContentType.Hairstyle => (AnalyticsSpentDiamondsOnHaircut, "haircut", ConsumeCurrencyObjectId.Haircut),
        ContentType.AudioCall => (AnalyticsSpentDiamondsOnAudioCall, "audio_call", ConsumeCurrencyObjectId.AudioCall),
        _ => (AnalyticsSpentDiamondsOnChoice, "choice", ConsumeCurrencyObjectId.Choice),
    };
}
