/*
 * Loads the window's markup and creates the mediator that fills its text and handles its button.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Ads;

[WindowTemplate("UIInstantAdsOffer")]
public sealed partial class UIInstantAdsOfferWindow : UIWindow
{
    public UIInstantAdsOfferWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIInstantAdsOfferMediator(this, facade);
}
