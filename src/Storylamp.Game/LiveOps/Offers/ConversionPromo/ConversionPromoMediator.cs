using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Is there while conversion packs are offered: tells when one has ended, and ends them all with any purchase.</summary>
public sealed class ConversionPromoMediator : Mediator
{
    public const string Name = "ConversionPromoMediator";

    public ConversionPromoMediator(ConversionPromoProxy promo, IFacade facade)
        : base(Name, facade)
    {
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (promo.GetTimeLeft() <= TimeSpan.Zero)
                SendNotification(ConversionPromoProxy.OnConversionPackTimedOut);
        });
        On(PurchaseSuccessfulCommand.PurchaseExecuted, () => promo.SetConversionPromoFinished(isBought: false));
    }
}
