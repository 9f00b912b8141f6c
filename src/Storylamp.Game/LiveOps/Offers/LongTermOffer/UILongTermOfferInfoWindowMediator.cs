/*
 * Opens the sales popup of the long-term offer when it is asked for, fills it from the shared
 * pages, and closes it once the offer is bought.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows the long-term offer to who may buy it.</summary>
public sealed class UILongTermOfferInfoWindowMediator : OfferPopupMediator
{
    public const string Name = "UILongTermOfferInfoWindowMediator";

    private readonly LongTermOfferPages _pages;

    public UILongTermOfferInfoWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        _pages = new LongTermOfferPages(facade);
        On(LongTermOfferProxy.ShowLongTermOfferInfo, () =>
        {
            // The reward window hears the same notification but needs a running offer, so at most
            // one of the two opens.
            if (!Offer.IsAvailableToBuy)
                return;
            // Keeps the lobby from bringing the offer by itself again in this run.
            Offer.SetInfoShown();
            Show();
        });
        On(LongTermOfferProxy.LongTermOfferBought, CloseIfOpen);
    }

    private LongTermOfferProxy Offer => facade.GetLongTermOfferProxy();

    protected override OfferPage GetPage() => _pages.GetOffer();

    protected override PurchaseExecutor? FindPurchase() => Offer.GetPurchaseExecutorOrNull(OfferWindow.LongTermOferInfo);

    protected override string? FindTimerText() => Offer.Offer == null ? null : _pages.GetDays();
}
