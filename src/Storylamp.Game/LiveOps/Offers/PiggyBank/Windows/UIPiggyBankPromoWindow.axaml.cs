/*
 * Loads the window that introduces the piggy bank from its template and creates its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPiggyBankPromoWindow")]
public sealed partial class UIPiggyBankPromoWindow : UIWindow
{
    public UIPiggyBankPromoWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIPiggyBankPromoWindowMediator(this, facade);
}
