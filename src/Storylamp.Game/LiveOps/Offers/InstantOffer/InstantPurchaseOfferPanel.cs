using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>One or two packs that make up for what is missing, and the subscription.</summary>
[WindowTemplate("UIInstantPurchaseOffer")]
public sealed class InstantPurchaseOfferPanel : PacksPopup
{
    public InstantPurchaseOfferPanel()
        : base("instant_offer") => Beside.Content = Subscription;

    public UISubscriptionWidget Subscription { get; } = new();

    public override IMediator GetMediator(IFacade facade) => new InstantPurchaseOfferPanelMediator(this, facade);

    public void ShowSubscription(bool isShown) => Beside.IsVisible = isShown;
}
