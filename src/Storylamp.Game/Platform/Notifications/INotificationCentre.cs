namespace Storylamp.Game.Platform;

/// <summary>Shows messages of the game while it does not run.</summary>
public interface INotificationCentre
{
    INotificationDelegate? Delegate { get; set; }

    /// <summary>By which a server reaches this device.</summary>
    string DeviceToken { get; }

    void Add(QeltNotification notification);

    void Remove(int id);
}
