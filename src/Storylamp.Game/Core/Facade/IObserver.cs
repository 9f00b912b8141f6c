/*
 * Receives notifications and is recognised by its context when it is to be removed.
 */
namespace Storylamp.Game.Core;

public interface IObserver
{
    void NotifyObserver(INotification notification);

    bool CompareNotifyContext(object context);
}
