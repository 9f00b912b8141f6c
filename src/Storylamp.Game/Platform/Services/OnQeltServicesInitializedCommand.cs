namespace Storylamp.Game.Platform;

/// <summary>Learns what the player has bought, each time the store has told its products.</summary>
public sealed class OnQeltServicesInitializedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => QeltController.ServicesInitialized;

    public override void Execute(INotification notification) =>
        facade.host.Loop.Start(facade.GetSubscriptionsMediator().InitializeAsync);
}
