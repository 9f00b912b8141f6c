/*
 * Turns a notification into a mark on the synchronization state through the mediator; the upload
 * starts from a later frame's update, so the sender learns no result.
 */
namespace Storylamp.Game.Sync;

/// <summary>Takes the news that the player's progress has changed.</summary>
public sealed class SynchronizeGameStateCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => SynchronizationRequestConfig.SynchronizeGameState;

    public override void Execute(INotification notification)
    {
        // A null body fails this match too, and throws.
        if (notification.body is not SynchronizationRequestConfig config)
        {
            throw new ArgumentException($"The body of the notification '{SynchronizationRequestConfig.SynchronizeGameState}' "
                + $"must be an object of type'{nameof(SynchronizationRequestConfig)}'");
        }
        // Requests add up: an unimportant one leaves a waiting important one important, and a null
        // or empty book id adds no book.
        facade.GetSynchronizationWrapperMediator().RequireSynchronization(config.important, config.bookIdToSynchronize);
    }
}
