/*
 * Runs as the wheel's step after the lobby appears: activate the wheel, load its windows, then
 * queue an offer that opens the shop at the wheel's panel. Whether a spin is due is decided by the
 * proxy, which also remembers the day of the last offer.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Brings the wheel into the lobby, and lets it offer a spin, once a day. After that, its icon tells of it.</summary>
public sealed class WheelInLobby(IFacade facade)
{
    private static readonly (string Template, string Mediator)[] Windows =
    [
        ("WheelOfFortune/UIWheelOfFortuneButton", UIWheelOfFortuneButtonMediator.Name),
        ("UIPurchaseCompletedWindowWheelOfFortune", UIPurchaseCompletedWindowWheelOfFortuneMediator.Name),
        ("WheelOfFortune/UIWheelOfFortuneWindow", UIWheelOfFortuneWindowMediator.Name),
        ("WheelOfFortune/UIWheelOfFortuneWidget", UIWheelOfFortuneShopPanelMediator.Name),
    ];

    private WheelOfFortuneProxy Wheel => facade.GetWheelOfFortuneProxy();

    /// <summary>The piggy bank is explained first.</summary>
    private bool IsTurnOfPiggyBank => facade.GetPiggyBankProxy().IsActive && !facade.GetPiggyBankProxy().IsTutorialCompleted();

    public async Task Run()
    {
        if (!Wheel.TryActivate())
            return;
        await LoadWindows();
        // The windows are loaded by now, as the offer needs the shop panel. Only a paid spin makes
        // the turn owed; a free one does not.
        facade.GetAfterShowingStepsProxy().ShowInTurn(OfferSpin, isOwed: Wheel.IsPaidSpinAvailable());
    }

    public async Task LoadWindows()
    {
        foreach (var (template, mediator) in Windows)
            await facade.LoadWindow(template, mediator);
    }

    internal static void OpenShopAtWheel(IFacade facade)
    {
        var shop = facade.GetUIShopWindowMediator();
        shop.TryShow(IShopWindow.Regular);
        shop.SwitchCarouselToOffer(UIWheelOfFortuneShopPanelMediator.Name, instant: true);
    }

    private void OfferSpin()
    {
        // Asked when the turn comes. If the piggy bank goes first, the day is not marked, so a
        // later run can still offer.
        if (!Wheel.IsOfferDue() || IsTurnOfPiggyBank)
            return;
        // Saved before the shop opens, so a second run on the same day finds nothing due.
        Wheel.SetOffered();
        OpenShopAtWheel(facade);
    }
}
