using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>One or two packs that make up for what is missing.</summary>
[WindowTemplate("UIInstantPurchaseOffer")]
public sealed partial class InstantPurchaseOfferPanel : UIWindow
{
    public InstantPurchaseOfferPanel()
    {
        InitializeComponent();
        Subscription.Perks.Columns = 2;
    }

    public IReadOnlyList<ShopCard> AllCards => [Primary, Secondary];

    public override IMediator GetMediator(IFacade facade) => new InstantPurchaseOfferPanelMediator(this, facade);

    /// <summary>Begins a showing: says what is missing, with no cards yet.</summary>
    public void Reset(ResourceType missing, string caption)
    {
        (missing == ResourceType.Keys ? OfferPalette.Lantern : OfferPalette.Midnight).Dress(this);
        Caption.SetText(caption);
        Primary.IsVisible = Secondary.IsVisible = Subscription.IsVisible = false;
    }
}
