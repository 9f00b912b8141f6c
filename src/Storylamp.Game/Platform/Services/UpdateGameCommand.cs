namespace Storylamp.Game.Platform;

/// <summary>Shows the player how to get the newest version.</summary>
public sealed class UpdateGameCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string UpdateGame = "UpdateGameCommand";

    public override string executeOnNotification => UpdateGame;

    public override void Execute(INotification notification) => facade.host.Pages.OpenOwn("update");
}
