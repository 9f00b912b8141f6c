namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Keeps the special offers going while the player can see them.</summary>
public sealed class SpecialOffersMediator : Mediator
{
    public const string Name = "SpecialOffersMediator";

    public SpecialOffersMediator(SpecialOffersProxy offers, IFacade facade)
        : base(Name, facade)
    {
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // Before that, neither the player's records nor the payment groups are certain.
            if (facade.FindCurrentGameStateProxy()?.CheckState(CurrentGameStateProxy.Loading) == false)
                offers.RefreshSpecialOffer();
        });
    }
}
