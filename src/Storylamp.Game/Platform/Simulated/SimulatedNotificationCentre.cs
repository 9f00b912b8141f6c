namespace Storylamp.Game.Platform;

/// <summary>Has no messages of its own: it tells the game of one that falls due while the game runs.</summary>
internal sealed class SimulatedNotificationCentre(GameHost host) : INotificationCentre
{
    private readonly Dictionary<int, QeltNotification> _pending = [];

    public INotificationDelegate? Delegate { get; set; }

    public string DeviceToken => "";

    public void Add(QeltNotification notification)
    {
        _pending[notification.Id] = notification;
        host.Loop.Start(async () =>
        {
            await host.Loop.RealSeconds(notification.Trigger.TimeInterval);
            // It may have been taken back, or replaced by another of the same id.
            if (_pending.GetValueOrDefault(notification.Id) != notification)
                return;
            _pending.Remove(notification.Id);
            Delegate?.OnNotificationReceive(notification);
        });
    }

    public void Remove(int id) => _pending.Remove(id);
}
