
namespace Storylamp.Game.Economy;

/// <summary>Starts or ends the countdown of the next key each time the wallet was saved.</summary>
public sealed class LaunchKeysRestorationProcessCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => PlayerMonetaryDataProxy.KeysQuantityChanged;

    public override void Execute(INotification notification) => facade.GetKeysRestorationProxy().UpdateIsRestoring();
}
