namespace Storylamp.Game.Platform;

public interface INotificationDelegate
{
    void OnNotificationReceive(QeltNotification notification);

    void OnNotificationClick(QeltNotification notification);

    /// <summary>The player has allowed notifications, or not.</summary>
    void OnRequestUserNotificationsAuthorizationWithResult(bool isGranted);
}
