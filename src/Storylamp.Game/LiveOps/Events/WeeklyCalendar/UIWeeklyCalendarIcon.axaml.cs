/*
 * Shows the weekly calendar's icon with one of two parts visible: Due when a gift can be taken,
 * Waiting otherwise. ShowTimeLeft writes the text alone and does not switch between them.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIWeeklyCalendarIcon")]
public sealed partial class UIWeeklyCalendarIcon : UIWindow
{
    public UIWeeklyCalendarIcon() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIWeeklyCalendarIconMediator(this, facade);

    public void ShowGiftAvailable(bool isAvailable)
    {
        Due.IsVisible = isAvailable;
        Waiting.IsVisible = !isAvailable;
    }

    public void ShowTimeLeft(TimeSpan left) => TimerText.Text = left.ConvertToShortTimerText();
}
