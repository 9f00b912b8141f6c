using Storylamp.Game.Platform;

namespace Storylamp.Game.Analytics;

/// <summary>The hub that turns what happens in the game into analytics events. It reports nothing yet.</summary>
[Inactive]
public sealed class AnalyticsMediator(IFacade facade, IAttribution attribution) : Mediator(Name, facade)
{
    public const string Name = "AnalyticsMediator";

    public const string SourceItemShop = "shop";
    public const string SourceItemPopup = "popup";
    public const string SourceItemIcon = "icon";
    public const string SourceInstantOfferPopup = "instant_offer_popup";
    public const string SourceBigPackOfferPopup = "big_pack_offer_popup";
    public const string SourceNovelInfoPopup = "novel_info_popup";
    public const string SourcePiggyBankBuyoutPopup = "piggy_bank_buyout_popup";
    public const string SourceNeverEndingSalePopup = "neverending_sale_popup";

    public void LogAttributionEvent(string eventName) => attribution.TrackEvent(eventName);

    /// <summary>Called when the player's records are there.</summary>
    public void InitProxies()
    {
    }
}
