using System.Globalization;
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The month, and the gift of the day that is selected in it.</summary>
public sealed partial class CalendarWindow : UIWindow
{
    private const int DaysOfWeek = 7;
    private const int MostDays = 31;

    private readonly Control[] _offsetDays;
    private readonly CalendarDay[] _days;
    private int _selectedDay;

    public CalendarWindow()
        : this(CalendarLook.Of(null))
    {
    }

    public CalendarWindow(CalendarLook look)
    {
        InitializeComponent();
        Picture.Show(look);
        for (var i = 0; i < DaysOfWeek; i++)
            DayNames.Children.Add(new TextBlock { Classes = { "small", "muted", "center" } });
        _days = [.. Enumerable.Range(1, MostDays).Select(day => new CalendarDay(day))];
        _offsetDays = [.. Enumerable.Range(1, DaysOfWeek - 1).Select(_ => new Panel { Width = _days[0].Width })];
        DaysContainer.Children.AddRange(_offsetDays);
        DaysContainer.Children.AddRange(_days);
        foreach (var day in _days)
        {
            day.onClick += number =>
            {
                selectedDay = number;
                onDayPressed?.Invoke(number);
            };
        }
    }

    /// <summary>Raised when another day is selected.</summary>
    public event Action<int>? onDaySelected;

    /// <summary>Raised when the player presses a day, also the one that is selected.</summary>
    public event Action<int>? onDayPressed;

    /// <summary>From 1; 0 before the first.</summary>
    public int selectedDay
    {
        get => _selectedDay;
        set
        {
            if (value == _selectedDay)
                return;
            _selectedDay = value;
            foreach (var (index, day) in _days.Index())
                day.SetSelected(index + 1 == value);
            onDaySelected?.Invoke(value);
        }
    }

    /// <summary>Who goes on with the keyboard begins at the day that is shown.</summary>
    public override Button? mainButton => base.mainButton ?? selectedButton;

    public override Button? selectedButton => _days.ElementAtOrDefault(selectedDay - 1)?.DayButton;

    public override IMediator GetMediator(IFacade facade) => new CalendarWindowMediator(this, facade);

    /// <summary>Without a finger, the foil goes off as a whole.</summary>
    public override bool Confirm()
    {
        if (!Card.IsCovered)
            return false;
        Card.Uncover();
        return true;
    }

    /// <summary>Lays the month out in weeks, as the player's country has them, and tells its number of days.</summary>
    public int SetMonth(DateTime date, DateTimeFormatInfo format)
    {
        MonthName.SetText(CultureInfo.InvariantCulture.TextInfo.ToTitleCase(format.GetMonthName(date.Month)));
        var first = (int)format.FirstDayOfWeek;
        foreach (var (index, label) in DayNames.Children.OfType<TextBlock>().Index())
            label.SetText(format.ShortestDayNames[(index + first) % DaysOfWeek]);
        var offset = ((int)date.AddDays(1 - date.Day).DayOfWeek + DaysOfWeek - first) % DaysOfWeek;
        foreach (var (index, empty) in _offsetDays.Index())
            empty.IsVisible = index < offset;
        var daysInMonth = DateTime.DaysInMonth(date.Year, date.Month);
        foreach (var (index, day) in _days.Index())
            day.IsVisible = index < daysInMonth;
        return daysInMonth;
    }

    /// <summary>What the day is called for who hears the screen.</summary>
    public void NameDay(int day, string name) => _days[day - 1].DayButton.SetSpokenName(name);

    public void SetStateForDay(int day, CalendarRewardState state, bool isSpecial)
    {
        var isSpecialToCome = state == CalendarRewardState.Pending && isSpecial;
        _days[day - 1].SetState(isSpecialToCome ? CalendarDayState.Special : (CalendarDayState)state);
        _days[day - 1].SetSelected(day == selectedDay);
    }
}
