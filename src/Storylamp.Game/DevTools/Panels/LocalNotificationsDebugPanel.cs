/*
 * Sends a test notification, due in one, two or three minutes, to the command for local
 * notifications.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.DevTools;

/// <summary>Plans notifications for the next minutes.</summary>
public sealed class LocalNotificationsDebugPanel : DebugPanel
{
    private const int FirstId = 1001;

    public LocalNotificationsDebugPanel(IFacade facade)
        : base("Notifications", facade)
    {
        AddButtons(
            ("In 1 minute", () => Send(1, "1 minute")),
            ("In 2 minutes", () => Send(2, "2 minutes")),
            ("In 3 minutes", () => Send(3, "3 minutes")));
    }

    private void Send(int minutes, string time)
    {
        var body = $"Here is the test notification that has been sent in {time}";
        // The interval is in seconds: 2 minutes become 120.
        var trigger = QeltNotificationTrigger.TriggerWithTimeInterval(minutes * 60, facade.host.Loop.Clock);
        // The ids run from 1002 to 1004, one for each delay, so notifications with different
        // delays do not share an id.
        var notification = new QeltNotification(FirstId + minutes, time, $"Test notification sent in {time}", body, trigger);
        facade.SendNotification(SendLocalNotificationCommand.Name, notification);
    }
}
