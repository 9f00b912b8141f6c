using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A page of the calendar with today's number.</summary>
public sealed partial class CalendarPromoIcon : UIWindow
{
    private const double GlowTime = 2;

    private bool _isGlowing;

    public CalendarPromoIcon() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new CalendarPromoIconMediator(this, facade);

    public void ShowDay(int day) => Day.Text = $"{day}";

    /// <summary>A light that comes and goes around the page.</summary>
    public void SetGlowing(bool isGlowing)
    {
        if (isGlowing == _isGlowing)
            return;
        _isGlowing = isGlowing;
        this.Tweens().Kill(Glow);
        Glow.Opacity = 0;
        if (isGlowing)
            this.Tweens().FadeTo(Glow, 1, GlowTime).Yoyo(-1);
    }
}
