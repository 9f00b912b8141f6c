using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Keeps what a reminder has promised, when the player clicks it.</summary>
public sealed class FollowReminderCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => NotificationAnswers.NotificationClick;

    public override void Execute(INotification notification) => facade.host.Loop.Start(
        () => facade.GetWelcomeBackGiftProxy().Follow((QeltNotification)notification.body!));
}
