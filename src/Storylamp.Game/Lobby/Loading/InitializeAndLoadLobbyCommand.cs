namespace Storylamp.Game.Lobby;

/// <summary>Builds the lobby from nothing: at the start of the game, and after each chapter.</summary>
public sealed class InitializeAndLoadLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.InitializeAndLoadLobby;

    public override void Execute(INotification notification) => facade.host.Loop.Start(new LobbyLoading(facade).Run);
}
