/*
 * Loads the buyout popup from its template and creates the mediator that fills it and handles its
 * button.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPiggyBankBuyoutWindow")]
public sealed partial class UIPiggyBankBuyoutWindow : UIWindow
{
    public UIPiggyBankBuyoutWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIPiggyBankBuyoutWindowMediator(this, facade);
}
