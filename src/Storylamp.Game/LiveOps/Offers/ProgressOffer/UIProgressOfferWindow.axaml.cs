/*
 * Loads the offer window's markup, then dresses the controls that this created, and supplies the
 * mediator that fills them.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIProgressOfferWindow")]
public sealed partial class UIProgressOfferWindow : UIWindow
{
    public UIProgressOfferWindow()
    {
        InitializeComponent();
        OfferPalette.Midnight.Dress(this);
    }

    public override IMediator GetMediator(IFacade facade) => new UIProgressOfferWindowMediator(this, facade);
}
