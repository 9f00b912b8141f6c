/*
 * Pairs the popup's window template with the mediator that GetMediator builds for each call.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

[WindowTemplate("UIAdsTrackingPopup")]
public sealed partial class UIAdsTrackingPopup : UIWindow
{
    public UIAdsTrackingPopup() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIAdsTrackingPopupMediator(this, facade);
}
