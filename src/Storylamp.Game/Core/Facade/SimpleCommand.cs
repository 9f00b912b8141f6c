/*
 * Leaves a derived command to supply its notification name and its action.
 */
namespace Storylamp.Game.Core;

public abstract class SimpleCommand(IFacade facade) : Notifier(facade), ICommand
{
    public abstract string executeOnNotification { get; }

    public abstract void Execute(INotification notification);
}
