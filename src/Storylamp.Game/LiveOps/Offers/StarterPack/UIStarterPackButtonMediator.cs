/*
 * Connects the starter pack's button to the starter pack proxy, which is asked anew each time for
 * activity, start and time left. Pressing the button opens nothing directly: it sends the
 * notification on which the promo window shows itself.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIStarterPackButtonMediator : OfferButtonMediator
{
    public const string Name = "UIStarterPackButtonMediator";

    public UIStarterPackButtonMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        promotion.windowFilterPredicate = ActivePromotionDataVO.IsLobbyOrChapter;
        On(StarterPackMediator.ShowStarterPackIcon, Show);
    }

    protected override bool isActive => Pack.IsActive;

    protected override DateTime startDate => Pack.proxyData.startDate;

    protected override TimeSpan timeLeft => Pack.GetTimeLeft();

    private StarterPackProxy Pack => facade.GetStarterPackProxy();

    protected override void Open() => SendNotification(StarterPackProxy.ShowStarterPackPromo);
}
