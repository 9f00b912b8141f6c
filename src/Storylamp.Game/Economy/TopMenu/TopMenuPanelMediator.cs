using Storylamp.Game.Ads;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Keeps the top bar's numbers true. It lives as long as the game; the splash hides it.</summary>
public sealed class TopMenuPanelMediator : Mediator, IBackButton
{
    public const string Name = IBackButton.MediatorName;
    public const string OnTopMenuPlusSignPressed = "OnTopMenuPlusSignPressed";
    public const string ShowTicketsTooltip = TicketsTooltipPanelMediator.ShowTicketsTooltip;

    // The counter keeps still under these.
    private static readonly string[] WindowsWithoutWobble =
    [
        IShopWindow.MediatorName, InstantPurchaseOfferPanelMediator.Name, UIBigPackOfferMediator.Name,
        UIPurchaseCompletedWindowDefaultMediator.Name, UIPurchaseCompletedWindowNovelFestivalMediator.Name,
        UIPurchaseCompletedWindowNeverEndingSaleMediator.Name,
    ];

    public TopMenuPanelMediator(TopMenuPanel panel, IFacade facade)
        : base(Name, facade)
    {
        this.panel = panel;
        panel.BackButton.Click += (_, _) => SendNotification(ApplicationEvents.BackAreaPressed);
        panel.Tickets.Click += (_, _) => SendNotification(ShowTicketsTooltip, panel.Tickets);
        panel.Diamonds.Click += (_, _) => OpenShop();
        On(PlayerMonetaryDataProxy.DiamondsQuantityChanged, CheckMonetaryData);
        On(PlayerMonetaryDataProxy.KeysQuantityChanged, CheckMonetaryData);
        On(EventTicketProxy.EventTicketsAmountChanged, CheckMonetaryData);
        On(GameStateProxy.OnStateChanged, CheckMonetaryData);
        // Who leaves the lobby sees in the chapter all that there is.
        On(UnloadLobbyCommand.UnloadLobby, () => facade.GetPlayerMonetaryDataProxy().unseenDiamonds = 0);
        On(GameStateProxy.OnStateChanged, CheckDiamondsWobble);
        On(TickerCommand.OneSecondHasPassed, CheckDiamondsWobble);
        On(SplashLoadingWindowMediator.ShowSplashEvent, () => SetPanelActive(false, withTween: false));
        On(SplashLoadingWindowMediator.HideSplashEvent, () =>
        {
            SetPanelActive(true, withTween: false);
            PutOnTop();
        });
    }

    public TopMenuPanel panel { get; }

    public override void OnRegister() => CheckMonetaryData();

    public override void OnRemove() => panel.Destroy();

    /// <summary>Shows what the wallet and the ticket store hold.</summary>
    public void CheckMonetaryData()
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        panel.DiamondsQuantity.Text = $"{wallet.seenDiamonds}";
        panel.KeysQuantity.Text = $"{wallet.keys}";
        panel.ShowTickets(facade.GetNeverendingSaleProxy().GetTotalTickets());
    }

    public void SetPanelActive(bool active, bool withTween = true, Action? onCompleted = null) =>
        panel.SetPanelActive(active, withTween, onCompleted);

    /// <summary>False as soon as the bar begins to leave.</summary>
    public bool IsActive() => panel.TopMenu.IsVisible && panel.IsHitTestVisible;

    public void SetCloseButtonActive(bool isActive) => panel.SetCloseButtonActive(isActive);

    public void SetKeysActive(bool active)
    {
        panel.Keys.IsVisible = active;
        Timer()?.SetWindowActive(active);
    }

    public void SetCurrencyActive(bool active, bool hasTickets) => panel.Diamonds.IsVisible = active;

    public void SetTicketsActive(bool active) => panel.TicketsPlace.IsVisible = active;

    /// <summary>Hides the counter of a reward while a window shows one of its own, and brings it back.</summary>
    public void SetCounterActive(RewardType type, bool active)
    {
        switch (type)
        {
            case RewardType.Diamonds:
                SetCurrencyActive(active, hasTickets: false);
                break;
            case RewardType.Keys:
                SetKeysActive(active);
                break;
            case RewardType.OutfitTickets or RewardType.HaircutTickets or RewardType.ChoiceTickets:
                SetTicketsActive(active);
                break;
        }
    }

    /// <summary>Makes room for a window that shows all counters itself. The bar keeps its place meanwhile.</summary>
    public void SetClear(bool isClear)
    {
        panel.TopMenu.Opacity = isClear ? 0 : 1;
        panel.TopMenu.IsHitTestVisible = !isClear;
        Timer()?.SetClear(isClear);
    }

    /// <summary>Draws the bar over all windows, and the countdown of the next key over the bar.</summary>
    public void PutOnTop()
    {
        panel.PutOnTop();
        Timer()?.PutOnTop();
    }

    public void OpenShop()
    {
        SendNotification(OnTopMenuPlusSignPressed);
        facade.FindShop()?.TryShow(IShopWindow.Regular);
    }

    private void CheckDiamondsWobble()
    {
        if (facade.FindRewardedVideos()?.IsAvailable() == true && facade.GetAdsShowSaveDataProxy().CanWatchRightNow()
            && !facade.GetCurrentClosableWindowStackProxy().WindowStack.Any(window => WindowsWithoutWobble.Contains(window.mediatorName)))
        {
            panel.Wobble.WobbleIfEnoughTimeHasPassed();
        }
    }

    private KeyRestorationTimerPanelMediator? Timer() => facade.FindKeyRestorationTimerPanelMediator();
}
