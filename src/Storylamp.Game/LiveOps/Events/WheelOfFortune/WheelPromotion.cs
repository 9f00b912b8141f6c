/*
 * Keeps a wish to show the wheel until the lobby is quiet. Begin raises the wish if a spin is
 * available, TryShow starts a short wait, and the shop opens if no window is open when it ends.
 * End drops both wish and wait.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Opens the shop at the wheel when a spin waits, and nothing else wants the player's attention.</summary>
internal sealed class WheelPromotion(IFacade facade)
{
    /// <summary>
    /// In seconds.
    /// </summary>
    private const double Delay = 0.2;

    private bool _isPending;
    private CancellationTokenSource _waiting = new();

    /// <summary>The piggy bank is explained first.</summary>
    private bool IsTurnOfPiggyBank => facade.GetPiggyBankProxy().IsActive && !facade.GetPiggyBankProxy().IsTutorialCompleted();

    private bool IsQuiet => !facade.GetCurrentClosableWindowStackProxy().HasSomeWindow
        && facade.FindFullScreenLobbyWindowsStackMediator()?.HasAnyWindowsOpened() != true;

    public void Begin()
    {
        // Only ever raises the flag: a second Begin without a spin does not drop a wish that still
        // waits.
        _isPending |= facade.GetWheelOfFortuneProxy().IsActiveAndAnySpinAvailable();
        TryShow();
    }

    public void End()
    {
        _isPending = false;
        _waiting.Cancel();
    }

    /// <summary>Called whenever a window may have closed.</summary>
    public void TryShow()
    {
        if (!_isPending || !facade.GetCurrentGameStateProxy().IsLobby() || IsTurnOfPiggyBank)
            return;
        // Each call restarts the wait, so several windows closing in quick succession lead to one
        // check after the last.
        _waiting.Cancel();
        _waiting = new CancellationTokenSource();
        var cancel = _waiting.Token;
        facade.host.Loop.Start(() => ShowWhenQuiet(cancel));
    }

    private async Task ShowWhenQuiet(CancellationToken cancel)
    {
        await facade.host.Loop.Seconds(Delay, cancel);
        // The wish survives a busy lobby, and the next TryShow tries again.
        if (cancel.IsCancellationRequested || !IsQuiet)
            return;
        // Cleared before the last check, as the spin may have been made during the wait; one wish
        // opens the shop at most once.
        _isPending = false;
        if (!facade.GetWheelOfFortuneProxy().IsActiveAndAnySpinAvailable())
            return;
        var shop = facade.GetUIShopWindowMediator();
        shop.TryShow(IShopWindow.Regular);
        shop.SwitchCarouselToOffer(UIWheelOfFortuneShopPanelMediator.Name, instant: true);
    }
}
