/*
 * Shows one large diamond pack and follows a refusal with the instant offer. ShowFor keeps the
 * shortage and opens the window, and the kept shortage decides what happens at the end. Close
 * passes it on to ShowInstantOfferCommand, whereas a purchase or a settled shortage goes through
 * CloseAsServed to Abandon, which drops it so that no second offer follows.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Offers the largest pack to who spends much. Who doesn't take it is offered what is missing just now.</summary>
public sealed class UIBigPackOfferMediator : OfferPopupMediator
{
    public const string Name = "UIBigPackOfferMediator";
    public const string BigPackOfferOpenedEvent = "BigPackOfferOpenedEvent";

    private const string Product = StoreProducts.ApplicationId + ".1500_diamonds";

    private NotEnoughResourceVO? _shortage;

    public UIBigPackOfferMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(QeltController.PurchaseSuccess, CloseAsServed);
        On(PlayerMonetaryDataProxy.DiamondsQuantityChanged, OnWalletChanged);
    }

    public void ShowFor(NotEnoughResourceVO shortage)
    {
        _shortage = shortage;
        shortage.IsSettled(facade.GetPlayerMonetaryDataProxy());
        Show();
        SendNotification(BigPackOfferOpenedEvent, shortage.source);
    }

    public override void Close(Action? onComplete = null)
    {
        // Taken out of the field before closing, so a second Close finds none and does not repeat
        // the offer. The offer is sent from the callback, after the caller's own.
        var shortage = _shortage;
        _shortage = null;
        base.Close(() =>
        {
            onComplete?.Invoke();
            if (shortage != null)
                SendNotification(ShowInstantOfferCommand.Name, shortage);
        });
    }

    public override void Abandon()
    {
        // Cleared before the base call, so that nothing is left for Close to pass on.
        _shortage = null;
        base.Abandon();
    }

    private void OnWalletChanged()
    {
        if (_shortage?.IsSettled(facade.GetPlayerMonetaryDataProxy()) == true)
            CloseAsServed();
    }

    private void CloseAsServed()
    {
        // Purchases and wallet changes are heard while the window is hidden too.
        if (window.IsVisible)
            Abandon();
    }

    protected override OfferPage GetPage() => new("#big_pack_title", "#big_pack_text", FindPurchase()!.GetItems(), PriceOf(Product))
    {
        Badge = facade.GetPiggyBankProxy().PiggyBankPurchaseAvailable(Product) ? "#shop_bonus".ToLocalized(facade) : null,
    };

    /// <summary>
    /// Marks the pack as sold by this window, and gives null if the shop does not know the product.
    /// </summary>
    protected override PurchaseExecutor? FindPurchase()
    {
        var pack = facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(Product, canUseMultiplier: false);
        if (pack == null)
            return null;
        pack.qeltRecommendationsOfferWindow = OfferWindow.BigPackOffer;
        pack.qeltRecommendationsOfferType = OfferType.Offer;
        pack.source = "big_pack_offer_popup";
        return pack;
    }
}
