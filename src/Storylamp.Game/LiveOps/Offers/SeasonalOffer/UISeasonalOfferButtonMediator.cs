/*
 * Ties the button of either season to SeasonalOfferProxy: it shows on a refresh, closes on
 * deactivation, and opens the window by way of the proxy's ShowOffer notification.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class UISeasonalOfferButtonMediator : OfferButtonMediator
{
    public const string Name = "UISeasonalOfferButtonMediator";

    public UISeasonalOfferButtonMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        On(SeasonalOfferProxy.OnRefreshedNotification, Show);
        On(SeasonalOfferProxy.OnDeactivatedNotification, () => Close());
    }

    protected override bool isActive => Offer.IsActive();

    /// <summary>
    /// The start and the time left come from the proxy's record, not from a copy kept here.
    /// </summary>
    protected override DateTime startDate => Offer.proxyData.activationDate;

    protected override TimeSpan timeLeft => Offer.GetTimeLeft();

    private SeasonalOfferProxy Offer => facade.GetSeasonalOfferProxy();

    protected override void Open() => Offer.ShowOffer();
}
