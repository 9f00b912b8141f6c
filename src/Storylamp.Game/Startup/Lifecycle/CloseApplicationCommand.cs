/*
 * Ends the game through the host's Quit action when the close notification arrives; a host without
 * that action does nothing.
 */
using Storylamp.Game.Core;

namespace Storylamp.Game.Startup;

public sealed class CloseApplicationCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => ApplicationEvents.CloseApplication;

    public override void Execute(INotification notification) => facade.host.Quit?.Invoke();
}
