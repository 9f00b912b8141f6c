/*
 * Shows the button whose click its mediator turns into opening the developer's window.
 */
using Avalonia;
using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>The floating button that opens the developer's window.</summary>
[WindowTemplate("UIDebugButtonPanel")]
public sealed partial class DebugButtonPanel : UIWindow
{
    public DebugButtonPanel() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new DebugButtonPanelMediator(this, facade);

    public override void Init(IFacade facade)
    {
        base.Init(facade);
        // Added to the margin from the markup, so the button keeps its own distance above the
        // canvas's bottom offset.
        DebugButton.Margin += new Thickness(0, 0, 0, facade.GetCommonCanvasMediator().bottomOffset);
    }
}
