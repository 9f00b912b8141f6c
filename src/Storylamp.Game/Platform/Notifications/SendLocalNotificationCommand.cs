/*
 * Passes the body of its notification to the centre's Add; a body of another type fails at the
 * cast.
 */
namespace Storylamp.Game.Platform;

/// <summary>Plans a notification, which is the body.</summary>
public sealed class SendLocalNotificationCommand(IFacade facade, INotificationCentre centre) : SimpleCommand(facade)
{
    public const string Name = "SendLocalNotificationCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification) => centre.Add((QeltNotification)notification.body!);
}
