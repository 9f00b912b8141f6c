/*
 * Runs the popup that sells the subscription. A ShowSubscriptionOffer notification brings the
 * place it came from, fills the window, opens it and records that the offer was viewed. The
 * purchase button passes that same place on, and an activated subscription closes the popup.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Offers the subscription.</summary>
public sealed class UISubscriptionOfferPopupMediator : ClosableWindowMediator<UISubscriptionOfferPopup>
{
    public const string Name = "UISubscriptionOfferPopupMediator";

    /// <summary>Sent with the <see cref="OfferWindow"/> that led here.</summary>
    public const string ShowSubscriptionOffer = "ShowSubscriptionOffer";

    /// <summary>
    /// Read at the click and not when the handler is attached, so a purchase is credited to
    /// whatever opened the popup last.
    /// </summary>
    private OfferWindow _source;

    public UISubscriptionOfferPopupMediator(UISubscriptionOfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        window.ActivateMonthly.Click += (_, _) => facade.GetPremiumSubscriptionProxy().BuySubscription(_source);
        On<OfferWindow>(ShowSubscriptionOffer, Show);
        On(SubscriptionsMediator.OnSubscriptionActivated, CloseIfOpen);
    }

    public override void OnRemove()
    {
        base.OnRemove();
        facade.RemoveMediatorIfExists(UISubscriptionWidgetMediator.Name);
    }

    private void Show(OfferWindow source)
    {
        _source = source;
        window.Perks.UpdateValues(facade);
        SubscriptionTexts.ShowMonthlyPrice(window.Price, window.ActivateMonthly, facade);
        // The window is reused, so it is scrolled back to the top for each showing.
        window.Scroll.Offset = default;
        SubscriptionTexts.ReportView(facade, source);
        Show();
        facade.GetPremiumSubscriptionProxy().SetOfferViewed();
    }

    /// <summary>
    /// A subscription can also be activated from the settings or another device, while this popup
    /// is not in the stack and there is nothing to close.
    /// </summary>
    private void CloseIfOpen()
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }
}
