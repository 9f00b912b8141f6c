using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>The countdown to the next key, under the top bar.</summary>
[WindowTemplate("UIKeyRestorationTimer")]
public sealed partial class KeyRestorationTimerPanel : UIWindow
{
    public KeyRestorationTimerPanel() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new KeyRestorationTimerPanelMediator(this, facade);
}
