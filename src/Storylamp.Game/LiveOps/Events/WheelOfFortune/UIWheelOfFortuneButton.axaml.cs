using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A little wheel at the edge of the lobby. It gives itself a turn now and then.</summary>
[WindowTemplate("WheelOfFortune/UIWheelOfFortuneButton")]
public sealed partial class UIWheelOfFortuneButton : UIWindow
{
    private const double Pause = 4;
    private const double TurnTime = 2;

    private Tween? _turning;

    public UIWheelOfFortuneButton()
    {
        InitializeComponent();
        Presence.Watch(this, Turn, () => _turning?.Kill());
    }

    public override IMediator GetMediator(IFacade facade) => new UIWheelOfFortuneButtonMediator(this, facade);

    private void Turn() => _turning = this.Tweens().Between(0, Pause + TurnTime, Pause + TurnTime, time =>
        Pose.Of(Disc).Angle = -360 * Ease.InOutCubic(Math.Max(0, time - Pause) / TurnTime)).Ease(Ease.Linear).Loop();
}
