/*
 * Keeps the icon in the panel of promotions and plays each gain. DiamondsAdded leads to ShowGain,
 * which asks the panel to show this icon alone; the panel answers through onShown, and Feed then
 * plays the flight, waits and releases the panel. _isFeeding spans that whole path, and _isGone
 * stops Feed after a wait if the mediator was removed meanwhile.
 */
using Avalonia;
using Avalonia.Controls;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Stands among the icons of the offers, opens what there is to know or to buy, and shows each gain.</summary>
public sealed class UIPiggyBankButtonMediator : UIWindowMediator
{
    public const string Name = "UIPiggyBankButtonMediator";

    /// <summary>
    /// Seconds that the icon stays after the flight; TransitionDelay applies when the gain changed
    /// the state of the pig.
    /// </summary>
    private const double HideButtonDelay = 3;
    private const double TransitionDelay = 4;

    private readonly UIPiggyBankButton _view;
    private readonly PiggyBankProxy _bank;
    private readonly ActivePromotionDataVO _promotion;
    /// <summary>
    /// While it is set, the panel is locked on this icon, and further gains only update the
    /// picture.
    /// </summary>
    private bool _isFeeding;
    private bool _isGone;

    public UIPiggyBankButtonMediator(UIPiggyBankButton view, IFacade facade)
        : base(Name, facade)
    {
        _view = view;
        _bank = facade.GetPiggyBankProxy();
        // The same object goes to the panel in OnRegister and ShowAlone, so a callback set on it
        // later reaches the panel. Its id is what OnRemove hides the icon by.
        _promotion = new ActivePromotionDataVO { promotionId = Name, icon = view.Icon, startTime = _bank.proxyData.startDate };
        view.Icon.Click += (_, _) => Open();
        ShowAmount();
        On<int>(PiggyBankProxy.DiamondsAdded, ShowGain);
        On<Point>(PiggyBankRewardButton.Pressed, view.SetStart);
        On(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, view.PutOnTop);
        // Any of these ends the button. PiggyBankInLobby.Show loads a new one if the bank is still
        // active and not bought.
        OnAny(() => facade.RemoveMediator(Name),
            PiggyBankProxy.Purchased, PiggyBankProxy.BlockedByOtherOffer, ReloadLobbyCommand.ReloadLobby, GameStateProxy.OnStateChanged);
    }

    public enum State
    {
        /// <summary>Nothing is in it.</summary>
        Closed = 0,
        HalfOpened = 1,

        /// <summary>It is full.</summary>
        Opened = 2,
    }

    public Control Icon => _view.Icon;

    public override void OnRegister() => SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, _promotion);

    public override void OnRemove()
    {
        _isGone = true;
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        // Feed returns early once _isGone is set, so the lock has to be released here, or the
        // other icons would stay hidden.
        if (_isFeeding)
            SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
        _view.Icon.Destroy();
        _view.Destroy();
    }

    /// <summary>
    /// Does nothing, so the icon goes only when the mediator is removed.
    /// </summary>
    public override void Close(Action? onComplete = null)
    {
    }

    /// <summary>Hides the icons of the other offers, until the panel is told to show them again.</summary>
    public void ShowAlone() => SendNotification(ActivePromotionsPanelMediator.ShowLockedSequence, _promotion);

    /// <summary>
    /// A full bank leads to the buyout, any other to the explanation; in a chapter a click does
    /// nothing.
    /// </summary>
    private void Open()
    {
        if (!_bank.IsActive || facade.GetCurrentGameStateProxy().IsChapter() || _bank.IsPiggyBankPurchased())
            return;
        if (_bank.IsFull())
            facade.host.Loop.Start(_bank.LoadAndShowBuyoutWindow);
        else
            facade.FindUIPiggyBankInfoWindowMediator()?.Show();
    }

    private void ShowAmount() => _view.Pig.ShowAmount(_bank.GetCollectedDiamondsCount(), _bank.GetTotalPiggyBankSize());

    /// <summary>Shows the icon wherever the player is, and lets a diamond fly in.</summary>
    private void ShowGain(int amount)
    {
        if (_isFeeding || amount <= 0)
        {
            // The pig is in sight already, or there is nothing to see.
            ShowAmount();
            return;
        }
        // The bank already holds the gain. With 50 in it after a gain of 10, the pig first shows
        // 40 and gets the rest when the diamond lands.
        var before = Math.Max(0, _bank.GetCollectedDiamondsCount() - amount);
        _view.Pig.ShowAmount(before, _bank.GetTotalPiggyBankSize());
        _view.PutOnTop();
        _isFeeding = true;
        _promotion.onShown = _ =>
        {
            // Cleared at once, so that a later showing of the icon does not start another flight.
            _promotion.onShown = null;
            facade.host.Loop.Start(() => Feed(before));
        };
        ShowAlone();
    }

    private async Task Feed(int before)
    {
        await facade.host.Loop.RealSeconds(0.3);
        if (_isGone)
            return;
        _view.PutOnTop();
        await _view.Feed();
        // Reads the bank afresh, which takes in gains that arrived during the flight.
        ShowAmount();
        var total = _bank.GetTotalPiggyBankSize();
        // From 0 to 10 of 100 the pig goes from Closed to HalfOpened and stays 4 seconds; from 10
        // to 20 it stays 3.
        var isSame = PiggyPicture.StateOf(before, total) == PiggyPicture.StateOf(_bank.GetCollectedDiamondsCount(), total);
        await facade.host.Loop.RealSeconds(isSame ? HideButtonDelay : TransitionDelay);
        if (_isGone)
            return;
        _isFeeding = false;
        SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
    }
}
