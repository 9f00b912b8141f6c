/*
 * Window about a bought coupon, with its layout in markup and its behaviour in the mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISaleBookPriceInfoWindow")]
public sealed partial class UISaleBookPriceInfoWindow : UIWindow
{
    public UISaleBookPriceInfoWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UISaleBookPriceInfoWindowMediator(this, facade);
}
