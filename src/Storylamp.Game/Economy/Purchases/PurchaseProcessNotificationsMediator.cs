namespace Storylamp.Game.Economy;

/// <summary>Tells the player how a purchase goes.</summary>
[Inactive]
public sealed class PurchaseProcessNotificationsMediator(IFacade facade) : Mediator(Name, facade)
{
    public const string Name = "PurchaseProcessNotificationsMediator";
}
