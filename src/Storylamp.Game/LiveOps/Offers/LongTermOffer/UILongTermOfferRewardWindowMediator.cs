using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Lets the player collect what the long-term offer brings today.</summary>
public sealed class UILongTermOfferRewardWindowMediator : OfferPopupMediator
{
    public const string Name = "UILongTermOfferRewardWindowMediator";

    private readonly LongTermOfferPages _pages;

    public UILongTermOfferRewardWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        _pages = new LongTermOfferPages(facade);
        On(LongTermOfferProxy.ShowLongTermOfferInfo, () =>
        {
            if (Offer.IsInProgress)
                Show();
        });
    }

    private LongTermOfferProxy Offer => facade.GetLongTermOfferProxy();

    protected override OfferPage GetPage() => _pages.GetReward();

    protected override PurchaseExecutor? FindPurchase() => null;

    protected override string? FindTimerText() => Offer.IsInProgress ? _pages.GetDays() : null;

    protected override void Buy()
    {
        Offer.CollectDailyReward();
        Close();
    }
}
