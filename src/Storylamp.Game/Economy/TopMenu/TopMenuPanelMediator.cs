using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Keeps the top bar's numbers true. It lives as long as the game; the splash hides it.</summary>
public sealed class TopMenuPanelMediator : Mediator, ITopMenu, IBackButton
{
    public const string Name = "TopMenuPanelMediator";
    public const string OnTopMenuPlusSignPressed = "OnTopMenuPlusSignPressed";
    public const string ShowTicketsTooltip = "ShowTicketsTooltip";

    public TopMenuPanelMediator(TopMenuPanel panel, IFacade facade)
        : base(Name, facade)
    {
        this.panel = panel;
        panel.BackButton.Click += (_, _) => SendNotification(ApplicationEvents.BackAreaPressed);
        panel.Tickets.Click += (_, _) => SendNotification(ShowTicketsTooltip, panel.Tickets);
        panel.Diamonds.Click += (_, _) => OpenShop();
    }

    public TopMenuPanel panel { get; }

    public override IReadOnlyList<string> ListNotificationInterests() =>
    [
        PlayerMonetaryDataProxy.DiamondsQuantityChanged, PlayerMonetaryDataProxy.KeysQuantityChanged,
        EventTicketProxy.EventTicketsAmountChanged, "OnSaveStateChanged",
        SplashLoadingWindowMediator.ShowSplashEvent, SplashLoadingWindowMediator.HideSplashEvent,
    ];

    public override void HandleNotification(INotification notification)
    {
        switch (notification.name)
        {
            case SplashLoadingWindowMediator.ShowSplashEvent:
                SetPanelActive(false, withTween: false);
                break;
            case SplashLoadingWindowMediator.HideSplashEvent:
                SetPanelActive(true, withTween: false);
                PutOnTop();
                break;
            default:
                CheckMonetaryData();
                break;
        }
    }

    public override void OnRegister() => CheckMonetaryData();

    public override void OnRemove() => panel.Destroy();

    /// <summary>Shows what the wallet and the ticket store hold.</summary>
    public void CheckMonetaryData()
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        panel.DiamondsQuantity.Text = $"{wallet.totalDiamonds}";
        panel.KeysQuantity.Text = $"{wallet.keys}";
        panel.ShowTickets(facade.GetNeverendingSaleProxy().GetTotalTickets());
    }

    public void SetPanelActive(bool active, bool withTween = true, Action? onCompleted = null) =>
        panel.SetPanelActive(active, withTween, onCompleted);

    public bool IsActive() => panel.TopMenu.IsVisible;

    public void SetCloseButtonActive(bool isActive) => panel.SetCloseButtonActive(isActive);

    public void SetKeysActive(bool active)
    {
        panel.Keys.IsVisible = active;
        Timer()?.SetWindowActive(active);
    }

    public void SetCurrencyActive(bool active, bool hasTickets) => panel.Diamonds.IsVisible = active;

    public void SetTicketsActive(bool active) => panel.Tickets.IsVisible = active;

    /// <summary>Draws the bar over all windows, and the countdown of the next key over the bar.</summary>
    public void PutOnTop()
    {
        panel.PutOnTop();
        Timer()?.PutOnTop();
    }

    public void OpenShop()
    {
        SendNotification(OnTopMenuPlusSignPressed);
        facade.host.Loop.Start(async () =>
        {
            var shop = await facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
                "UIShopWindow", "UIShopWindowMediator", facade.host.Canvas.uiRoot, isActive: false);
            (shop as PlaceholderWindowMediator)?.Show();
        });
    }

    private KeyRestorationTimerPanelMediator? Timer() =>
        facade.GetMediator(KeyRestorationTimerPanelMediator.Name) as KeyRestorationTimerPanelMediator;
}
