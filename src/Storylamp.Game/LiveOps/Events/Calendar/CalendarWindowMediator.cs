/*
 * Stands between the calendar's window and its proxy: presses, scratches and notifications come in
 * here, and the proxy's states and gifts go out to the day cells and the card. States are read
 * anew from the proxy at each drawing; only the selected day, kept by the window, and the date
 * last shown are remembered. ShowDay draws the card and the cell, ShowState the cell alone, and
 * Refresh what runs with the clock. A tick each second turns the month and the day, unless a gift
 * is being taken.
 */
using System.Globalization;
using Storylamp.Engine.Controls;
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The calendar: each day shows its gift, and today's is scratched free and taken.</summary>
public sealed class CalendarWindowMediator : ClosableWindowMediator<CalendarWindow>
{
    public const string Name = "CalendarWindowMediator";

    private readonly CalendarProxy _calendar;
    private readonly PurchasedItemsAnimation _items;
    /// <summary>
    /// Set by ShowToday alone; the ticker compares it with the proxy's date, so that an open window
    /// moves on to the new day after midnight.
    /// </summary>
    private DateTime _shownOn;

    public CalendarWindowMediator(CalendarWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        _calendar = facade.GetCalendarProxy();
        _items = new PurchasedItemsAnimation(facade, window.Card.Items, window.Counters, window.Sky);
        window.onDaySelected += ShowDay;
        // The window changes the selection before it raises this event, so the card already shows
        // the day that is announced.
        window.onDayPressed += day => window.Card.Announce(Describe(day));
        window.Card.CollectButton.Click += (_, _) => ClaimSelectedDay();
        window.Card.AdsButton.onClick += () => _calendar.SetAvailable(window.selectedDay);
        window.Card.onScratchStarted += () => facade.GetSoundEffectsMediator().Play("scratch");
        window.Card.onRevealed += () =>
        {
            _calendar.KeepAvailable(window.selectedDay);
            facade.GetSoundEffectsMediator().Play("reward");
            _items.Announce(_calendar.GetReward(window.selectedDay));
            // It is not the player's yet.
            window.Card.CollectButton.AnnounceName();
        };
        window.ShopButton.Click += (_, _) => facade.FindShop()?.TryShow(IShopWindow.Regular);
        window.Counters.TicketsButton.Click += (_, _) =>
            SendNotification(TopMenuPanelMediator.ShowTicketsTooltip, window.Counters.TicketsButton);
        window.MissedDayOffer.Click += (_, _) => SendNotification(CalendarMediator.CalendarPromoMissedShowWindow);
        On(CalendarMediator.CalendarShowWindow, () => Show());
        On(CalendarMediator.CalendarFocusMissedDay, FocusMissedDay);
        On(LocalizationProxy.LocalizationLanguageChangedEvent, RefreshCalendar);
        On<int>(CalendarProxy.CalendarRewardStateChanged, OnStateChanged);
        On(CurrentClosableWindowStackProxy.ClosableWindowStackChanged, RefreshTopMenu);
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // The next day, and the next month, wait for a gift that is being taken, or for the video that brings it back; and for
            // the lobby, where the player sees what the last month still gives.
            if (facade.GetAfterShowingStepsProxy().HaveRun && !IsGiftBeingTaken)
            {
                // The month turns even while the window is closed, and before the dates are
                // compared, so that ShowToday draws from the month that now runs.
                _calendar.ResetMonthIfNeeded();
                if (isOpen && _shownOn != _calendar.today)
                    ShowToday();
            }
            Refresh();
        });
    }

    /// <summary>
    /// Also true while another window covers this one; RefreshTopMenu asks separately whether it is
    /// on top.
    /// </summary>
    public bool isOpen => facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this);

    /// <summary>
    /// A video counts even when the calendar is closed, but the card only while it is open. If no
    /// videos object is found, null compared with true gives false.
    /// </summary>
    private bool IsGiftBeingTaken => (isOpen && window.Card.IsBeingTaken) || facade.FindRewardedVideos()?.IsInProgress == true;

    public override void Show(Action? onShown = null)
    {
        window.Card.HideReward();
        ShowToday();
        base.Show(() =>
        {
            SendNotification(OnFullScreenUIWindowShown, this);
            onShown?.Invoke();
        });
        // The Refresh inside ShowToday does nothing for a window that is not yet in the stack, so
        // the parts that follow the clock are filled once more here.
        Refresh();
        SendNotification(ActivePromotionsPanelMediator.SetVisibility, false, bool.TrueString);
    }

    public override void Close(Action? onComplete = null)
    {
        SendNotification(OnFullScreenUIWindowHidden, this);
        // RefreshTopMenu returns at once for a window that has left the stack, so the bar is given
        // back here.
        facade.FindTopMenuPanelMediator()?.SetClear(false);
        base.Close(onComplete);
    }

    /// <summary>Also at midnight, when another day has its turn.</summary>
    private void ShowToday()
    {
        _shownOn = _calendar.today;
        SelectDay(_shownOn.Day);
        RefreshCalendar();
        RefreshPromo();
        window.Announce(SpokenNameOf(_shownOn.Day, _calendar.GetRewardState(_shownOn.Day)));
    }

    /// <summary>
    /// The setter raises no event for the day that is already selected, so that day is drawn
    /// directly. A window opened twice on the 14th would otherwise keep the card as it was.
    /// </summary>
    private void SelectDay(int day)
    {
        if (window.selectedDay == day)
            ShowDay(day);
        else
            window.selectedDay = day;
    }

    private void ShowDay(int day)
    {
        var state = _calendar.GetRewardState(day);
        ShowState(day);
        window.Card.dayText.SetText(NameOf(day));
        _items.DisplayItems(state == CalendarRewardState.Pending ? [] : _calendar.GetReward(day));
        window.Card.Show(state);
        window.Card.AdsButton.SpokenName = SpokenVideoOf(day);
        if (state == CalendarRewardState.Pending)
            window.Card.timerText.SetText("Days".ToAmount(facade, day - _calendar.today.Day));
        else if (state == CalendarRewardState.Empty)
            window.Card.nextGiftText.SetText(DescribeNextGift(day));
        // Has to come after the texts: for tomorrow's gift it replaces the amount of days with the
        // running countdown.
        Refresh();
    }

    private string DescribeNextGift(int day) => _calendar.FindNextGift(day) is { } date
        ? "#calendar_next_gift".ToLocalized(facade).Replace("{date}", date.ToString("M", FindCulture()), StringComparison.Ordinal)
        : "";

    private void RefreshCalendar()
    {
        for (var day = window.SetMonth(_calendar.today, FindCulture().DateTimeFormat); day > 0; day--)
            ShowState(day);
    }

    /// <summary>
    /// Month names come from this culture, while SetMonth hands it Gregorian month numbers; for
    /// Arabic, ar-BH brings the Gregorian calendar.
    /// </summary>
    private CultureInfo FindCulture()
    {
        var culture = facade.GetCurrentCultureInfo();
        return culture.Name == LocalizationUtililty.ArabicLanguageCode ? CultureInfo.GetCultureInfo("ar-BH") : culture;
    }

    private void ShowState(int day)
    {
        var state = _calendar.GetRewardState(day);
        window.SetStateForDay(day, state, _calendar.IsSpecial(day));
        window.NameDay(day, SpokenNameOf(day, state));
    }

    private string SpokenNameOf(int day, CalendarRewardState state)
    {
        var spoken = state switch
        {
            CalendarRewardState.Available => "#calendar_scratch",
            CalendarRewardState.Claimed => "#calendar_claimed",
            CalendarRewardState.Missed => "#china_calendar_missed_collect",
            _ => null,
        };
        return spoken == null ? NameOf(day) : $"{NameOf(day)}: {spoken.ToLocalized(facade)}";
    }

    /// <summary>
    /// The placeholder ${text} stands literally in the translated text; this string is not
    /// interpolated.
    /// </summary>
    private string SpokenVideoOf(int day) =>
        "#spoken_video_format".ToLocalized(facade).Replace("${text}", _calendar.GetReward(day).ToSpokenText(facade));

    /// <summary>What the card shows of a day, for who hears the screen.</summary>
    private string Describe(int day) => _calendar.GetRewardState(day) switch
    {
        CalendarRewardState.Available => SpokenNameOf(day, CalendarRewardState.Available),
        CalendarRewardState.Missed when _calendar.adsAvailable => SpokenVideoOf(day),
        CalendarRewardState.Pending => "#spoken_time_left_format".ToLocalized(facade).Replace("${text}", SpokenTimeUntil(day)),
        CalendarRewardState.Empty => DescribeNextGift(day),
        _ => _calendar.GetReward(day).ToSpokenText(facade),
    };

    /// <summary>
    /// Tomorrow is told in time left, later days in whole days: on the 10th, the 11th gets the
    /// countdown and the 14th gets 4 days. Describe calls it for pending days only, so the
    /// difference stays above zero.
    /// </summary>
    private string SpokenTimeUntil(int day) =>
        day == _calendar.today.Day + 1 ? SpokenName.OfTime(_calendar.timeToNextDay, facade) : "Days".ToAmount(facade, day - _calendar.today.Day);

    private string NameOf(int day) => $"{"#advent_daycount".ToLocalized(facade)} {day}";

    private void RefreshPromo() => window.MissedDayOffer.IsVisible = _calendar.TryGetFirstMissedDay(out _);

    /// <summary>What changes with time.</summary>
    private void Refresh()
    {
        if (!isOpen)
            return;
        var (card, day) = (window.Card, window.selectedDay);
        if (day == _calendar.today.Day + 1)
            card.timerText.Text = _calendar.timeToNextDay.ConvertToShortTimerText();
        window.MissedDayFill.FillAmount = _calendar.adsElapsedTimeNormalized;
        if (_calendar.adsAvailable)
            card.AdsButton.SetReady();
        else
            card.AdsButton.SetWaiting(_calendar.adsElapsedTimeNormalized, _calendar.adsLeftTime);
    }

    private void OnStateChanged(int day)
    {
        RefreshPromo();
        // ShowDay draws the cell as well; for another day the card is left alone, since it shows a
        // different gift.
        if (day == window.selectedDay)
            ShowDay(day);
        else
            ShowState(day);
    }

    private void FocusMissedDay()
    {
        if (!_calendar.TryGetFirstMissedDay(out var day))
            return;
        SelectDay(day);
        window.Card.Announce(Describe(day));
    }

    private void ClaimSelectedDay()
    {
        // Kept aside, because the selection can move to another day while the items fly; the card
        // is then not drawn over.
        var day = window.selectedDay;
        if (_calendar.ClaimReward(day) is not { } items)
        {
            window.Card.HideCollecting();
            return;
        }
        facade.GetSoundEffectsMediator().Play("coins");
        _items.ResetSequence(items, isFail: false);
        var flight = _items.SuccessAnimation().Ended;
        facade.host.Loop.Start(async () =>
        {
            await flight;
            // The pictures have flown away; what the day has brought stays on its card.
            if (day == window.selectedDay)
                ShowDay(day);
            // Draws the claimed day's cell even if the selection has moved on.
            RefreshCalendar();
        });
    }

    /// <summary>The window has counters of its own, so the top bar is there only for what covers it.</summary>
    private void RefreshTopMenu()
    {
        if (!isOpen)
            return;
        var isTop = facade.GetCurrentClosableWindowStackProxy().IsTopStackWindow(this);
        // The bar is clear while this window is on top, and comes back as soon as another window
        // covers it.
        facade.FindTopMenuPanelMediator()?.SetClear(isTop);
        if (!isTop)
            return;
        _items.ShowTotals([]);
        window.PutOnTop();
    }
}
