/*
 * Builds the window from its template and supplies the mediator that fills and closes it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIDailyPassPromoWindow")]
public sealed partial class UIDailyPassPromoWindow : UIWindow
{
    public UIDailyPassPromoWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIDailyPassPromoWindowMediator(this, facade);
}
