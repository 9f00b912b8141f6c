/*
 * Runs the shop's life from TryShow through Open to Close or HideAtOnce, and turns a tapped card
 * into a payment. The window does the drawing and sliding, ShopCards works out what the cards
 * sell, and three ShopOfferLists order the panels of the carousel, gift and bottom areas. _isShown
 * tells whether the shop counts as open, while the lock in Locks covers the time of a slide. Open
 * and Leave are a pair: the proxy, the announcements and the flag that one sets, the other takes
 * back.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Opens and closes the shop, and sells what is tapped. Offers join it as <see cref="IUIShopOfferMediator"/>s.</summary>
public sealed class UIShopWindowMediator : UIWindowMediator, IShopWindow
{
    public const string Name = IShopWindow.MediatorName;
    public const string AnalyticsStoreOpened = "AnalyticsStoreOpened";

    private readonly UIShopWindow _window;
    private readonly ShopCards _cards;
    private readonly ShopOfferList _carouselOffers;
    private readonly ShopOfferList _giftOffers;
    private readonly ShopOfferList _bottomOffers;
    /// <summary>
    /// True from the start of the slide in until Leave, so it is already false while the window
    /// slides out.
    /// </summary>
    private bool _isShown;

    public UIShopWindowMediator(UIShopWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        _cards = new ShopCards(facade, window.Cards);
        // The list picks the place and the window shows the panel there, which keeps the list's
        // indexes and the carousel's places in step.
        _carouselOffers = new ShopOfferList(window.PutIntoCarousel, window.TakeFromCarousel);
        _giftOffers = new ShopOfferList((panel, place) => window.Put(window.Gifts, panel, place), panel => window.Take(window.Gifts, panel));
        _bottomOffers = new ShopOfferList(
            (panel, place) => window.Put(window.BottomOffers, panel, place), panel => window.Take(window.BottomOffers, panel));
        foreach (var card in window.Cards)
            card.Pressed += ShopItemPressed;
        On(PiggyBankProxy.DiamondsAdded, OnProductsChanged);
        On(PiggyBankProxy.Purchased, OnProductsChanged);
        On(QeltController.PurchaseSuccess, OnProductsChanged);
        On(ConversionPromoProxy.OnConversionPackTimedOut, OnProductsChanged);
        On(UnloadStoryCommand.UnloadStory, HideAtOnce);
    }

    /// <summary>Where the shop was opened from last.</summary>
    public string storeOpenedSource => _cards.Source;

    /// <summary>Set by whoever has raised the top bar for the shop, so that it goes with it.</summary>
    public bool shouldCloseTopMenuOnClose { get; set; }

    private WindowSynchronizerMediator Locks => facade.GetWindowSynchronizerMediator();

    public bool TryShow(string storeOpenedSource)
    {
        // A shop in the middle of a slide is locked, so it cannot be opened again until that slide
        // has ended.
        if (Locks.IsLockedUIWindowMediator(this) || facade.GetCurrentGameStateProxy().CheckState(CurrentGameStateProxy.Loading))
            return false;
        // Set before Open, which reports views stamped with this source. A shop that is already
        // open takes the new source too, for later purchases.
        _cards.Source = storeOpenedSource;
        if (!_isShown)
            Open();
        return true;
    }

    public override void Close(Action? onComplete = null)
    {
        // A call that stops here does not run onComplete.
        if (!_isShown || Locks.IsLockedUIWindowMediator(this))
            return;
        Locks.AddAndLock(this);
        // Leave comes before the slide, so the shop counts as closed at once and only the lock
        // lasts until the animation ends.
        Leave();
        _window.SlideOut(() =>
        {
            Locks.UnLockUIWindowMediator(this);
            onComplete?.Invoke();
        });
        // A story that stands at a fade or pan to a background is asked to go on. This has to
        // follow Leave, which removes the proxy the story waits for.
        if (facade.GetCurrentGameStateProxy().IsChapter()
            && facade.GetInkStoryStateProxy().state.currentStateData is FadeToBgCmdDataVO or PanToBgCmdDataVO)
        {
            SendNotification(ValidateAndContinueStoryCommand.TryToContinueStory, false);
        }
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        CloseTopMenu();
    }

    /// <summary>Also while the shop still slides in: left open, it would keep the next chapter from going on.</summary>
    public override void Abandon() => HideAtOnce();

    /// <summary>
    /// Changes visibility alone; the shop still counts as open and the story still waits.
    /// </summary>
    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    public override void OnRegister()
    {
        facade.RegisterMediator(new DailyRewardShopPanelMediator(facade));
        facade.RegisterMediator(new UIShopDailyRewardMediator(facade));
        facade.RegisterMediator(new UIShopAdsOfferMediator(facade));
        facade.RegisterMediator(new UIShopOfferwallMediator(facade));
    }

    public override void OnRemove()
    {
        // Mediators built on UIShopOfferMediator take their panels out of this window when they
        // are removed, so they go before it is destroyed. A mediator registered in OnRegister
        // needs its line here.
        facade.RemoveMediator(DailyRewardShopPanelMediator.Name);
        facade.RemoveMediator(UIShopDailyRewardMediator.Name);
        facade.RemoveMediator(UIShopAdsOfferMediator.Name);
        facade.RemoveMediator(UIShopOfferwallMediator.Name);
        _window.Destroy();
    }

    public bool ContainsProduct(string productId) => _cards.Find(productId) != null;

    public void FocusProduct(string productId)
    {
        if (_cards.Find(productId) is not { } card)
        {
            Ovrix.LogWarning($"Product {productId} does not exists in shop");
            return;
        }
        // Selecting and scrolling wait for the next frame, so that an Open in the same frame does
        // not undo them with its own Select(null) and ScrollToHome.
        facade.host.Loop.Start(async () =>
        {
            await facade.host.Loop.NextFrame();
            _cards.Select(card);
            _window.Scroll.SnapVerticallyOnItem(card);
        });
    }

    /// <summary>Marks a purchase as one that is made in the shop.</summary>
    public void SetPurchaseExecutorPlace(PurchaseExecutor executor) => _cards.SetPurchaseExecutorPlace(executor);

    /// <summary>Turns the carousel to the offer of that mediator, if it is there. It stays there.</summary>
    public void SwitchCarouselToOffer(string mediatorName, bool instant)
    {
        // PlaceOf gives -1 for an offer that is not in the carousel, and then nothing moves.
        if (_carouselOffers.PlaceOf(mediatorName) is >= 0 and var place)
            _window.KeepCarouselAt(place, instant);
    }

    internal void AddCarouselOffer(IUIShopOfferMediator offer) => _carouselOffers.Add(offer);

    internal void RemoveCarouselOffer(IUIShopOfferMediator offer) => _carouselOffers.Remove(offer);

    internal void AddGiftOffer(IUIShopOfferMediator offer) => _giftOffers.Add(offer);

    internal void RemoveGiftOffer(IUIShopOfferMediator offer) => _giftOffers.Remove(offer);

    internal void AddBottomOffer(IUIShopOfferMediator offer) => _bottomOffers.Add(offer);

    internal void RemoveBottomOffer(IUIShopOfferMediator offer) => _bottomOffers.Remove(offer);

    private void Open()
    {
        // Set first, so that products changing during the steps below already refresh the cards.
        _isShown = true;
        Locks.AddAndLock(this);
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        facade.RegisterProxy(new ShopOpenedMetaProxy(facade));
        facade.Announce(IShopWindow.StoreOpened);
        // The top bar is raised after the window, so that it ends up above the shop.
        _window.PutOnTop();
        facade.GetTopMenuPanelMediator().PutOnTop();
        _cards.Select(null);
        _window.Scroll.ScrollToHome();
        _window.SlideIn(() =>
        {
            SendNotification(AnalyticsStoreOpened);
            SendNotification(OnFullScreenUIWindowShown, this);
            Locks.UnLockUIWindowMediator(this);
        });
        // The cards are refreshed while the slide runs, since changes were ignored while the shop
        // was closed.
        _cards.UpdateProducts();
        // False forgets earlier reports, so an opening reports the views anew even if nothing has
        // changed.
        _cards.ReportViews(onlyChanged: false);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
        // Each list tells a copy of its offers, so an offer may take itself out of the shop during
        // the call.
        _carouselOffers.OnShopShown(facade.host);
        _giftOffers.OnShopShown(facade.host);
        _bottomOffers.OnShopShown(facade.host);
    }

    private void Leave()
    {
        _isShown = false;
        facade.RemoveProxy(ShopOpenedMetaProxy.Name);
        facade.Announce(IShopWindow.StoreClosed);
        SendNotification(OnFullScreenUIWindowHidden, this);
    }

    private void CloseTopMenu()
    {
        if (!shouldCloseTopMenuOnClose)
            return;
        // Cleared after one use, so a later opening that did not raise the bar leaves it alone on
        // closing.
        shouldCloseTopMenuOnClose = false;
        facade.GetTopMenuPanelMediator().SetPanelActive(false);
    }

    private void ShopItemPressed(ShopCard card)
    {
        // The executor is looked up at the tap, not kept from the last refresh; without one the
        // tap does nothing.
        if (_cards.GetExecutorForSkuOrNull(card.bundleId) is { } executor)
            SendNotification(InitializePaymentCommand.Name, executor);
    }

    private void OnProductsChanged()
    {
        if (!_isShown)
            return;
        _cards.UpdateProducts();
        _cards.ReportViews(onlyChanged: true);
    }

    /// <summary>With the chapter everything stops that moves, the shop's slide too.</summary>
    private void HideAtOnce()
    {
        // The steps below run even when this is false, because a shop that is sliding out has
        // already left but still holds its lock and is still visible.
        if (_isShown)
            Leave();
        // The slide's callback may not come any more, and without this the shop would stay locked
        // and refuse to open.
        Locks.UnLockUIWindowMediator(this);
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _window.Hide();
        CloseTopMenu();
    }
}
