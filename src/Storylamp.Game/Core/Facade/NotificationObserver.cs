/*
 * Registers itself as a mediator for the given names and raises an event for each notification,
 * until Dispose removes it.
 */
namespace Storylamp.Game.Core;

/// <summary>Listens to some notifications from its making until it is disposed.</summary>
[DontGenerateFacadeExtension]
public sealed class NotificationObserver : Mediator, IDisposable
{
    private readonly string[] _notifications;

    /// <summary>
    /// A new Guid serves as the name because the view refuses a mediator whose name is taken.
    /// </summary>
    public NotificationObserver(IFacade facade, params string[] notifications)
        : base(Guid.NewGuid().ToString(), facade)
    {
        // Must come before the registration, which asks for this list at once.
        _notifications = notifications;
        facade.RegisterMediator(this);
    }

    public event Action<INotification>? onNotificationReceived;

    public override IReadOnlyList<string> ListNotificationInterests() => _notifications;

    public override void HandleNotification(INotification notification) => onNotificationReceived?.Invoke(notification);

    public void Dispose() => facade.RemoveMediator(mediatorName);
}
