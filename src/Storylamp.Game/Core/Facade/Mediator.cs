namespace Storylamp.Game.Core;

public abstract class Mediator(string mediatorName, IFacade facade) : Notifier(facade), IMediator
{
    private readonly Dictionary<string, Action<INotification>> _handlers = [];

    public string mediatorName { get; } = mediatorName;

    public virtual IReadOnlyList<string> ListNotificationInterests() => [.. _handlers.Keys];

    public virtual void HandleNotification(INotification notification)
    {
        if (_handlers.TryGetValue(notification.name, out var handle))
            handle(notification);
    }

    public virtual void OnRegister()
    {
    }

    public virtual void OnRemove()
    {
    }

    /// <summary>
    /// Says what this mediator hears, and what it does then; for constructors, since the names are asked for once, when it is
    /// registered. A name that is given again, by a derived class, has both handlers in their order.
    /// </summary>
    protected void On(string notification, Action<INotification> handle) =>
        _handlers[notification] = _handlers.TryGetValue(notification, out var earlier) ? earlier + handle : handle;

    protected void On(string notification, Action handle) => On(notification, _ => handle());

    /// <summary>Does the same at any of several notifications.</summary>
    protected void OnAny(Action handle, params ReadOnlySpan<string> notifications)
    {
        foreach (var notification in notifications)
            On(notification, handle);
    }

    /// <summary>For a notification whose body is always of one type; another body is not for this mediator.</summary>
    protected void On<T>(string notification, Action<T> handle) => On(notification, (INotification heard) =>
    {
        if (heard.body is T body)
            handle(body);
    });
}
