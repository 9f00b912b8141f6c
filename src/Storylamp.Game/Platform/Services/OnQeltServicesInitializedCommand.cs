using Storylamp.Game.Economy;

namespace Storylamp.Game.Platform;

/// <summary>Learns what the player has bought, each time the store has told its products.</summary>
public sealed class OnQeltServicesInitializedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => QeltController.ServicesInitialized;

    public override void Execute(INotification notification) => facade.host.Loop.Start(Restore);

    private async Task Restore()
    {
        var loop = facade.host.Loop;
        await loop.Until(() => facade.GetSynchronizeGameProgressProxy().progressSynchronized);
        SendNotification(RestorePurchasesCommand.Name, false);
        var subscriptions = facade.GetSubscriptionsMediator();

        // The lobby waits for this, and the player with it.
        var due = loop.UnscaledTime + QeltController.Patience;
        await loop.Until(() => subscriptions.subscriptionsRefreshed || loop.UnscaledTime >= due);
        if (!subscriptions.subscriptionsRefreshed)
            SendNotification(ApplicationEvents.ErrorLoadingLobby, new TimeoutException("The store does not hand out purchases."));
    }
}
