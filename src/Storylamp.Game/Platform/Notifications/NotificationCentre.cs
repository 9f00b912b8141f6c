using System.Globalization;

namespace Storylamp.Game.Platform;

/// <summary>
/// Keeps the planned notifications while the game runs, and hands each to the system's tray when it is due. Without a tray
/// only the game hears of it.
/// </summary>
public sealed class NotificationCentre : INotificationCentre
{
    private readonly GameHost _host;
    private readonly INotificationTray? _tray;
    private readonly Dictionary<int, QeltNotification> _pending = [];

    public NotificationCentre(GameHost host, INotificationTray? tray = null)
    {
        (_host, _tray) = (host, tray);
        if (tray != null)
            tray.Clicked += notification => Delegate?.OnNotificationClick(notification);
    }

    public INotificationDelegate? Delegate { get; set; }

    /// <remarks>No server sends messages to desktops.</remarks>
    public string DeviceToken => "";

    public void Add(QeltNotification notification)
    {
        _pending[notification.Id] = notification;
        _host.Loop.Start(async () =>
        {
            // The game's seconds stand still while the computer sleeps, and its clock may be set back.
            var due = _host.Loop.UnscaledTime + notification.Trigger.TimeInterval;
            await _host.Loop.Until(() => _host.Loop.UnscaledTime >= due || _host.Clock.GetUtcNow() >= notification.Trigger.FireDate);
            // It may have been taken back, or replaced by another of the same id.
            if (_pending.GetValueOrDefault(notification.Id) != notification)
                return;
            _pending.Remove(notification.Id);
            _tray?.Show(notification);
            Delegate?.OnNotificationReceive(notification);
        });
    }

    public void RemovePendingNotifications(IEnumerable<string> ids)
    {
        foreach (var text in ids)
        {
            if (int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id))
                _pending.Remove(id);
        }
    }
}
