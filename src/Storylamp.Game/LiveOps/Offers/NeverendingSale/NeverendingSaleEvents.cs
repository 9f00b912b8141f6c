/*
 * Turns the sale's notifications into analytics events. The proxy and the windows' mediators send
 * them, and each entry here builds the parameters from the body that was sent.
 */
using System.Globalization;
using Storylamp.Game.Analytics;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class NeverendingSaleEvents : EventTable
{
    public NeverendingSaleEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(NeverendingSaleProxy.AnalyticsSaleStarted, "nes_started");
        Event(UINesButtonMediator.Clicked, "nes_icon_clicked");
        Event(UINesPromoWindowMediator.Closed, "nes_popup_closed");
        // A price of 4.99 gives "pay" and "4.99", a price of 0 gives "free" twice. The invariant
        // culture keeps the decimal point the same in every language.
        Event<float>(NeverendingSaleProxy.AnalyticsSaleBuy, "nes_price_buy", PaymentGroup | PaymentGroupBeforeTransaction, price =>
            [("type", price > 0 ? "pay" : "free"), ("cost", price > 0 ? price.ToString(CultureInfo.InvariantCulture) : "free")]);
        // The ticket's kind comes as the notification's type. The count is what the player holds
        // of it after the claim, and the body must be an int.
        Special(NeverendingSaleProxy.AnalyticsTicketGained, heard =>
            hub.LogEventWithMainParameters("nes_coupon_gained", None, ("type", heard.type), ("count", (int)heard.body!)));
        Event<AnalyticsNesTickedUsedVO>(NeverendingSaleProxy.AnalyticsTicketUsed, "nes_coupon_used", ticket => [("type", ticket.type), .. BookAndChapter(ticket.chapterManifest)]);
    }
}
