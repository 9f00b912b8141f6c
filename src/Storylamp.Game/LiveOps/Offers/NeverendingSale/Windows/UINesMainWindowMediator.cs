/*
 * Drives the window where the player takes packs in order. Show fills the cards from the proxy's
 * packs; a tap on the first card asks the proxy for that pack, and the cards move on only when the
 * result window reports a gain. _isMoving blocks taps and closing during that animation, and
 * _timeIsOut remembers that the sale ended, so that the message can follow later.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Lets the player take one card after another. While the next one comes, nothing can be tapped.</summary>
public sealed class UINesMainWindowMediator : UIWindowMediator
{
    public const string Name = "UINesMainWindowMediator";
    public const string ShowWindow = "ShowUINesMainWindowNotification";

    private readonly UINesMainWindow _window;
    private readonly NeverendingSaleProxy _sale;
    private bool _isMoving;
    private bool _timeIsOut;

    public UINesMainWindowMediator(UINesMainWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        _sale = facade.GetNeverendingSaleProxy();
        foreach (var card in window.cards)
        {
            card.ButtonClickAction += OnCardClicked;
            card.ItemClickAction += Explain;
        }
        window.EnvelopeFront.Click += (_, _) =>
        {
            if (!_isMoving)
                SendNotification(UINesInfoWindowMediator.ShowWindow);
        };
        On(ShowWindow, Show);
        On(TickerCommand.OneSecondHasPassed, RefreshTimer);
        On<bool>(UIPurchaseCompletedWindowNeverEndingSaleMediator.Closed, hasGained =>
        {
            // A gain alone is not enough: while the first card still matches the proxy's first
            // pack, the list has not moved on and no card may leave.
            if (hasGained && IsOpen && !ShowsCurrentPack)
                facade.host.Loop.Start(ShowNextCard);
        });
        On(NeverendingSaleProxy.NeverendingSaleTimeIsOut, OnTimeIsOut);
        On(UINesCompletionWindowMediator.Closed, () => Close());
    }

    /// <summary>False as soon as the pack on the first card is taken, until the next card has its place.</summary>
    private bool ShowsCurrentPack => _sale.Packs is [var pack, ..] && pack.imageId == _window.cards[0].vo?.id;

    private bool IsOpen => Stack.ContainsWindow(this);

    private CurrentClosableWindowStackProxy Stack => facade.GetCurrentClosableWindowStackProxy();

    public override bool CanCloseNow() => !_isMoving;

    public override void Close(Action? onComplete = null)
    {
        Stack.RemoveWindowFromStack(this);
        // Stops a running animation and puts the cards back into their slots. TakeFirst then
        // returns false, and ShowNextCard leaves the flags alone.
        _window.Arrange();
        _window.IsVisible = _isMoving = false;
        SendNotification(OnFullScreenUIWindowHidden, this);
        onComplete?.Invoke();
    }

    public override void SetWindowActive(bool active) => _window.IsVisible = active;

    public override void OnRemove() => _window.Destroy();

    private void Show()
    {
        // Close does not clear _timeIsOut, which would keep the timer of the next opening from
        // running.
        _isMoving = _timeIsOut = false;
        Stack.AddWindowToStack(this);
        _window.IsVisible = true;
        _window.Arrange();
        for (var i = 0; i < _window.cards.Count; i++)
            _window.cards[i].SetVo(Describe(i, isLocked: i > 0));
        RefreshTimer();
        _window.PutOnTop();
        facade.GetTopMenuPanelMediator().PutOnTop();
        SendNotification(OnFullScreenUIWindowShown, this);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
        ReportView();
    }

    /// <summary>
    /// Needs more than index packs in the proxy. A free pack gets a localized word in place of a
    /// price, and the spoken text lists the items first and the price last.
    /// </summary>
    private NesCardVO Describe(int index, bool isLocked)
    {
        var pack = _sale.Packs[index];
        var price = pack.isFree ? "#nes_free".ToLocalized(facade) : facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(pack.sku);
        var items = pack.GetItems();
        var spoken = items.Select(item => item.type.ToAmount(facade, item.amount)).Append(price).JoinAsList(facade);
        return new NesCardVO(pack.imageId, isLocked, price, spoken, items);
    }

    private void OnCardClicked(NesCard card)
    {
        if (_isMoving)
            return;
        // TakeFirst reorders the cards, so index 0 is the one whose turn it is; the others only
        // refuse. Once its pack is taken, the first card no longer matches the proxy and a further
        // tap does nothing.
        if (card != _window.cards[0])
            card.Refuse();
        else if (ShowsCurrentPack)
            _sale.TryBuyingNextPack();
    }

    private void Explain(PurchaseItem item)
    {
        if (_isMoving)
            return;
        SendNotification(TextTooltipPanelMediator.ShowTextPopupTooltip, new TextTooltipVO(NesCard.NameOf(item.vo.type)) { target = item });
    }

    private async Task ShowNextCard()
    {
        _isMoving = true;
        // The proxy's list has already moved on, so its last visible index is the pack that must
        // come out of the envelope. If the motion was stopped, the flags stay untouched, because
        // Close or a new Show has set them.
        if (!await _window.TakeFirst(Describe(NeverendingSaleProxy.VisiblePacks - 1, isLocked: true)))
            return;
        _isMoving = false;
        ReportView();
        // The sale ended while the cards moved; OnTimeIsOut only noted it, so the message is sent
        // now.
        if (_timeIsOut)
            SendNotification(UINesCompletionWindowMediator.ShowWindow);
    }

    private void RefreshTimer()
    {
        var left = _sale.GetTimeLeft();
        // Zero is still written; below zero, or once the end was announced, the last text stays.
        if (!IsOpen || left < TimeSpan.Zero || _timeIsOut)
            return;
        _window.TurnTimer();
        _window.TimerText.Text = "#nes_offer_timer".ToLocalized(facade) + " "
            + left.ConvertToLocalizedTimerText(facade, minCounters: 2, maxCounters: 2, zerofill: true);
    }

    private void OnTimeIsOut()
    {
        if (!IsOpen)
            return;
        _timeIsOut = true;
        // In both cases the flag stays set for ShowNextCard, which sends the message after its
        // animation.
        if (_isMoving || facade.HasProxy(ShopOpenedMetaProxy.Name))
            return;
        // The info window can be open above this one, so it goes before the closing message comes.
        if (facade.FindUINesInfoWindowMediator() is { } info && Stack.ContainsWindow(info))
            info.Close();
        SendNotification(UINesCompletionWindowMediator.ShowWindow);
    }

    private void ReportView()
    {
        // Runs on opening and after each new card. A free first pack has no purchase to report, so
        // it is left out.
        if (_sale.Packs is [{ isFree: false } pack, ..])
            this.ReportOffer(ActionType.View, _sale.GetPurchaseExecutor(pack));
    }
}
