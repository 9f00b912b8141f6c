/*
 * Runs the wheel window from opening to claiming. Show fills in prizes, button texts and timer
 * from the wheel proxy, chooses a page and lets CheckConnection hold the pages back until the
 * server has answered. A spin gets its winning sector from the proxy first, and only then does the
 * wheel turn there and the prize appear. Claim hides the prize, ends the spin and calls Show
 * again. _isSpinning spans the time from the turn to the claim and holds off Show, the timer,
 * closing and another spin.
 */
using Avalonia.Interactivity;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Spins the wheels.</summary>
public sealed class UIWheelOfFortuneWindowMediator : UIWindowMediator
{
    public const string Name = "UIWheelOfFortuneWindowMediator";

    private const string SpinKey = "#wheel_spin_btn";
    private const string SpinBuyKey = "#wheel_spin_for_price";
    private const int FreePage = 0;
    private const int PaidPage = 1;

    private readonly PurchasedItemsAnimation _itemsAnimation;
    private bool _isSpinning;

    public UIWheelOfFortuneWindowMediator(UIWheelOfFortuneWindow window, IFacade facade)
        : base(Name, facade)
    {
        Window = window;
        _itemsAnimation = new PurchasedItemsAnimation(facade, window.Items, window.Counters, window.Sky);
        window.CloseButton.Click += (_, _) => Close();
        window.ClaimButton.Click += (_, _) => facade.host.Loop.Start(Claim);
        window.FreeWheel.SpinButton.Click += (_, _) => Spin(window.FreeWheel, Proxy.SpinTheFreeWheelOfFortune);
        window.PaidWheel.SpinButton.Click += OnPaidButton;
        window.Pages.onPanelChosen += ReportPage;
        On(WheelOfFortuneProxy.ShowWheelOfFortuneWindow, Show);
        On(TickerCommand.OneSecondHasPassed, RefreshTimer);
        On(UnloadLobbyCommand.UnloadLobby, LeaveAtOnce);
    }

    public UIWheelOfFortuneWindow Window { get; }

