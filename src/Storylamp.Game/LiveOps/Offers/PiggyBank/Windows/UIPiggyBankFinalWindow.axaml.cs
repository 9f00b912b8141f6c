/*
 * Loads the window for a bought piggy bank from its template and creates the mediator that runs
 * it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPiggyBankFinalWindow")]
public sealed partial class UIPiggyBankFinalWindow : UIWindow
{
    public UIPiggyBankFinalWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIPiggyBankFinalWindowMediator(this, facade);
}
