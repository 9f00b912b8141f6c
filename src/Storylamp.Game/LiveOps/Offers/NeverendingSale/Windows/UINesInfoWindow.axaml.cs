/*
 * Window that explains the sale; UINesInfoWindowMediator opens it and keeps its timer text
 * current.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UINesInfoWindow")]
public sealed partial class UINesInfoWindow : UIWindow
{
    public UINesInfoWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UINesInfoWindowMediator(this, facade);
}
