/*
 * Wraps a delegate as an observer; the context identifies it for removal, compared with Equals.
 */
namespace Storylamp.Game.Core;

public sealed class Observer(Action<INotification> notifyMethod, object notifyContext) : IObserver
{
    public void NotifyObserver(INotification notification) => notifyMethod(notification);

    public bool CompareNotifyContext(object context) => notifyContext.Equals(context);
}
