/*
 * Loads the piggy bank's information window from its template and creates the mediator that fills
 * it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPiggyBankInfoWindow")]
public sealed partial class UIPiggyBankInfoWindow : UIWindow
{
    public UIPiggyBankInfoWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIPiggyBankInfoWindowMediator(this, facade);
}
