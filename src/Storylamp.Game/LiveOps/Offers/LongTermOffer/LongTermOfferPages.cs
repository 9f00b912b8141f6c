/*
 * Builds the pages and the day text for the long-term offer's windows and its shop card. Each call
 * reads the proxy anew and nothing is kept, so callers choose the page that fits the state and
 * fill again when it changes.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Type = Storylamp.Game.Economy.PurchaseItemVO.Type;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What stands in the windows and on the card of the long-term offer.</summary>
internal sealed class LongTermOfferPages(IFacade facade)
{
    private LongTermOfferProxy Proxy => facade.GetLongTermOfferProxy();

    /// <summary>
    /// Callers must make sure that there is an offer; reading its fields fails on null.
    /// </summary>
    private LongTermOfferProxy.Config Offer => Proxy.Offer!;

    /// <summary>Before it is bought.</summary>
    public OfferPage GetOffer() => new(
        "#longterm_title", "#longterm_text",
        [new(Type.Diamonds, Offer.reward), new(Type.Diamonds, Offer.dailyReward)],
        facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(Offer.sku))
    {
        Notes = ["#longterm_now".ToLocalized(facade), "#longterm_daily".ToLocalized(facade)],
        Badge = GetBonus(),
    };

    /// <summary>While it runs.</summary>
    public OfferPage GetReward() => new(
        "#longterm_title", Proxy.HasDailyReward ? "#longterm_due" : "#longterm_collected",
        [new(Type.Diamonds, Offer.dailyReward)], "#purchase_button_collect".ToLocalized(facade))
    {
        Notes = ["#longterm_daily".ToLocalized(facade)],
        Badge = GetBonus(),
        CanBeTaken = Proxy.HasDailyReward,
    };

    public string GetDays()
    {
        if (!Proxy.IsInProgress)
            return $"{"#longterm_days".ToLocalized(facade)} {Offer.days}";
        // Bought on the 1st for 7 days, the last reward falls on the 8th: the 5th tells 3, and the
        // 8th itself has 0 left and gets its own text.
        return Proxy.DaysLeft <= 0 ? "#longterm_last_day".ToLocalized(facade) : $"{"#longterm_days_left".ToLocalized(facade)} {Proxy.DaysLeft}";
    }

    private string? GetBonus() => OfferPage.PercentBadge(Offer.maxBonus, $"{"#longterm_upto".ToLocalized(facade)} ");
}
