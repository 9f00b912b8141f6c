using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>All books of one group, in a grid.</summary>
[WindowTemplate("UILobbyBooksGroup")]
public sealed partial class UILobbyBooksGroupWindow : UIWindow
{
    public UILobbyBooksGroupWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UILobbyBooksGroupWindowMediator(this, facade);
}
