/*
 * Puts the calendar's icon into the panel of active promotions when registered and takes it out
 * when removed. In between, ticks keep its day number current and changes of a gift's state switch
 * its glow.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The calendar among the icons of the lobby.</summary>
public sealed class CalendarPromoIconMediator : Mediator
{
    public const string Name = "CalendarPromoIconMediator";

    private readonly CalendarPromoIcon _icon;
    private readonly CalendarProxy _calendar;

    public CalendarPromoIconMediator(CalendarPromoIcon icon, IFacade facade)
        : base(Name, facade)
    {
        _icon = icon;
        _calendar = facade.GetCalendarProxy();
        icon.OpenButton.Click += (_, _) =>
        {
            SendNotification(CalendarMediator.CalendarShowWindow);
            SendNotification(CalendarMediator.CalendarAnalyticsIconClicked, _calendar.today);
        };
        // The glow follows the day that was sent: taking a gift turns it off, a missed day that
        // came back turns it on.
        On<int>(CalendarProxy.CalendarRewardStateChanged, day =>
            icon.SetGlowing(_calendar.GetRewardState(day) == CalendarRewardState.Available));
        // Checked every second so that the number changes at midnight UTC while the lobby stays
        // open.
        On(TickerCommand.OneSecondHasPassed, () => icon.ShowDay(_calendar.today.Day));
    }

    public override void OnRegister()
    {
        _icon.ShowDay(_calendar.today.Day);
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, new ActivePromotionDataVO
        {
            promotionId = Name,
            icon = _icon,
            startTime = _calendar.today,
        });
    }

    public override void OnRemove()
    {
        // Name is also the promotionId given in OnRegister, by which the panel finds the icon.
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        _icon.Destroy();
    }
}
