/*
 * Shows the current conversion pack in its own window when the proxy or the lobby button asks for
 * it, and reports each showing with the pack's product. The window goes away when the pack's time
 * is up, the promotion ends or the lobby is unloaded.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIConversionPromoWindowMediator : OfferPopupMediator
{
    public const string Name = "UIConversionPromoWindowMediator";

    /// <summary>Sent with the pack's product.</summary>
    public const string ConversionPromoWindowShown = "ConversionPromoWindowShown";

    public UIConversionPromoWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(ConversionPromoProxy.ShowConversionPromoPack, () =>
        {
            // The proxy queues its request to be shown in turn, so the promotion may have ended by
            // the time it arrives.
            if (Promo.GetCurrentPack() is not { } pack)
                return;
            Show();
            SendNotification(ConversionPromoWindowShown, pack.sku);
        });
        OnAny(CloseIfOpen, UnloadLobbyCommand.UnloadLobby, ConversionPromoProxy.OnConversionPackTimedOut);
        On(ConversionPromoProxy.OnConversionPromoFinished, Leave);
    }

    protected override TimeSpan? timeLeft => Promo.GetTimeLeft();

    protected override string timerKey => "#starter_pack_promo_ends_in";

    private ConversionPromoProxy Promo => facade.GetConversionPromoProxy();

    /// <summary>
    /// Needs a current pack, which the handler above makes sure of before it calls Show.
    /// </summary>
    protected override OfferPage GetPage() => ConversionPackPage.Of(Promo.GetCurrentPack()!, PriceOf);

    protected override PurchaseExecutor? FindPurchase() => Promo.GetPurchaseExecutorOrNull(OfferWindow.ConversionPromo);
}
