/*
 * Ties the offer popup's markup to its mediator, which handles the button and fills in the
 * contents.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("Subscription/UISubscriptionOfferPopup")]
public sealed partial class UISubscriptionOfferPopup : UIWindow
{
    public UISubscriptionOfferPopup() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UISubscriptionOfferPopupMediator(this, facade);
}
