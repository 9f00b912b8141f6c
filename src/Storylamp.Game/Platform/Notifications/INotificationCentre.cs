namespace Storylamp.Game.Platform;

/// <summary>Shows messages of the game outside its window, at the time that was planned.</summary>
public interface INotificationCentre
{
    INotificationDelegate? Delegate { get; set; }

    /// <summary>By which a server reaches this device.</summary>
    string DeviceToken { get; }

    void Add(QeltNotification notification);

    /// <summary>Takes back what has not appeared yet.</summary>
    /// <param name="ids">As decimal numbers; any other text is skipped.</param>
    void RemovePendingNotifications(IEnumerable<string> ids);
}
