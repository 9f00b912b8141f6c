/*
 * Keeps the shop's subscription panel in step with the player's subscription. Registration, each
 * showing of the shop and the notifications joined in the constructor all lead to Refresh, which
 * sets up the widget, asks the premium subscription proxy whether it should be seen and passes the
 * answer to the base class.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Economy;

/// <summary>Offers the subscription under the cards of the shop.</summary>
public sealed class UISubscriptionWidgetMediator : UIShopBottomOfferMediator<UISubscriptionWidget>
{
    public const string Name = "UISubscriptionWidgetMediator";

    public UISubscriptionWidgetMediator(UISubscriptionWidget widget, IFacade facade)
        : base(widget, Name, facade)
    {
        OnAny(Refresh,
            SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired,
            UISubscriptionOfferPopupMediator.ShowSubscriptionOffer, LobbyWindowMediator.OnLobbyLoadedEvent);
    }

    public override int priority => 0;

    public override void OnRegister() => Refresh();

    public override void OnShopShown()
    {
        // Comes before the base call, so that the base class handles the showing with the current
        // visibility.
        Refresh();
        base.OnShopShown();
    }

    public override PurchaseExecutor GetPurchaseExecutorOrNull() =>
        facade.GetPremiumSubscriptionProxy().CreatePurchaseExecutor(OfferWindow.Shop);

    private void Refresh()
    {
        // Init replaces the widget's stored callback instead of adding one, so a click still sends
        // one notification after many refreshes.
        _ui.Init(facade, OfferWindow.Shop);
        _ui.IsVisible = facade.GetPremiumSubscriptionProxy().ShouldShowWidgets();
        SetAdded(_ui.IsVisible);
    }
}
