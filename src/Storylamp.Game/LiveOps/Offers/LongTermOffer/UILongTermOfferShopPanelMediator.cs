/*
 * Runs the long-term offer's card in the shop: it shows the sales page until the offer is bought,
 * then the reward page while the days last. Purchases, collected rewards and a change of day all
 * lead to a refresh, which picks the page again.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Sells the long-term offer in the shop, and later gives each day's diamonds there.</summary>
public sealed class UILongTermOfferShopPanelMediator : OfferCardMediator
{
    public const string Name = "UILongTermOfferShopPanelMediator";

    private readonly LongTermOfferPages _pages;
    private bool _wasDue;

    public UILongTermOfferShopPanelMediator(OfferCard card, IFacade facade)
        : base(Name, card, facade)
    {
        _pages = new LongTermOfferPages(facade);
        card.InfoButton.IsVisible = true;
        // The type marks the tap for analytics; the window that fits the offer's state opens.
        card.InfoButton.Click += (_, _) => SendNotification(LongTermOfferProxy.ShowLongTermOfferInfo, null, "info_button");
        OnAny(Refresh, LongTermOfferProxy.LongTermOfferBought, LongTermOfferProxy.LongTermOfferDailyRewardCollected);
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // At midnight no notification comes, so the tick compares with what the card was last
            // filled with.
            if (IsShopOpen && Offer.HasDailyReward != _wasDue)
                Refresh();
        });
    }

    public override int priority => UIShopCarouselPriorities.LongTermOffer;

    /// <summary>The offer itself has no end; its days are told in place of a countdown.</summary>
    protected override TimeSpan timeLeft => Offer.Offer == null ? TimeSpan.Zero : TimeSpan.MaxValue;

    private LongTermOfferProxy Offer => facade.GetLongTermOfferProxy();

    protected override OfferPage? FindPage()
    {
        // Payments or chapters read since the lobby was shown may call for another offer, so this
        // comes before the state is read.
        Offer.TryActivateNewOffer();
        _wasDue = Offer.HasDailyReward;
        if (Offer.IsInProgress)
            return _pages.GetReward();
        return Offer.Offer == null ? null : _pages.GetOffer();
    }

    protected override PurchaseExecutor? FindPurchase() => Offer.GetPurchaseExecutorOrNull(OfferWindow.Shop);

    /// <summary>
    /// The time left is only a marker here, so the days are written instead.
    /// </summary>
    protected override string Write(TimeSpan left) => _pages.GetDays();

    protected override void Take()
    {
        if (Offer.IsInProgress)
            Offer.CollectDailyReward();
        else
            base.Take();
    }
}
