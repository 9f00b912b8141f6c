using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Lies over everything and shows one control. A tap elsewhere or Escape leaves it.</summary>
[WindowTemplate("UITutorialOverlay")]
public sealed partial class TutorialOverlay : UIWindow
{
    public TutorialOverlay() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new TutorialOverlayMediator(this, facade);

    public override bool Confirm()
    {
        HintLayer.TapTarget();
        return true;
    }

    public override void GoBack() => HintLayer.Leave();

    public void Show(Control target)
    {
        IsVisible = true;
        this.PutOnTop();
        HintLayer.Show(target);
    }
}
