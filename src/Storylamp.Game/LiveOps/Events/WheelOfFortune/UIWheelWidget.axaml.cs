using Storylamp.Engine.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The wheel among the offers of the shop. It turns while a free spin waits.</summary>
[WindowTemplate("WheelOfFortune/UIWheelOfFortuneWidget")]
public sealed partial class UIWheelWidget : UIWindow
{
    private const double DegreesPerSecond = 30;

    private bool _isTurning;

    public UIWheelWidget()
    {
        InitializeComponent();
        Roulette.EachFrame(loop =>
        {
            if (_isTurning)
                Pose.Of(Roulette).Angle -= DegreesPerSecond * loop.DeltaTime;
        });
    }

    public override IMediator GetMediator(IFacade facade) => new UIWheelOfFortuneShopPanelMediator(this, facade);

    /// <summary>Shows which spin waits for the player; one that is paid comes first.</summary>
    public void Refresh(bool isFreeSpinAvailable, bool isPaidSpinAvailable)
    {
        _isTurning = isFreeSpinAvailable;
        Localized.SetKey(Hint, isPaidSpinAvailable ? "#wheel_hint_paid" : "#wheel_hint");
    }
}
