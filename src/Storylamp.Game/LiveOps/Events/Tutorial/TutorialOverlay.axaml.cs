using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Lies over everything and leaves one control to tap.</summary>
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
}
