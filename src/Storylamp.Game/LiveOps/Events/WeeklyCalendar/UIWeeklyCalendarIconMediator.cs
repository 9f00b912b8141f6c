/*
 * Keeps the calendar's icon among the active promotions while this mediator is registered.
 * OnRegister fills the icon before asking the panel to show it, and OnRemove withdraws and
 * destroys it. Changes of data or timer in the proxy redraw the countdown, a click opens the
 * calendar window, and the end of the calendar removes the mediator.
 */
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The week's gifts among the icons of the lobby, with the time until the next one.</summary>
public sealed class UIWeeklyCalendarIconMediator : Mediator
{
    public const string Name = "UIWeeklyCalendarIconMediator";

    private readonly UIWeeklyCalendarIcon _icon;
    private readonly WeeklyCalendarProxy _calendar;

    public UIWeeklyCalendarIconMediator(UIWeeklyCalendarIcon icon, IFacade facade)
        : base(Name, facade)
    {
        _icon = icon;
        _calendar = facade.GetWeeklyCalendarProxy();
        icon.Button.Click += (_, _) => facade.GetUIWeeklyCalendarWindowMediator().Show();
        On(WeeklyCalendarProxy.OnDeactivated, () => facade.RemoveMediator(Name));
        OnAny(Refresh, WeeklyCalendarProxy.OnDataChanged, WeeklyCalendarProxy.OnTimerChanged);
    }

    public override void OnRegister()
    {
        Refresh();
        // The promotionId given here is what OnRemove sends to hide the icon, so the two must stay
        // equal.
        SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, new ActivePromotionDataVO
        {
            promotionId = Name, icon = _icon, startTime = _calendar.activationDate,
        });
    }

    public override void OnRemove()
    {
        SendNotification(ActivePromotionsPanelMediator.HideActivePromotionIcon, Name);
        _icon.Destroy();
    }

    /// <summary>
    /// One value carries both cases: a timer of zero means that a gift is due.
    /// </summary>
    private void Refresh() => _icon.ShowNextGift(_calendar.nextGiftTimer);
}
