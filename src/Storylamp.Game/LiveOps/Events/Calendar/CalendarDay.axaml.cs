/*
 * A day's button in the calendar, which reports clicks with its number and wears its state and its
 * selection as style classes on the same face.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>One day of the month.</summary>
public sealed partial class CalendarDay : UserControl
{
    /// <param name="day">From 1.</param>
    public CalendarDay(int day)
    {
        InitializeComponent();
        Number.Text = $"{day}";
        ButtonId.SetId(DayButton, $"day_{day}");
        DayButton.Click += (_, _) => onClick?.Invoke(day);
    }

    public CalendarDay()
        : this(1)
    {
    }

    public event Action<int>? onClick;

    public void SetState(CalendarDayState state)
    {
        // Going through all the states removes the class of the previous one, so exactly one state
        // class stays; the class names are the enum's member names.
        foreach (var other in Enum.GetValues<CalendarDayState>())
            Face.Classes.Set($"{other}", other == state);
        Marks.ShowOnly(state switch
        {
            CalendarDayState.Claimed => ClaimedMark,
            CalendarDayState.Missed => MissedMark,
            CalendarDayState.Special => SpecialMark,
            _ => null,
        });
    }

    /// <summary>
    /// Separate from the state classes, so SetState leaves the selection as it is.
    /// </summary>
    public void SetSelected(bool isSelected) => Face.Classes.Set("selected", isSelected);
}
