/*
 * Shows the golden pass either as an offer to buy or as something the book already has. Its
 * mediator calls SetOffered before each Show, as the window keeps its last state.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("GoldenPass/UIGoldenPassOfferPopup")]
public sealed partial class UIGoldenPassOfferPopup : UIWindow
{
    public UIGoldenPassOfferPopup() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIGoldenPassOfferPopupMediator(this, facade);

    /// <summary>Shows what can be bought, or tells that the book has it.</summary>
    public void SetOffered(bool isOffered)
    {
        Localized.SetKey(Description, isOffered ? "#gold_pass_offer" : "#gold_pass_info");
        // Just one of the two is visible: the offer, or the button that closes the window.
        Offer.IsVisible = isOffered;
        GreatButton.IsVisible = !isOffered;
    }
}
