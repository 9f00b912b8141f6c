/*
 * Turns the callbacks of the notification centre into game notifications, so that receivers need
 * not know the centre. QeltController makes it the centre's Delegate during the start.
 */
namespace Storylamp.Game.Platform;

/// <summary>Tells the game what became of its notifications.</summary>
public sealed class NotificationAnswers(IFacade facade) : INotificationDelegate
{
    public const string NotificationReceive = "QELT_NotificationReceive";
    public const string NotificationClick = "QELT_NotificationClick";
    public const string NotificationPermissionResult = "QELT_NotificationPermissionResult";

    /// <summary>Whether the player opened one in this run.</summary>
    public bool anyNotificationsClicked { get; private set; }

    public void OnNotificationReceive(QeltNotification notification) =>
        facade.SendNotification(NotificationReceive, notification);

    /// <summary>
    /// The flag is set after the message is sent and is not set back, so it stays true for this
    /// object's life.
    /// </summary>
    public void OnNotificationClick(QeltNotification notification)
    {
        facade.SendNotification(NotificationClick, notification);
        anyNotificationsClicked = true;
    }

    public void OnRequestUserNotificationsAuthorizationWithResult(bool isGranted) =>
        facade.SendNotification(NotificationPermissionResult, isGranted);
}
