/*
 * Opens the day pass promo on a notification and counts down the offer time that BookPassProxy
 * reports. The window closes on request or once no time is left.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Tells that day passes can be bought now, and until when.</summary>
public sealed class UIDailyPassPromoWindowMediator : ClosableWindowMediator<UIDailyPassPromoWindow>
{
    public const string Name = "UIDailyPassPromoWindowMediator";

    public UIDailyPassPromoWindowMediator(UIDailyPassPromoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        On(BookPassProxy.ShowDayPassPromo, () => Show());
        On(BookPassProxy.CloseDailyPassPromoWindow, CloseIfOpen);
        On(TickerCommand.OneSecondHasPassed, Refresh);
    }

    public override void Show(Action? onShown = null)
    {
        base.Show(onShown);
        // Comes after the base call so that an offer already over finds the window open and closes
        // it again.
        Refresh();
    }

    private void Refresh()
    {
        var left = facade.GetBookPassProxy().GetOfferTimeLeft();
        window.TimeLeft.Text = left.ConvertToShortTimerText();
        if (left <= TimeSpan.Zero)
            CloseIfOpen();
    }

    /// <summary>
    /// Ticks and close requests also arrive while the window is not open, hence the check of the
    /// stack.
    /// </summary>
    private void CloseIfOpen()
    {
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            Close();
    }
}
