/*
 * Drives the lucky offer's button: it shows itself on being registered, closes when the offer is
 * deactivated, and takes its dates from the proxy.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class UILuckyOfferIconMediator : OfferButtonMediator
{
    public const string Name = "UILuckyOfferIconMediator";

    public UILuckyOfferIconMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        promotion.windowFilterPredicate = ActivePromotionDataVO.IsLobbyOrChapter;
        On(LuckyOfferProxy.OnDeactivated, () => Close());
    }

    protected override bool isActive => Offer.isActive;

    protected override DateTime startDate => Offer.proxyData.activationDate;

    protected override TimeSpan timeLeft => Offer.GetActivityTimeLeft();

    private LuckyOfferProxy Offer => facade.GetLuckyOfferProxy();

    public override void OnRegister()
    {
        base.OnRegister();
        Show();
    }

    /// <summary>
    /// A tap does nothing once the offer is off, or while no mediator of the offer's window is
    /// found.
    /// </summary>
    protected override void Open()
    {
        if (isActive)
            facade.FindUILuckyOfferWindowMediator()?.Show();
    }
}
