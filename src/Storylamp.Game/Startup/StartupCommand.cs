/*
 * Runs a new StartupSequence for each startup notification; a body that isn't a string means no
 * pending book.
 */
using Storylamp.Game.Core;

namespace Storylamp.Game.Startup;

public sealed class StartupCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.Startup;

    public override void Execute(INotification notification) =>
        facade.host.Loop.Start(new StartupSequence(facade, notification.body as string).Run);
}
