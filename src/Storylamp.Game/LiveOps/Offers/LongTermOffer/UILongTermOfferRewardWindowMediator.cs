/*
 * Opens the reward popup while the long-term offer runs, and checks each second whether midnight
 * has changed what it should show. Its button collects through the proxy instead of starting a
 * payment.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Lets the player collect what the long-term offer brings today.</summary>
public sealed class UILongTermOfferRewardWindowMediator : OfferPopupMediator
{
    public const string Name = "UILongTermOfferRewardWindowMediator";

    private readonly LongTermOfferPages _pages;
    private bool _wasDue;

    public UILongTermOfferRewardWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        _pages = new LongTermOfferPages(facade);
        On(LongTermOfferProxy.ShowLongTermOfferInfo, () =>
        {
            if (Offer.IsInProgress)
                Show();
        });
        On(TickerCommand.OneSecondHasPassed, FollowMidnight);
    }

    private LongTermOfferProxy Offer => facade.GetLongTermOfferProxy();

    protected override OfferPage GetPage()
    {
        // Noted at each filling, so that FollowMidnight compares with what is on the screen.
        _wasDue = Offer.HasDailyReward;
        return _pages.GetReward();
    }

    /// <summary>
    /// The days are already paid for, so there is nothing to buy here.
    /// </summary>
    protected override PurchaseExecutor? FindPurchase() => null;

    protected override string? FindTimerText() => Offer.IsInProgress ? _pages.GetDays() : null;

    protected override void Buy()
    {
        Offer.CollectDailyReward();
        Close();
    }

    private void FollowMidnight()
    {
        // The days can run out while the window is open; then there is no page left to fill.
        if (!Offer.IsInProgress)
            CloseIfOpen();
        else if (window.IsVisible && Offer.HasDailyReward != _wasDue)
            Fill();
    }
}
