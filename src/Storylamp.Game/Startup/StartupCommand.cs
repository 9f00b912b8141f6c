using Storylamp.Game.Core;

namespace Storylamp.Game.Startup;

/// <summary>
/// Brings the game from its parts to the request for the lobby: at its start, and at each reload. The full id of a book
/// as body names the one that opens then.
/// </summary>
public sealed class StartupCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Startup = "Startup";

    public override string executeOnNotification => Startup;

    public override void Execute(INotification notification) =>
        facade.host.Loop.Start(new StartupSequence(facade, notification.body as string).Run);
}
