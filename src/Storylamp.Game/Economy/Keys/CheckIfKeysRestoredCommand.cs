/*
 * Answers its notification by having the keys proxy add the keys that are due, and asks for an
 * important synchronisation only if that changed something.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

public sealed class CheckIfKeysRestoredCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string CheckIfKeysRestored = "CheckIfKeysRestored";

    public override string executeOnNotification => CheckIfKeysRestored;

    public override void Execute(INotification notification)
    {
        if (facade.GetKeysRestorationProxy().CheckIfKeyRestored())
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
