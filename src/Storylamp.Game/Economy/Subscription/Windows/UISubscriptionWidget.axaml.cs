using Storylamp.Game.Analytics;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>A panel that leads to the subscription's offer, in the shop and wherever else something is missing.</summary>
[WindowTemplate("Subscription/UISubscriptionShopWidget")]
public sealed partial class UISubscriptionWidget : UIWindow
{
    private Action? _onActivate;

    public UISubscriptionWidget()
    {
        InitializeComponent();
        Activate.Click += (_, _) => _onActivate?.Invoke();
    }

    public override IMediator GetMediator(IFacade facade) => new UISubscriptionWidgetMediator(this, facade);

    /// <param name="facade">The game.</param>
    /// <param name="source">The window that the panel stands in.</param>
    public void Init(IFacade facade, OfferWindow source)
    {
        Perks.UpdateValues(facade);
        _onActivate = () => facade.SendNotification(UISubscriptionOfferPopupMediator.ShowSubscriptionOffer, source);
    }
}
