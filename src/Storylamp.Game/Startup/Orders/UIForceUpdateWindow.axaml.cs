using Avalonia.Controls;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>Covers the whole game until the player has a newer one.</summary>
[WindowTemplate("UIForceUpdateWindow")]
public sealed partial class UIForceUpdateWindow : UIWindow
{
    public UIForceUpdateWindow() => InitializeComponent();

    public Control canvasGroup => CanvasGroup;

    public Control window => Window;

    public TextBlock text => VersionText;

    public override IMediator GetMediator(IFacade facade) => new UIForceUpdateWindowMediator(this, facade);
}
