/*
 * Connects the calendar window with WeeklyCalendarProxy, which holds the state. A click on the
 * receive button goes to the proxy, and its OnDataChanged comes back to redraw the cards. Data and
 * timer changes are ignored while the window is not on the stack, so Show refreshes everything
 * before it opens.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;
using static Storylamp.Game.LiveOps.Events.UIWeeklyCalendarDay;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The week at a glance, and the button that takes the gift that is due.</summary>
public sealed class UIWeeklyCalendarWindowMediator : ClosableWindowMediator<UIWeeklyCalendarWindow>
{
    public const string Name = "UIWeeklyCalendarWindowMediator";

    private readonly WeeklyCalendarProxy _calendar;

    public UIWeeklyCalendarWindowMediator(UIWeeklyCalendarWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _calendar = facade.GetWeeklyCalendarProxy();
        window.OkButton.Click += (_, _) => Close();
        window.ReceiveButton.Click += (_, _) => Receive();
        On(WeeklyCalendarProxy.OnDeactivated, WhileOpen(() => Close()));
        On(WeeklyCalendarProxy.OnDataChanged, WhileOpen(RefreshData));
        On(WeeklyCalendarProxy.OnTimerChanged, WhileOpen(RefreshTimer));
        On<LobbyBookDataVO>(LoadedLobbyBooksProxy.BookDataChanged, RefreshCover);
    }

    public override void Show(Action? onShown = null)
    {
        // The book and the diamonds are set at each opening; RefreshData later changes just the
        // state of this card.
        window.Exclusive.SetGift(_calendar.exclusiveBookDataVoOrNull, _calendar.diamondsInsteadOfExclusive);
        RefreshData();
        base.Show(onShown);
    }

    /// <summary>
    /// The stack is asked when the notification arrives, not when the handler is registered.
    /// </summary>
    private Action WhileOpen(Action react) => () =>
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            react();
    };

    private void RefreshData()
    {
        var received = _calendar.receivedGiftsCounter;
        // With 2 gifts received and one due, cards 0 and 1 are Received, card 2 can be taken and
        // the rest must wait. Once it is taken the counter is 3 and the timer runs, so no card is
        // due. With 6 received, the exclusive card alone can be due.
        foreach (var (index, gift) in _calendar.gifts.Index())
        {
            window.days[index].SetGift(gift);
            window.days[index].SetState(
                index < received ? State.Received
                : index == received && _calendar.hasAvailableGift ? State.AvailableToReceive
                : State.NotAvailableToReceive);
        }
        window.ShowGiftAvailable(_calendar.hasAvailableGift);
        window.Exclusive.RefreshState(_calendar.CheckIfExclusiveIsAvailableToReceive(), _calendar.GetExclusiveState());
        // While a gift is due the waiting text is hidden, so it needs no refresh.
        if (!_calendar.hasAvailableGift)
            RefreshTimer();
    }

    private void RefreshTimer() =>
        window.TimerText.SetText($"{"#advent_next_reward".ToLocalized(facade)} {_calendar.nextGiftTimer.ConvertToShortTimerText()}");

    private void RefreshCover(LobbyBookDataVO changed)
    {
        // Compared by id, since the changed record need not be the same object as the one the
        // calendar holds.
        if (_calendar.exclusiveBookDataVoOrNull is { } book && book.GetFullId() == changed.GetFullId())
            window.Exclusive.RefreshCover(changed);
    }

    /// <summary>The gift flies off from its card.</summary>
    private void Receive()
    {
        // The exclusive gift has no card in days: with a counter of 6 the first test fails before
        // gifts is indexed.
        if (_calendar.receivedGiftsCounter < window.days.Count && _calendar.gifts[_calendar.receivedGiftsCounter].GetItem() is { } item)
        {
            var card = window.days[_calendar.receivedGiftsCounter];
            facade.FindRewardAnimation(item.GetRewardType())?.SetStartPositions(card.picture, card.amountText);
        }
        // Comes last, because taking the gift can raise the counter by which the card was found,
        // and the animation needs its start positions beforehand.
        _calendar.ReceiveCurrentGift();
    }
}
