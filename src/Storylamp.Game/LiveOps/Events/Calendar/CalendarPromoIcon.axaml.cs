using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A page of the calendar with today's number.</summary>
public sealed partial class CalendarPromoIcon : UIWindow
{
    public CalendarPromoIcon() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new CalendarPromoIconMediator(this, facade);

    public void ShowDay(int day) => Day.Text = $"{day}";

    /// <summary>A light that comes and goes around the page.</summary>
    public void SetGlowing(bool isGlowing) => Glow.SetGlowing(isGlowing);
}
