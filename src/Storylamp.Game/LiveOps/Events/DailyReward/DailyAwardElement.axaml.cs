/*
 * Draws one day of the reward strip; Show sets each part anew, so an element can be refilled at
 * every opening.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>One of the seven rewards.</summary>
public sealed partial class DailyAwardElement : UserControl
{
    public DailyAwardElement() => InitializeComponent();

    public void Show(string day, int diamonds, bool isClaimed, bool isCurrent)
    {
        DayText.SetText(day);
        RewardText.Text = $"{diamonds}";
        Face.Classes.Set("selected", isCurrent);
        // A claimed day is dimmed as well as marked.
        Face.Opacity = isClaimed ? 0.55 : 1;
        Mark.IsVisible = isClaimed;
    }
}
