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
        icon.OpenButton.Click += (_, _) => facade.GetUIWeeklyCalendarWindowMediator().Show();
        On(WeeklyCalendarProxy.OnDeactivated, () => facade.RemoveMediator(Name));
        On(WeeklyCalendarProxy.OnDataChanged, Refresh);
        On(WeeklyCalendarProxy.OnTimerChanged, () => icon.ShowTimeLeft(_calendar.nextGiftTimer));
    }

    public override void OnRegister()
    {
        Refresh();
        SendNotification("ShowActivePromotionIcon", new ActivePromotionDataVO
        {
            promotionId = Name, icon = _icon, startTime = _calendar.activationDate,
        });
    }

    public override void OnRemove()
    {
        SendNotification("HideActivePromotionIcon", Name);
        _icon.Destroy();
    }

    private void Refresh()
    {
        _icon.ShowGiftAvailable(_calendar.hasAvailableGift);
        _icon.ShowTimeLeft(_calendar.nextGiftTimer);
    }
}
