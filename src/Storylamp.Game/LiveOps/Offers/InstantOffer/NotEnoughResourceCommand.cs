using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Offers a player who cannot pay what is missing.</summary>
public sealed class NotEnoughResourceCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => NotEnoughResourceVO.NotEnoughResource;

    public override void Execute(INotification notification) =>
        SendNotification(ShowInstantOfferCommand.Name, (NotEnoughResourceVO)notification.body!);
}
