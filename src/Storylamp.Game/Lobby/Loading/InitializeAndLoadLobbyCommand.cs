using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Loads the lobby. A placeholder stands in for it.</summary>
[Inactive]
public sealed class InitializeAndLoadLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.InitializeAndLoadLobby;

    public override void Execute(INotification notification) => facade.host.Loop.Start(async () =>
    {
        await facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(
            "UILobbyPlaceholder", "LobbyPlaceholderMediator", facade.GetCommonCanvasMediator().uiRoot, isActive: true);
        facade.GetCurrentSplashLoadingProgressProxy().SetLobbyBookArtsLoaded(true);
    });
}
