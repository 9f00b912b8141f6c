/*
 * Ties a button to the quick video offer: the start notification paints the prize and shows the
 * button, and the finish or the award hides it.
 */
namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the button of the quick video offer as long as that stands.</summary>
public sealed class UIQuickTimeEventButtonMediator : QuickPrizeButtonMediator
{
    public const string Name = "UIQuickTimeEventButtonMediator";

    public UIQuickTimeEventButtonMediator(UIQuickTimeEventButton button, IFacade facade)
        : base(Name, button, facade)
    {
        On(QuickTimeAdsEventProxy.OnQuickTimeAdsEventStarted, () =>
        {
            button.ShowPrize(Offer.GetRewardType());
            Show();
        });
        OnAny(() => Hide(), QuickTimeAdsEventProxy.OnQuickTimeAdsEventFinished, QuickTimeAdsEventProxy.OnQuickTimeAdsEventRewardAwarded);
    }

    protected override double timeLeft => Offer.GetNormalizedTimeLeft();

    /// <summary>
    /// Looked up at each use, so the time left and the prize come from the proxy registered at that
    /// moment.
    /// </summary>
    private QuickTimeAdsEventProxy Offer => facade.GetQuickTimeAdsEventProxy();

    protected override void Take() => Offer.WatchAds();
}