    /// <summary>
    /// Read from the window stack, with no flag of its own, so opening and closing must keep that
    /// stack right.
    /// </summary>
    private bool IsOpen => facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this);

    private WheelOfFortuneProxy Proxy => facade.GetWheelOfFortuneProxy();

    /// <summary>Opens the window, or shows what has changed since. A spin that is paid while one reads waits for the lobby.</summary>
    public void Show()
    {
        // A request that comes during a spin is dropped; Claim calls Show after the spin and so
        // catches up.
        if (_isSpinning || !Proxy.IsActive() || !facade.GetCurrentGameStateProxy().IsLobby())
            return;
        var (free, paid) = Proxy.GetPrizes();
        Window.FreeWheel.SetPrizes(free);
        Window.PaidWheel.SetPrizes(paid);
        Window.FreeWheel.SpinButtonText.SetText(SpinKey.ToLocalized(facade));
        Window.PaidWheel.SpinButtonText.SetText(Proxy.IsPaidSpinAvailable()
            ? SpinKey.ToLocalized(facade)
            : SpinBuyKey.ToLocalized(facade).Replace("{0}", Proxy.GetPaidSpinLocalizedPrice()));
        Window.PaidWheel.Flare.IsVisible = Proxy.IsPaidSpinAvailable();
        RefreshTimer();
        // Must be read before Open, which puts the window on the stack. A new window jumps to its
        // page, while one that is open already slides there.
        var isNew = !IsOpen;
        if (isNew)
            Open();
        ChoosePage(isNew);
        facade.host.Loop.Start(CheckConnection);
    }

    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        facade.GetTopMenuPanelMediator().SetPanelActive(true);
        Window.closableWindow!.FadeOut(false, onComplete);
        SendNotification(OnFullScreenUIWindowHidden, this);
    }

    public override void SetWindowActive(bool active) => Window.IsVisible = active;

    public override bool CanCloseNow() => !_isSpinning;

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove()
    {
        // The lobby icon goes along with the window: removing its mediator destroys it.
        facade.RemoveMediatorIfExists(UIWheelOfFortuneButtonMediator.Name);
        Window.Destroy();
    }

    private void Open()
    {
        facade.GetTopMenuPanelMediator().SetPanelActive(false, withTween: false);
        Window.PutOnTop();
        Window.closableWindow!.FadeIn(() => SendNotification(OnFullScreenUIWindowShown, this));
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
    }

    /// <summary>A spin that was bought is made first; the paid wheel is seen once the free one has been spun.</summary>
    private void ChoosePage(bool isInstant)
    {
        // A paid spin that waits leads to the paid page, and so does having no spin at all, where
        // the offer is. Only a free spin with no paid one leads to the free page.
        var isPaid = Proxy.IsPaidSpinAvailable() || !Proxy.IsFreeSpinAvailable();
        Window.Pages.MoveToPanel(isPaid ? PaidPage : FreePage, isInstant);
        // With a paid spin waiting, the player is held on the paid page until it is used. With
        // none, the paid page is open, and the free page lets the player across only if the paid
        // wheel is unlocked.
        Window.Pages.isLocked = isPaid ? Proxy.IsPaidSpinAvailable() : !Proxy.IsPaidWheelUnlocked();
        Window.Pages.NamePages();
        ReportPage(isPaid ? PaidPage : FreePage);
    }

    /// <summary>Who sees the paid wheel sees an offer, unless a spin is paid already.</summary>
    private void ReportPage(int page)
    {
        if (page == PaidPage && !Proxy.IsPaidSpinAvailable())
            this.ReportOffer(ActionType.View, Proxy.GetPurchaseExecutor());
    }

    private void RefreshTimer()
    {
        // The ticker goes on during a spin, and would change the button and the countdown under
        // the turning wheel. Show refreshes both after the claim.
        if (_isSpinning)
            return;
        var left = Proxy.GetTimeLeftToFreeSpin();
        Window.FreeWheel.SpinButton.IsEnabled = left <= TimeSpan.Zero;
        Window.TimerRibbon.IsVisible = left > TimeSpan.Zero;
        Window.Timer.Text = left.ConvertToShortTimerText();
    }

    /// <summary>Nothing is spun without the server: what is won must reach it.</summary>
    private async Task CheckConnection()
    {
        // No wheel can be clicked or swiped until the server has answered. On failure the pages
        // stay that way, and the message's button closes the window; the next Show tries again.
        Window.Pages.IsHitTestVisible = false;
        try
        {
            await facade.GetConfigServerDataProxy().UpdateConfigData();
            Window.Pages.IsHitTestVisible = true;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Ovrix.LogWarning($"The wheel needs the server: {exception.Message}");
            // The player may have closed the window while the request ran, and then needs no
            // message about it.
            if (!IsOpen)
                return;
            facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(
                "#server_connection_issues_message", "#button_ok", _ => Close(), headerKey: "#warning");
        }
    }

    private void OnPaidButton(object? sender, RoutedEventArgs e)
    {
        // One button serves for both: it buys when no paid spin waits, and spins when one does.
        // After a purchase, Show runs again and replaces the price with the spin text.
        if (Proxy.IsPaidSpinAvailable())
            Spin(Window.PaidWheel, Proxy.SpinThePaidWheelOfFortune);
        else
            Proxy.BuySpin();
    }

    private void Spin(UIWheel wheel, Func<int> spin)
    {
        if (_isSpinning)
            return;
        // Read before the spin is made, so that the sector is looked up in the prizes as they
        // stood then, even if the spin changes them.
        var (free, paid) = Proxy.GetPrizes();
        var sector = spin();
        // A negative sector gives no prize to turn to, so the window is only brought up to date.
        if (sector < 0)
            Show();
        else
            facade.host.Loop.Start(() => ShowSpin(wheel, sector, (wheel == Window.FreeWheel ? free : paid)[sector]));
    }

    private async Task ShowSpin(UIWheel wheel, int sector, PurchaseItemVO prize)
    {
        _isSpinning = true;
        Window.Main.IsHitTestVisible = wheel.Flare.IsVisible = false;
        // Prepared before the turn, because Claim later takes its flight to the counters from this
        // same sequence.
        _itemsAnimation.ResetSequence([prize], isFail: false);
        await wheel.TurnTo(sector);
        // The lobby may have been unloaded during the turn. LeaveAtOnce has then ended the spin,
        // and no prize may be presented any more. Otherwise _isSpinning stays true past the end of
        // this method, until the prize is claimed.
        if (!_isSpinning)
            return;
        facade.GetSoundEffectsMediator().Play("reward");
        await Window.ShowPrize();
    }

    private async Task Claim()
    {
        facade.GetSoundEffectsMediator().Play("coins");
        await Window.HidePrize(_itemsAnimation.SuccessAnimation());
        // Must come before Show, which returns at once while _isSpinning is set.
        EndSpin();
        Show();
    }

    private void EndSpin()
    {
        _itemsAnimation.SetTopMenuPanelMediatorVisibility(true);
        _isSpinning = false;
        Window.Main.IsHitTestVisible = true;
    }

    /// <summary>The lobby goes; what was won is in the wallet already.</summary>
    private void LeaveAtOnce()
    {
        if (!IsOpen)
            return;
        // Clears the flag that ShowSpin looks at after the turn, and lets the window take clicks
        // again for its next opening.
        if (_isSpinning)
            EndSpin();
        Window.Presentation.IsVisible = false;
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        Window.closableWindow!.FadeOut(true, null);
    }
}
