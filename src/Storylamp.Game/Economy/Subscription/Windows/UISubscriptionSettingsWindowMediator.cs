/*
 * Drives the subscription page of the settings. ShowSubscriptionsSettings puts it on the window
 * stack, fills it and slides it in; Close takes it off again. While it is in the stack, activation
 * and expiry refresh all contents, and a tick each second renews the days left while the window is
 * visible. Membership in the stack is what counts as open here.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The subscription's page in the settings: buys it, or tells how long it runs.</summary>
public sealed class UISubscriptionSettingsWindowMediator : UIWindowMediator
{
    public const string Name = "UISubscriptionSettingsWindowMediator";
    public const string ShowSubscriptionsSettings = "ShowSubscriptionsSettings";

    private readonly UISubscriptionSettingsWindow _window;

    public UISubscriptionSettingsWindowMediator(UISubscriptionSettingsWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.BuyButton.Click += (_, _) => Subscription.BuySubscription(OfferWindow.Settings);
        window.RestoreButton.Click += (_, _) => SendNotification(RestorePurchasesCommand.Name, true);
        window.AwesomeCloseButton.Click += (_, _) => Close();
        window.ManageButton.Click += (_, _) => facade.GetQeltControllerMediator().OpenSubscriptionsManager();
        window.PrivacyButton.Click += (_, _) => facade.host.Pages.OpenOwn("privacy");
        On(ShowSubscriptionsSettings, Show);
        OnAny(UpdateIfOpen, SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired);
        On(TickerCommand.OneSecondHasPassed, UpdateDays);
    }

    private PremiumSubscriptionProxy Subscription => facade.GetPremiumSubscriptionProxy();

    private CurrentClosableWindowStackProxy Stack => facade.GetCurrentClosableWindowStackProxy();

    /// <summary>
    /// Valid only once the window has been placed in its closable frame; before that the value is
    /// null and using it fails.
    /// </summary>
    private CommonClosableWindow Frame => (CommonClosableWindow)_window.closableWindow!;

    public override void Close(Action? onComplete = null)
    {
        // Leaving the stack comes before the slide, so that activation or expiry during the
        // animation no longer refreshes the page.
        Stack.RemoveWindowFromStack(this);
        Frame.SlideOut(onComplete, new Avalonia.Vector(1, 0), withAnimation: true);
        facade.GetTopMenuPanelMediator().PutOnTop();
    }

    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    public override void OnRemove() => _window.Destroy();

    private void Show()
    {
        // A second request while the page is open is ignored; otherwise it would enter the stack
        // twice and slide in again.
        if (Stack.ContainsWindow(this))
            return;
        Stack.AddWindowToStack(this);
        // Filled before it slides in, so that the player does not see old prices or days.
        UpdateContents();
        _window.PutOnTop();
        Frame.SlideIn();
        facade.GetTopMenuPanelMediator().PutOnTop();
    }

    private void UpdateIfOpen()
    {
        if (Stack.ContainsWindow(this))
            UpdateContents();
    }

    private void UpdateContents()
    {
        // Reports a view only while no subscription is active, so one that expires with the page
        // open counts as a new offer.
        SubscriptionTexts.ReportView(facade, OfferWindow.Settings);
        SubscriptionTexts.ShowMonthlyPrice(_window.Price, _window.BuyButton, facade);
        _window.Perks.UpdateValues(facade);
        ShowDays();
        var player = facade.GetPlayerPlaythroughProgressProxy();
        // The first viewing alone is marked and synchronized; later calls, including the
        // refreshes, end here and cause no further request.
        if (player.IsPromoWindowViewed(Name))
            return;
        player.SetPromoWindowViewed(Name);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>
    /// Goes by visibility and not by the stack, so a page hidden through SetWindowActive is skipped
    /// until it is shown again.
    /// </summary>
    private void UpdateDays()
    {
        if (_window.IsVisible)
            ShowDays();
    }

    /// <summary>
    /// Also switches the panels, so the page follows the subscription's state within about a second
    /// even when no notification arrives.
    /// </summary>
    private void ShowDays()
    {
        _window.SetSubscriptionActive(Subscription.HasActiveSubscription());
        _window.DaysLeft.SetText(Subscription.GetDaysLeftLocalized());
    }
}
