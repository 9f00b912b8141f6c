using Storylamp.Game.Ui;

namespace Storylamp.Game.DevTools;

/// <summary>The developer's window: a list of panels that open and close.</summary>
[WindowTemplate("UIDebugSettingsWindow")]
public sealed partial class DebugSettingsWindow : UIWindow
{
    public DebugSettingsWindow() => InitializeComponent();

    public bool hasPanels => Panels.Children.Count > 0;

    public override IMediator GetMediator(IFacade facade) => new DebugSettingsWindowMediator(this, facade);

    public void Add(DebugPanel panel) => Panels.Children.Add(new CollapsableDebugPanel(panel));
}
