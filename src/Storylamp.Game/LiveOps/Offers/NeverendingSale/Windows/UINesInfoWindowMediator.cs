/*
 * Shows the explanation of the sale with the time left, read from the sale proxy. The text is set
 * before the window appears and then refreshed with each one-second tick while it is visible.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Tells how the sale goes, and until when.</summary>
public sealed class UINesInfoWindowMediator : ClosableWindowMediator<UINesInfoWindow>
{
    public const string Name = "UINesInfoWindowMediator";
    public const string ShowWindow = "ShowUINesInfoWindowNotification";

    public UINesInfoWindowMediator(UINesInfoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        On(ShowWindow, () => Show());
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // The mediator goes on listening while its window is hidden, so ticks need this check.
            if (window.IsVisible)
                RefreshTimer();
        });
    }

    public override void Show(Action? onShown = null)
    {
        RefreshTimer();
        base.Show(onShown);
    }

    private void RefreshTimer()
    {
        var left = facade.GetNeverendingSaleProxy().GetTimeLeft();
        // A negative time left is shown as zero, so the text never counts below the end.
        window.TimerText.SetText((left > TimeSpan.Zero ? left : TimeSpan.Zero).ConvertToLocalizedTimerText(facade));
    }
}
