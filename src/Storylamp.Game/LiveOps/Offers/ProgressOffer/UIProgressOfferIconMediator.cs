/*
 * Drives the icon from the state of ProgressOfferProxy, which is looked up anew at each use.
 * Before the purchase the badge is left to the base class's countdown; afterwards RefreshBadge
 * writes a count there whenever the proxy tells of a purchase or of a checkpoint unblocked or
 * collected.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Counts down until the offer is bought; from then on it says how many rewards wait.</summary>
public sealed class UIProgressOfferIconMediator : OfferButtonMediator
{
    public const string Name = "UIProgressOfferIconMediator";

    public UIProgressOfferIconMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        promotion.windowFilterPredicate = ActivePromotionDataVO.IsLobbyOrChapter;
        OnAny(RefreshBadge, ProgressOfferProxy.OnBought, ProgressOfferProxy.OnCheckpointUnblocked, ProgressOfferProxy.OnCheckpointCollected);
        On(ProgressOfferProxy.OnDeactivated, () => Close());
        // A bought icon outlives the lobby, since its rewards are still to be collected; an
        // unbought one closes, and its mediator goes only once that is done.
        On(UnloadLobbyCommand.UnloadLobby, () =>
        {
            if (!Offer.isBought)
                Close(() => facade.RemoveMediatorIfExists(Name));
        });
    }

    protected override bool isActive => Offer.isActive;

    protected override DateTime startDate => Offer.proxyData.activationDate;

    protected override TimeSpan timeLeft => Offer.isBought ? TimeSpan.Zero : Offer.GetActivityTimeLeft();

    private ProgressOfferProxy Offer => facade.GetProgressOfferProxy();

    public override void OnRegister()
    {
        base.OnRegister();
        Show();
        RefreshBadge();
    }

    protected override void Open() => Offer.ShowWindow();

    protected override string Write(TimeSpan left) => left.ConvertToLocalizedTimerText(facade, maxCounters: 1);

    private void RefreshBadge()
    {
        if (!Offer.isBought)
            return;
        // With 2 waiting the badge reads "2"; with 0 it is hidden.
        var waiting = Offer.GetUnblockedCheckpointsNum();
        button.Timer.IsVisible = waiting > 0;
        button.TimerText.Text = $"{waiting}";
    }
}
