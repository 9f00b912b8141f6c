/*
 * Shows the lobby button while a conversion pack runs, and opens the pack's window when pressed.
 * The proxy's icon notification brings it up, and a pack's end, the promotion's end or leaving the
 * lobby closes it.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIConversionPromoButtonMediator : OfferButtonMediator
{
    public const string Name = "UIConversionPromoButtonMediator";

    public UIConversionPromoButtonMediator(OfferButton button, IFacade facade)
        : base(Name, button, facade)
    {
        On(ConversionPromoProxy.ShowConversionPromoIcon, () =>
        {
            // Read anew at each showing, as the pack may have changed since the last one.
            button.SetBadge(Promo.GetCurrentPack()?.GetBonusText());
            Show();
        });
        OnAny(() => Close(),
            UnloadLobbyCommand.UnloadLobby, ConversionPromoProxy.OnConversionPackTimedOut, ConversionPromoProxy.OnConversionPromoFinished);
    }

    protected override bool isActive => Promo.IsActive;

    /// <summary>
    /// Counted back from the end: 24 hours ending at noon began at noon the day before.
    /// </summary>
    protected override DateTime startDate => Promo.proxyData.currentPackEndTime.PlusHours(-(int)(Promo.GetCurrentPack()?.durationHrs ?? 0));

    protected override TimeSpan timeLeft => Promo.GetTimeLeft();

    private ConversionPromoProxy Promo => facade.GetConversionPromoProxy();

    protected override void Open() => SendNotification(ConversionPromoProxy.ShowConversionPromoPack);

    protected override string Write(TimeSpan left) => PassTimerText.Format(left);
}
